import {
  fields,
  isLongitude,
  isText,
  isUtcOffset,
  isYesNo,
  listOf,
  maybe,
  oneOf,
} from '@/base/checks';
import { isTimeText } from '@/base/dates';
import type { ChartInput, DatedMoment } from './birth';

/** Whether a value is a birth that charts can be cast from; the day itself may be one that isn't. */
export const isBirth = fields<DatedMoment & Partial<Omit<ChartInput, keyof DatedMoment>>>({
  // A lunar date has the same form, but 30 February is a day there.
  date: (value) => /^\d{4}-\d\d-\d\d$/.test(String(value)),
  calendar: oneOf(['solar', 'lunar']),
  leapMonth: isYesNo,
  time: isTimeText,
  hourKnown: isYesNo,
  assumedTime: maybe(isTimeText),
  longitude: (value) => value === null || isLongitude(value),
  utcOffset: isUtcOffset,
  sect: maybe(oneOf([1, 2])),
  placeName: (value) => !value || isText(value),
  gender: oneOf([null, 'male', 'female']),
  genderFromRecord: maybe(isYesNo),
  placeFromRecord: maybe(isYesNo),
  trueSolarTime: maybe(isYesNo),
  customFavorable: maybe(listOf(isText)),
});
