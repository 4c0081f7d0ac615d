import { type DateText, timeText } from '@/base/dates';
import { newId } from '@/base/ids';
import type { Lang } from '@/base/language/lang';
import { open } from '@/core/navigation';
import type { Bilingual } from '@/core/screen';
import { app } from '@/core/state';
import { openNamedAnniversary, openNewAnniversary } from '@/daily/birthdays/screens/form/openForm';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { festivalInfo, festivalNames } from '@/daily/calendar/festivals/festivals';
import { openNewEvent, openQuickEvent } from '@/daily/events/screens/form/openForm';
import { quickDetails } from '@/daily/events/screens/list/quickDetails';
import { type QuickEvent, quickEventToRaw } from '@/daily/events/sentence/quickEntry';
import { openNewTodo } from '@/daily/notes/screens/todos/openNewTodo';
import { notesScreen } from '@/daily/notes/screens/tool';
import { parseDateQuery } from '../dateQuery';
import { normalize } from '../normalize';
import { piecesOf } from '../pieces';
import { withoutQuestion } from '../questions';
import { joined, lunarText, type Search, type SearchQuery, type SearchResult } from '../result';
import { type TypedEntry, typedEntry } from '../typedEntry';
import { searchBirthdays } from './birthdays';
import { findEvents } from './events';
import { searchFeatures } from './features';

/** 提醒我关火 also reads like a question about reminders, which the app's own help answers. */
const SURE = 102;
const PERHAPS = 75;
/** Who names a custom beside its festival wants to read about it. */
const CUSTOM = 45;
/** So well fits what is meant. */
const MEANT = 60;

const TEXTS = {
  zh: {
    event: (title: string) => `新建日程：${title}`,
    todo: (title: string) => `新建待办：${title}`,
    birthday: (name: string) => `添加生日：${name}`,
    anniversary: (name: string) => `添加纪念日：${name}`,
    noDay: '不定日期',
  },
  en: {
    event: (title: string) => `New event: ${title}`,
    todo: (title: string) => `New to-do: ${title}`,
    birthday: (name: string) => `Add a birthday: ${name}`,
    anniversary: (name: string) => `Add an anniversary: ${name}`,
    noDay: 'No date',
  },
};

/** The forms that people ask for: 加个日程, "new event". */
const FORMS: readonly (readonly [words: string, title: Bilingual, open: () => void])[] = [
  [
    '日程|行程|提醒|活动|事件|event|appointment|reminder|meeting',
    { zh: '新建日程', en: 'New event' },
    () => openNewEvent(),
  ],
  [
    '待办|任务|事项|to ?do|task',
    { zh: '新建待办', en: 'New to-do' },
    () => open(notesScreen, { tab: 'todo' }),
  ],
  [
    '(?:农历|阴历)?生日|纪念日|birthday|anniversary',
    { zh: '添加生日或纪念日', en: 'Add a birthday or anniversary' },
    openNewAnniversary,
  ],
];
const ADDING = '(?:新建|新增|添加|增加|加|建|设|记|add|new|create|set)(?:上|入)?一?[个条]? ?';
const forms = FORMS.map(([words, title, show]) => ({
  asked: new RegExp(`^(?:${ADDING}(?:${words})|(?:${words})(?:添加|新增|增加|加))$`),
  title,
  show,
}));

/**
 * Carries on what was typed as one types an event or a to-do, and opens an empty form for whoever asks for
 * one. Nothing is stored before the user saves it.
 */
export const searchEntries: Search = (query) => {
  const { text, typed = text, today, lang } = query;
  const form = forms.find(({ asked }) => asked.test(text) || asked.test(withoutQuestion(text)));
  if (form) {
    const { title, show } = form;
    return [{ key: 'entry', score: SURE, title: title[lang], subtitle: () => '', open: show }];
  }
  const [name] = (NEW_BIRTHDAY.exec(typed.trim()) ?? []).slice(1).filter(Boolean);
  if (name && !isKnown(name, query)) {
    return [
      {
        key: 'entry',
        score: SURE,
        title: TEXTS[lang].birthday(name),
        subtitle: () => '',
        open: () => openNamedAnniversary(name),
      },
    ];
  }
  const entry = typedEntry(typed, { date: today, time: timeText(app().now) });
  if (!entry || parseDateQuery(text, today)) return [];
  const row = rowOf(entry, query);
  return row ? [{ key: 'entry', score: scoreOf(entry, query), ...row }] : [];
};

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
      return [...done, ...foods];
    })
    .join('、'),
);
const isOfCustom = (piece: string): boolean => customs.has(piece);

type Row = Pick<SearchResult, 'title' | 'subtitle' | 'open'>;

/** Null for what the user has entered already. */
function rowOf({ title, event }: TypedEntry, query: SearchQuery): Row | null {
  const { today, lang } = query;
  const t = TEXTS[lang];
  const born = BIRTHDAY.exec(title)?.[1]?.trim();
  const name = born ?? ANNIVERSARY.exec(title)?.[0];
  if (name) {
    const called = born ? t.birthday(name) : t.anniversary(name);
    return event && !isKnown(name, query)
      ? { title: called, ...yearlyDay(name, event, lang) }
      : null;
  }
  if (!event) {
    return { title: t.todo(title), subtitle: () => t.noDay, open: () => openNewTodo(title) };
  }
  if (isEntered(title, event.date, query)) return null;
  return {
    title: t.event(title),
    subtitle: () => quickDetails(event, today, lang),
    open: () => openQuickEvent(quickEventToRaw(event), newId('evt')),
  };
}

/** 添加小红的生日, 把老伴的生日记上, "add Emma’s birthday" */
const NEW_BIRTHDAY =
  /^(?:帮我)?(?:新增|添加|增加|加上?|[记記](?:[录錄下]|一下)?)(.+?)的?生日$|^把(.+?)的?生日[记記加写寫存](?:上|下|下[来來]|[进進]去|一下)?$|^add (.+?)(?:['’]?s)? birthday$/i;

const BIRTHDAY = /^(.+?)(?:的?生日是?|(?:['’]?s)? b(?:irth)?day(?: is)?)$/i;
const ANNIVERSARY = /^.*(?:[纪紀]念日|忌日|周年|anniversary)$/i;

function yearlyDay(name: string, event: QuickEvent, lang: Lang): Pick<Row, 'subtitle' | 'open'> {
  const { date, recognized } = event;
  const given = {
    date,
    isLunar: event.calendar === 'lunar',
    hasYear: recognized.some((part) => /\d{4}/.test(part)),
  };
  return {
    subtitle: () => joined(date, given.isLunar && lunarText(lunarDateOf(date), lang)),
    open: () => openNamedAnniversary(name, given),
  };
}

const lunarDateOf = (date: DateText): string => {
  const { monthText, dayText } = dayInfo(date).lunar;
  return monthText + dayText;
};

const isKnown = (name: string, query: SearchQuery): boolean =>
  searchBirthdays({ ...query, text: normalize(name) }).some(({ score }) => score >= MEANT);

const isEntered = (title: string, day: DateText, query: SearchQuery): boolean =>
  findEvents({ ...query, text: normalize(title) }).some(
    ({ date, score }) => date === day && score >= MEANT,
  );
