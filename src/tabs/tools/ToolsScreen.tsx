/*
 * Draws the index of tools from a fixed table of groups, each with a heading and its tiles in both
 * languages. The order in the table is the order on the page. For each tile the component picks
 * the words of the current language, and a tap passes the tile's key to go. To add a tool, an
 * entry in the table is enough here, provided its key is a ScreenKey.
 */
import { Fragment } from 'react';
import { go } from '@/app/navigation';
import type { ScreenKey } from '@/shell/screenKeys';
import { ScreenScroll } from '@/ui/ScreenScroll';
import { SectionTitle } from '@/ui/SectionTitle';
import { Tool, ToolGrid, type ToolProps } from '@/ui/Tile';
import type { ScreenProps } from '@/ui/theme/screen';

/**
 * Named after the props of Tool, so that a tile's words can be spread straight into it.
 */
type Words = Pick<ToolProps, 'title' | 'text'>;

/**
 * Both languages are required, so an entry that lacks one doesn't compile.
 */
interface Tile {
  /**
   * Serves as the target of go, as React's key and in the test id: 'jieqi' opens that screen and
   * gives "tool-jieqi". It therefore has to be unique within its group.
   */
  key: ScreenKey;
  /**
   * Typed by the prop it ends up in, so a name that Tool doesn't accept is caught on compiling.
   */
  icon: ToolProps['icon'];
  /**
   * The names zh and en have to match the values of lang. Once key and icon are taken off a tile,
   * only these two are left in words, and words[lang] finds the title and text.
   */
  zh: Words;
  en: Words;
}

/** The index of the tools, by what they are for. */
const GROUPS: readonly { zh: string; en: string; tiles: readonly Tile[] }[] = [
  {
    zh: '历法工具',
    en: 'Calendar tools',
    tiles: [
      {
        key: 'solartime',
        icon: 'sunny-outline',
        zh: { title: '真太阳时', text: '按经度与均时差换算你所在地的真实太阳时刻' },
        en: {
          title: 'True solar time',
          text: 'Convert clock time using longitude and the equation of time',
        },
      },
      {
        key: 'jieqi',
        icon: 'leaf-outline',
        zh: { title: '节气表', text: '全年二十四节气的准确日期与时刻' },
        en: { title: 'Solar terms', text: 'Exact dates and times of all 24 terms' },
      },
      {
        key: 'anniversary',
        icon: 'notifications-outline',
        zh: { title: '生日提醒', text: '农历生日与纪念日，自动推算下次日期' },
        en: { title: 'Reminders', text: 'Lunar birthdays with the next date worked out for you' },
      },
      {
        key: 'holidays',
        icon: 'airplane-outline',
        zh: { title: '放假安排', text: '法定节假日、调休上班、倒数，请几天假能连休几天' },
        en: {
          title: 'Public holidays',
          text: 'Days off, make-up workdays, countdown and leave plans',
        },
      },
      {
        key: 'faith',
        icon: 'flower-outline',
        zh: { title: '佛道日历', text: '初一十五、十斋日、观音斋，佛菩萨圣诞与道教神诞' },
        en: {
          title: 'Buddhist & Taoist days',
          text: 'Fast days, Buddha and bodhisattva days, Taoist festivals',
        },
      },
      {
        key: 'datecalc',
        icon: 'calculator-outline',
        zh: { title: '日期计算', text: '算两个日期相隔多久，或某天之后／之前是哪天' },
        en: {
          title: 'Date calculator',
          text: 'How long between two dates, or what date falls N days away',
        },
      },
      {
        key: 'reference',
        icon: 'time-outline',
        zh: { title: '时辰对照', text: '十二时辰、晚子时口径与历史夏令时' },
        en: {
          title: 'Shichen table',
          text: 'The 12 double-hours, zi-hour conventions and historic DST',
        },
      },
    ],
  },
  {
    zh: '传统民俗',
    en: 'Folk almanac',
    tiles: [
      {
        key: 'zodiac',
        icon: 'paw-outline',
        zh: { title: '生肖与星座', text: '按日期查属相与星座，附十二生肖年份与星座日期对照' },
        en: {
          title: 'Zodiac',
          text: 'Animal sign and constellation for a date, with the full tables',
        },
      },
      {
        key: 'zeji',
        icon: 'sparkles-outline',
        zh: { title: '择日', text: '按事项查近期适合的日子，标出值神与冲的生肖' },
        en: {
          title: 'Pick a date',
          text: 'Days the almanac marks suitable for what you plan to do',
        },
      },
      {
        key: 'compass',
        icon: 'compass-outline',
        zh: { title: '罗盘方位', text: '今天喜神、财神、福神、贵人在哪个方向' },
        en: {
          title: 'Compass',
          text: "Today's directions of the joy, wealth and fortune deities",
        },
      },
    ],
  },
];

/**
 * The language comes in as a prop and indexes both the group's heading and the tile's words, so a
 * change of it redraws them all.
 */
export function ToolsScreen({ lang }: ScreenProps) {
  // Only the heading at index 0 is marked as first. That goes by position, so groups can be
  // reordered without touching this.
  return (
    <ScreenScroll wide>
      {GROUPS.map((group, index) => (
        <Fragment key={group.en}>
          <SectionTitle first={index === 0}>{group[lang]}</SectionTitle>
          <ToolGrid>
            {group.tiles.map(({ key, icon, ...words }) => (
              <Tool
                key={key}
                icon={icon}
                {...words[lang]}
                onPress={() => go(key)}
                testID={`tool-${key}`}
              />
            ))}
          </ToolGrid>
        </Fragment>
      ))}
    </ScreenScroll>
  );
}
