import { type DateText, timeText } from '@/base/dates';
import { newId } from '@/base/ids';
import { app } from '@/core/state';
import { openNamedAnniversary } from '@/daily/birthdays/screens/form/openForm';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { festivalInfo, festivalNames } from '@/daily/calendar/festivals/festivals';
import { openQuickEvent } from '@/daily/events/screens/form/openForm';
import { quickDetails } from '@/daily/events/screens/list/quickDetails';
import { type QuickEvent, quickEventToRaw } from '@/daily/events/sentence/quickEntry';
import { openNewTodo } from '@/daily/notes/screens/todos/openNewTodo';
import { parseDateQuery } from '../days/dateQuery';
import { otherNamesOf } from '../days/festivalNames';
import { formAsked } from '../entry/formsAsked';
import { birthdayInOrder, birthdayToAdd, yearlyDayIn } from '../entry/spokenBirthday';
import { type TypedEntry, typedEntry } from '../entry/typedEntry';
import { isPerson, meansSeveral } from '../own/sameWords';
import { joined, lunarText, type Search, type SearchQuery, type SearchResult } from '../result';
import { normalize } from '../words/normalize';
import { piecesOf } from '../words/pieces';
import { withoutQuestion } from '../words/questions';
import { searchBirthdays } from './birthdays';
import { findEvents } from './events';
import { isGodOrFeast } from './feasts';
import { searchFeatures } from './features';

/** 提醒我关火 also reads like a question about reminders, which the app's own help answers. */
const SURE = 102;
const PERHAPS = 75;
/** Who names a custom beside its festival wants to read about it. */
const CUSTOM = 45;
/** So well fits what is meant. */
const MEANT = 60;
/** Another annual party on the day of one is the same. */
const MEANT_ON_DAY = 45;
/** And so well only what was called by its name. */
const NAMED = 80;

const TEXTS = {
  zh: {
    event: (title: string) => `新建日程：${title}`,
    todo: (title: string) => `新建待办：${title}`,
    birthday: (name: string) => `添加生日：${name}`,
    anniversary: (name: string) => `添加纪念日：${name}`,
    noDay: '不定日期；写上哪天几点，就能到时提醒',
    notYet: '还没有记下这个生日',
    lunar: '按农历过',
  },
  en: {
    event: (title: string) => `New event: ${title}`,
    todo: (title: string) => `New to-do: ${title}`,
    birthday: (name: string) => `Add a birthday: ${name}`,
    anniversary: (name: string) => `Add an anniversary: ${name}`,
    noDay: 'No date; name a day and an hour as well to be reminded',
    notYet: 'Not among your birthdays yet',
    lunar: 'By the lunar calendar',
  },
};

/**
 * Carries on what was typed as one types an event, a to-do or a birthday, and opens an empty form for whoever
 * asks for one. Nothing is stored before the user saves it.
 */
export const searchEntries: Search = (query) => {
  const row = formRow(query) ?? namedBirthday(query) ?? unknownBirthday(query) ?? carriedOn(query);
  return row ? [{ key: 'entry', ...row }] : [];
};

type Row = Omit<SearchResult, 'key'>;

function formRow({ text, lang }: SearchQuery): Row | null {
  const form = formAsked(text);
  return form
    ? { score: SURE, title: form.title[lang], subtitle: () => '', open: form.open }
    : null;
}

function namedBirthday(query: SearchQuery): Row | null {
  const asked = birthdayToAdd(typedIn(query));
  if (!asked || isKnown(asked.name, query)) return null;
  const { name, isLunar } = asked;
  const t = TEXTS[query.lang];
  return {
    score: SURE,
    title: t.birthday(name),
    subtitle: () => (isLunar ? t.lunar : ''),
    open: () => openNamedAnniversary(name, { isLunar }),
  };
}

/** 老婆生日, where none of that name is known. Gods and festivals have birthdays, too, so that only people count. */
function unknownBirthday(query: SearchQuery): Row | null {
  const { text, lang } = query;
  const [, whose = '', lunar] = BIRTHDAY_OF.exec(withoutQuestion(text)) ?? [];
  // My wife’s, but my boss.
  const name = [whose, whose.replace(/s$/, '')].find(isPerson);
  if (!name || isFound(name, query)) return null;
  const t = TEXTS[lang];
  return {
    score: SURE,
    title: t.birthday(name),
    subtitle: () => t.notYet,
    open: () => openNamedAnniversary(name, { isLunar: lunar !== undefined }),
  };
}
const BIRTHDAY_OF = /^(.+?)([农阴]历)?(?:生日| birthday)$/;

const typedIn = ({ text, typed = text }: SearchQuery): string => typed.trim();

/** Null for a question, and for what the user has entered already. */
function carriedOn(query: SearchQuery): Row | null {
  const { today, lang } = query;
  const typed = birthdayInOrder(typedIn(query));
  const entry = typedEntry(typed, { date: today, time: timeText(app().now) });
  const isToAdd = typed !== typedIn(query);
  if (!entry || (!isToAdd && parseDateQuery(query.text, today))) return null;
  const { title, event } = entry;
  const t = TEXTS[lang];
  const score = isToAdd ? SURE : scoreOf(entry, query);
  const yearly = yearlyDayIn(title);
  if (yearly) {
    const { name, isBirthday } = yearly;
    if (!event || isKnown(name, query) || isFeast(name)) return null;
    return {
      score,
      title: isBirthday ? t.birthday(name) : t.anniversary(name),
      ...yearlyDay(name, event, query),
    };
  }
  if (!event) {
    if (isPlanned(title, query)) return null;
    return { score, title: t.todo(title), subtitle: () => t.noDay, open: () => openNewTodo(title) };
  }
  if (isFeast(title) || isEntered(title, event.date, query)) return null;
  return {
    score,
    title: t.event(title),
    subtitle: () => quickDetails(event, today, lang),
    open: () => openQuickEvent(quickEventToRaw(event), newId('evt')),
  };
}

function scoreOf({ isSure, event, title }: TypedEntry, query: SearchQuery): number {
  if (isSure) return SURE;
  if (event) return [...piecesOf(normalize(title))].some(isOfCustom) ? CUSTOM : PERHAPS;
  // Nothing else is meant where only the to-dos know what was named.
  return searchFeatures(query)[0]?.key === 'tool-notes-todo' ? SURE : PERHAPS;
}

const customs = piecesOf(
  festivalNames()
    .flatMap((name) => {
      const { customs: done = [], foods = [] } = festivalInfo(name) ?? {};
      return [...done, ...foods, ...otherNamesOf(name)];
    })
    .join('、'),
);
const isOfCustom = (piece: string): boolean => customs.has(piece);

function yearlyDay(
  name: string,
  { date, calendar }: QuickEvent,
  { today, lang }: SearchQuery,
): Pick<Row, 'subtitle' | 'open'> {
  const isLunar = calendar === 'lunar';
  return {
    subtitle: () => joined(date, isLunar && lunarText(lunarDateOf(date), lang)),
    // Only the year of the first one lies behind.
    open: () => openNamedAnniversary(name, { date, isLunar, hasYear: date < today }),
  };
}

const lunarDateOf = (date: DateText): string => {
  const { monthText, dayText } = dayInfo(date).lunar;
  return monthText + dayText;
};

const isFound = (name: string, query: SearchQuery): boolean =>
  searchBirthdays({ ...query, text: normalize(name) }).some(({ score }) => score >= MEANT);

/** 婆婆 may be the grandmother whose birthday is known, but for whoever adds one she is somebody else. */
const isKnown = (name: string, query: SearchQuery): boolean =>
  isFound(name, query) &&
  (!meansSeveral(normalize(name)) ||
    query.anniversaries.some((known) => normalize(known.name) === normalize(name)));

/** 三月二十三妈祖生 asks about the feast, and 三月二十三拜妈祖 is something to do. */
const isFeast = (title: string): boolean => isGodOrFeast(normalize(title));

const isEntered = (title: string, day: DateText, query: SearchQuery): boolean =>
  findEvents({ ...query, text: normalize(title) }).some(
    ({ date, score }) => date === day && score >= MEANT_ON_DAY,
  );

/** Who has 看牙医 in the calendar speaks of it in 提醒我看牙, and in 看牙那天提醒我带病历. */
const isPlanned = (title: string, query: SearchQuery): boolean =>
  findEvents({ ...query, text: normalize(title.replace(/那[天日].*/, '')) }).some(
    ({ date, score }) => date >= query.today && score >= NAMED,
  );
