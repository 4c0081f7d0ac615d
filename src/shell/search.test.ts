/*
 * Checks which rows a typed text brings up once the sources are loaded and searched together.
 * Loading happens once, before the first test, into a shared record that the tests afterwards only
 * read. They go through one helper, which normalises the text and searches as of a fixed day, with
 * no events unless a test passes its own. The last test runs no search: it compares the features
 * with the screens that links open.
 */
import { beforeAll, expect, it } from 'vitest';
import { allScreens } from '@/core/screen';
import type { Event } from '@/daily/events/event';
import { FEATURES } from '@/shell/search/features';
import { normalize } from '@/shell/search/match';
import type { Search } from '@/shell/search/result';
import { SOURCES, searchAll } from '@/shell/search/searchAll';
import './declarations';
import { isLinked } from './links';

/**
 * The expected dates hang on this day: 腊月初八 is 2027-01-15 because that of the winter before is
 * already past.
 */
const TODAY = '2026-09-13';

const searches: Record<string, Search> = {};
// It takes seconds where the machine has other work.
beforeAll(async () => {
  for (const { kind, search } of SOURCES) searches[kind] = await search.load();
}, 60_000);

const found = (text: string, lang: 'zh' | 'en' = 'zh', events: readonly Event[] = []) =>
  searchAll(searches, { text: normalize(text), today: TODAY, lang, events, anniversaries: [] });

/** The first three rows, as they stand on the screen. */
const firstOf = (text: string, lang?: 'zh' | 'en'): string[] =>
  found(text, lang)
    .flatMap(({ results }) => results)
    .slice(0, 3)
    .map(({ title }) => title);

// biome-ignore format: what is typed, and what has to be among the first three
it.each([
  ['中秋', '中秋节'], ['中秋節', '中秋节'], ['国庆放几天', '国庆节放假'], ['放假', '国庆节放假'],
  ['冬至', '冬至'], ['腊月初八', '2027-01-15'], ['八月十五', '中秋节'], ['2027-1-1', '2027-01-01'], ['第33签', '关帝灵签 第 33 签'],
  ['求签', '解梦 · 灵签 · 称骨'], ['黄道吉日', '择日'], ['搬家', '择日'], ['合婚', '八字合婚'], ['属相配对', '生肖星座配对'],
  ['测名字', '姓名测试'], ['表姐', '亲戚称呼'], ['奇門', '奇门遁甲'], ['紫微斗数', '八字排盘'], ['塔罗', '塔罗牌'],
  ['倒计时', '倒数日'], ['备份', '设置'], ['繁體', '设置'], ['观音诞', '观世音菩萨圣诞'], ['旬空', '旬空'],
  ['梦见掉牙', '齿落更生'], ['打印', '导出与打印'],
])('%s finds %s', (text, title) => {
  expect(firstOf(text)).toContain(title);
});

it.each([
  ['print', 'Export & print'],
  ['tarot', 'Tarot'],
  ['holiday', 'Public holidays'],
  ['mid-autumn', 'Mid-Autumn Festival'],
  ['national day', 'National Day break'],
  ['backup', 'Settings'],
])('%s finds %s in English', (text, title) => {
  expect(firstOf(text, 'en')).toContain(title);
});

it('knows no dream yet after “梦见”', () => {
  // The whole list is compared, so a second group of any kind would fail here.
  expect(found('梦见').map(({ kind }) => kind)).toEqual(['tool']);
});

it('finds the user’s events with their next day', () => {
  // Weekly from 1 September gives the 8th and the 15th, the first that isn't before the 13th. The
  // title is in traditional characters and the query in simplified ones, yet the title has to come
  // back as it was written.
  const event = { id: 'e', title: '給媽媽打電話', date: '2026-09-01', repeat: 'weekly' } as Event;
  const [group] = found('妈妈', 'zh', [{ ...event, allDay: false, start: '20:00' }]);
  expect(group?.results[0]).toMatchObject({ title: '給媽媽打電話' });
  expect(group?.results[0]?.subtitle()).toBe('2026-09-15 20:00');
});

it('knows every screen that a link opens, except the places in which one searches', () => {
  const linked = allScreens()
    .filter(isLinked)
    .map(({ key }) => key);
  const places = ['home', 'tools', 'me', 'search'];
  const notHere = ['contacts', 'compass', 'widget'];
  const features = FEATURES.map(({ screen }) => screen);
  // This holds both ways: a newly linked screen fails until it has a feature or stands among the
  // places, and a feature whose screen no link opens fails until it is named in notHere.
  expect(new Set([...features, ...places])).toEqual(new Set([...linked, ...notHere]));
});
