import type { DateText } from '@/base/dates';

/** Days off in a row, both ends included. */
export interface HolidaySpan {
  name: string;
  from: DateText;
  to: DateText;
  /** Weekend days that are worked in exchange. */
  workdays: DateText[];
}

export interface HolidayYear {
  /** The notice of the State Council's General Office that fixed the year. */
  source: string;
  holidays: HolidaySpan[];
}

/**
 * China's statutory holidays. They can't be computed: each year comes with its notice. A break over the
 * new year belongs to the later one, with all its days.
 */
// biome-ignore format: a holiday a line
export const HOLIDAYS: Readonly<Record<number, HolidayYear>> = {
  2025: {
    source: '国办发明电〔2024〕12号',
    holidays: [
      { name: '元旦', from: '2025-01-01', to: '2025-01-01', workdays: [] },
      { name: '春节', from: '2025-01-28', to: '2025-02-04', workdays: ['2025-01-26', '2025-02-08'] },
      { name: '清明节', from: '2025-04-04', to: '2025-04-06', workdays: [] },
      { name: '劳动节', from: '2025-05-01', to: '2025-05-05', workdays: ['2025-04-27'] },
      { name: '端午节', from: '2025-05-31', to: '2025-06-02', workdays: [] },
      { name: '国庆节、中秋节', from: '2025-10-01', to: '2025-10-08', workdays: ['2025-09-28', '2025-10-11'] },
    ],
  },
  2026: {
    source: '国办发明电〔2025〕7号',
    holidays: [
      { name: '元旦', from: '2026-01-01', to: '2026-01-03', workdays: ['2026-01-04'] },
      { name: '春节', from: '2026-02-15', to: '2026-02-23', workdays: ['2026-02-14', '2026-02-28'] },
      { name: '清明节', from: '2026-04-04', to: '2026-04-06', workdays: [] },
      { name: '劳动节', from: '2026-05-01', to: '2026-05-05', workdays: ['2026-05-09'] },
      { name: '端午节', from: '2026-06-19', to: '2026-06-21', workdays: [] },
      { name: '中秋节', from: '2026-09-25', to: '2026-09-27', workdays: [] },
      { name: '国庆节', from: '2026-10-01', to: '2026-10-07', workdays: ['2026-09-20', '2026-10-10'] },
    ],
  },
  2027: {
    source: '国办发明电〔2026〕10号',
    holidays: [
      { name: '元旦', from: '2027-01-01', to: '2027-01-03', workdays: [] },
      { name: '春节', from: '2027-02-05', to: '2027-02-13', workdays: ['2027-01-31', '2027-02-14'] },
      { name: '清明节', from: '2027-04-03', to: '2027-04-05', workdays: [] },
      { name: '劳动节', from: '2027-05-01', to: '2027-05-05', workdays: ['2027-05-08'] },
      { name: '端午节', from: '2027-06-09', to: '2027-06-09', workdays: [] },
      { name: '中秋节', from: '2027-09-15', to: '2027-09-15', workdays: [] },
      { name: '国庆节', from: '2027-10-01', to: '2027-10-07', workdays: ['2027-09-26', '2027-10-09'] },
    ],
  },
};
