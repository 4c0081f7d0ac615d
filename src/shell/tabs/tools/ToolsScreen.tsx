import { Fragment } from 'react';
import { open } from '@/core/navigation';
import { allScreens, type Tile as DeclaredTile, type Screen } from '@/core/screen';
import { SearchEntry } from '@/shell/search/SearchEntry';
import { Tile, TileGrid } from '@/ui/cards/Tile';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { SectionTitle } from '@/ui/page/SectionTitle';
import { useLang } from '@/ui/text/contexts';

/** The groups in their order on the page. */
const GROUPS: Record<DeclaredTile['group'], { zh: string; en: string }> = {
  calendar: { zh: '历法工具', en: 'Calendar tools' },
  folk: { zh: '传统民俗', en: 'Folk almanac' },
  casting: { zh: '起卦与典籍', en: 'Casting & classics' },
};

/** The index of the tools, by what they are for. */
export function ToolsScreen() {
  const lang = useLang();
  const groups = Object.entries(GROUPS)
    .map(([key, title]) => ({
      title,
      tools: allScreens().filter(({ tile }) => tile?.group === key),
    }))
    .filter(({ tools }) => tools.length > 0);
  return (
    <ScreenScroll wide>
      <SearchEntry />
      {groups.map(({ title, tools }) => (
        <Fragment key={title.en}>
          <SectionTitle>{title[lang]}</SectionTitle>
          <TileGrid>
            {tools.map(
              (tool) =>
                tool.tile && (
                  <Tile
                    key={tool.key}
                    icon={tool.tile.icon}
                    title={tool.tile.title[lang]}
                    text={tool.tile.text[lang]}
                    onPress={() => open(tool)}
                    onTouch={() => fetchAhead(tool)}
                    testID={`tool-${tool.key}`}
                  />
                ),
            )}
          </TileGrid>
        </Fragment>
      ))}
    </ScreenScroll>
  );
}

/** While the finger still rests on its tile, the tool's code is on its way. A failure shows when it opens. */
function fetchAhead({ component }: Screen): void {
  component.load().catch(() => undefined);
}
