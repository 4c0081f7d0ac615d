import january from './01.json';
import february from './02.json';
import march from './03.json';
import april from './04.json';
import may from './05.json';
import june from './06.json';
import july from './07.json';
import august from './08.json';
import september from './09.json';
import october from './10.json';
import november from './11.json';
import december from './12.json';

/** The year, negative before the common era, and one sentence. */
export type OnThisDayEntry = [year: number, text: string];

/** What happened on one day of the year; each list runs by year. */
interface OnThisDayRecord {
  events: OnThisDayEntry[];
  births: OnThisDayEntry[];
  deaths: OnThisDayEntry[];
  /** The places in `events` of the day's highlights. */
  top?: number[];
}

/** Where the table comes from; null where there is nothing to name. */
export interface OnThisDayMeta {
  source: string;
  sourceUrl: string | null;
  api: string | null;
  license: string | null;
  licenseUrl: string | null;
  attribution: string;
  fetched: string | null;
  format: string;
  selection: string;
  revisions: Record<string, number>;
}

/** The days of the year by "MM-DD". */
export const days = {
  ...january,
  ...february,
  ...march,
  ...april,
  ...may,
  ...june,
  ...july,
  ...august,
  ...september,
  ...october,
  ...november,
  ...december,
} as unknown as Record<string, OnThisDayRecord>;

export const meta: OnThisDayMeta = {
  source: '岚书自撰：依据广为人知的史实，用自己的话写成',
  sourceUrl: null,
  api: null,
  license: null,
  licenseUrl: null,
  attribution: '条目由岚书编写，依据广为人知的史实',
  fetched: null,
  format:
    '键为 MM-DD；events、births、deaths 的每条是 [年份, 一句话]，top 是三条要闻在 events 中的位置',
  selection: '中外大事兼收，只收年份和日期都有把握的条目',
  revisions: {},
};
