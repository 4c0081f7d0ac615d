/*
 * Renders the text components to static HTML and compares what is seen or heard in it: one page in
 * both scripts, then an English line whose Chinese parts carry `lang`.
 */
import { beforeAll, expect, test } from 'vitest';
import { prepareScript } from '@/base/script/script';
import { ChipStrip } from '../controls/ChipStrip';
import { Pressable } from '../controls/Pressable';
import { Connected } from './Connected';
import { LangContext, ScriptContext } from './contexts';
import { OriginalText } from './OriginalText';
import { Text } from './Text';
import { TextInput } from './TextInput';

// The package comes without types.
const { renderToStaticMarkup } = await import('react-dom/server' as string);

// Before the phrases are loaded `toHant` gives back its input, so nothing would turn Traditional.
beforeAll(prepareScript);

const page = (
  <>
    <Text accessibilityLabel="关闭">
      还有 {3} 天，<Text>一只</Text>
      <Text>7 天后 · 家里</Text>
      {['一', '只']}
    </Text>
    <OriginalText hans="后以财成" trad="后以財成" />
    <Connected pieces={['泽山', '咸']}>{(pieces) => <Text>{pieces.join(' ')}</Text>}</Connected>
    <TextInput placeholder="搜索城市" value="广州" readOnly />
    <Pressable accessibilityLabel="切换" accessibilityState={{ expanded: false }} />
    <ChipStrip label="清单">{null}</ChipStrip>
  </>
);

/** The texts that are seen and heard, without the markup around them. */
function drawn(script: 'hans' | 'hant'): string {
  const html: string = renderToStaticMarkup(<ScriptContext value={script}>{page}</ScriptContext>);
  const said = html.matchAll(/(?:aria-label|placeholder|value|aria-expanded)="([^"]*)"|>([^<]+)</g);
  return [...said].map(([, attribute, text]) => attribute ?? text).join('|');
}

test('texts, labels and placeholders follow the script; old texts and what the user typed do not', () => {
  // 7 天后 has no more than 12 characters, so its space turns hard, as does the one before the sign.
  expect(drawn('hans')).toBe(
    '关闭|还有 3 天，|一只|7\u00a0天后\u00a0· 家里|一只|后以财成|泽山 咸|搜索城市|广州|false|切换|清单',
  );
  // The list's 一 and 只 are converted one by one, so 只 stays, while 一只 in one string gives 一隻.
  expect(drawn('hant')).toBe(
    '關閉|還有 3 天，|一隻|7\u00a0天後\u00a0· 家裏|一只|后以財成|澤山 咸|搜索城市|广州|false|切換|清單',
  );
});

test('browsers are told which words of the English app are Chinese', () => {
  const html: string = renderToStaticMarkup(
    <LangContext value="en">
      <Text>Year of the 虎 (Tiger), {['八月十五', ' ', 15]}</Text>
    </LangContext>,
  );
  // A run can't reach over Latin letters, and the blank and the number in the list get no mark.
  const chinese = html.matchAll(/lang="zh"[^>]*>([^<]+)</g);
  expect([...chinese].map(([, words]) => words)).toEqual(['虎', '八月十五']);
});
