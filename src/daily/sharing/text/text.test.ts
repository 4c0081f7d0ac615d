/*
 * Checks the shared texts from the assembled lines to the message that goes out. Several cases
 * compare the whole text literally, so a change of wording, order or footer fails here. The dialog
 * and the sharing module are mocked, which lets the tests on shareMessage choose how sharing ends
 * and read what the user is told. Each test begins with cleared calls and a fresh app state.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { prepareScript } from '@/base/script/script';
import { initialState, setApp } from '@/core/state';
import { onThisDay, onThisDaySource } from '@/daily/calendar/festivals/onThisDay';
import { normalizeEvent } from '@/daily/events/event';
import { FULL_EVENT } from '@/daily/events/testEvent';
import { notify } from '@/platform/dialog';
import { shareText } from '@/platform/documents/sharing';
import { shareMessage } from './actions/shareMessage';
import { finish } from './finish';
import { shareDay } from './shareDay';
import { shareEvent } from './shareEvent';
import { shareOnThisDay } from './shareOnThisDay';

vi.mock('@/platform/dialog', () => ({ notify: vi.fn() }));
vi.mock('@/platform/documents/sharing', () => ({ shareText: vi.fn(async () => 'offered') }));

beforeEach(() => {
  // Clearing forgets the recorded calls but keeps the implementations, so sharing still resolves
  // to 'offered' unless a test queues another outcome.
  vi.clearAllMocks();
  setApp(initialState(), true);
});

const TEXT = { hans: '文字', trad: '文字' };
const SIGNATURE = '—— 来自「岚书」免费离线万年历';
const FOOTER = `\n\n仅供文化参考，不是预测。\n${SIGNATURE}`;

test('a shared text has no empty lines, promises nothing but in old words, and stays short', () => {
  expect(finish(['你们注定相遇', null, ' ', false, '必定成功，一定会好']).hans).toBe(
    `你们往往相遇\n多半成功，可能会好${FOOTER}`,
  );
  // The same 必定 that is softened in a plain string survives here, because a pair of scripts skips
  // both the softening and the conversion.
  const old = { hans: '后来必定享安康', trad: '後來必定享安康' };
  expect(finish([old]).hans).toBe(`后来必定享安康${FOOTER}`);
  // One moon is two UTF-16 units, so counting or cutting by string length would give another
  // result or split a pair. The limit of 600 includes the footer, hence the body gives way and
  // ends in an ellipsis.
  const long = finish(['🌕'.repeat(700)]).hans;
  expect([...long]).toHaveLength(600);
  expect(long.endsWith(`🌕…${FOOTER}`)).toBe(true);
});

test('a day between 立春 and the lunar new year has the animal of its lunar year', () => {
  expect(shareDay('2026-02-14').hans).toBe(
    `【2026年2月14日 星期六】
农历乙巳蛇年腊月廿七
年柱丙午 月柱庚寅 日柱己未
情人节 · 立春后第10天
调休上班
宜：动土 入殓 嫁娶 移柩 安葬 破土
忌：开市 作灶 安床 入宅 上梁 裁衣
冲煞：冲(癸丑)牛 煞西
值神：玉堂（黄道）· 建除：执 · 星宿：女
黄历宜忌是传统民俗。${FOOTER}`,
  );
});

test.each([
  [
    FULL_EVENT,
    '2026-02-09',
    `【例会】
2026年2月9日 星期一 22:00–01:00
农历腊月廿二
重复：每 2 个月的第二个周一，至 2027-12-31
备注：带电脑`,
  ],
  // A promise of the user's own stays one.
  [
    { title: '年夜饭', date: '2026-02-16', repeat: 'lunarYearly', note: '一定会来' },
    undefined,
    `【年夜饭】
2026年2月16日 星期一 全天
农历腊月廿九 · 除夕
重复：每农历年
备注：一定会来`,
  ],
])('the event %o is shared with its day in both calendars', (event, date, text) => {
  // An undefined date falls back to the event's own through the default parameter. The footer has
  // no disclaimer, since events are shared as facts.
  expect(shareEvent(normalizeEvent(event), date).hans).toBe(`${text}\n\n${SIGNATURE}`);
});

test('a day in history is shared with its highlights, and with where they come from', () => {
  const day = onThisDay('2026-03-15');
  const [title, first, ...rest] = shareOnThisDay('2026-03-15', day).hans.split('\n');
  expect(title).toBe('【历史上的今天 · 3月15日】');
  expect(first).toMatch(/^· 公元前44年：恺撒/);
  // The facts footer begins with two line breaks, which leaves one empty item between the
  // attribution and the signature after the split.
  expect(rest.slice(-3)).toEqual([onThisDaySource().attribution, '', SIGNATURE]);
  const nothing = { ...day, highlights: [], events: [] };
  expect(shareOnThisDay('2026-03-15', nothing).hans).toContain('暂无收录');
});

test('the text goes out in the characters that the user reads, an old one in its own copy', async () => {
  await prepareScript();
  for (const script of ['hans', 'hant'] as const) {
    setApp(({ settings }) => ({ settings: { ...settings, script } }));
    // One line of each sort: the plain string has to be converted to 農曆, while the pair has to
    // arrive with its own 髮.
    await shareMessage(() => finish(['农历', { hans: '眉与发齐', trad: '眉與髮齊' }]));
  }
  expect(vi.mocked(shareText).mock.calls).toEqual([
    [`农历\n眉与发齐${FOOTER}`],
    [expect.stringMatching(/^農曆\n眉與髮齊\n\n僅供文化參考/)],
  ]);
});

test('the user hears of what they can’t see: a copy, and either failure', async () => {
  // Joins all arguments of the latest notice, so it doesn't matter which of them holds the words.
  const heard = () => vi.mocked(notify).mock.lastCall?.join('：');
  await shareMessage(() => TEXT);
  expect(notify).not.toHaveBeenCalled();

  vi.mocked(shareText).mockResolvedValueOnce('copied');
  await shareMessage(() => TEXT);
  expect(heard()).toContain('已复制');

  vi.mocked(shareText).mockRejectedValueOnce(new Error());
  await shareMessage(() => TEXT);
  expect(heard()).toContain('没有打开分享');

  // The two shares above are still on record and would fail the last expectation.
  vi.mocked(shareText).mockClear();
  // There is no 30 February, so the text can't be built and sharing must not be reached.
  await shareMessage(() => shareDay('2026-02-30'));
  expect(heard()).toContain('没能生成');
  expect(shareText).not.toHaveBeenCalled();
});
