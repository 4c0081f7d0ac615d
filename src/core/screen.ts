import type Ionicons from '@expo/vector-icons/Ionicons';
import { type ComponentProps, type ComponentType, memo } from 'react';
import { type Checks, fields } from '@/base/checks';
import type { DateText } from '@/base/dates';
import { type LateModule, lateModule } from '@/base/lateModule';
import type { StoredRecord } from '@/platform/storage/storedRecord';
import type { Settings } from './settings';

/**
 * How a screen declares itself, once and in its own folder. Links, titles, the tools page, pictures
 * and journeys follow from the declarations. They are also read outside the app, so they import
 * nothing that draws: the screen itself comes with `load`.
 */

export interface Bilingual {
  zh: string;
  en: string;
}

/** The facts about the running app that a declaration can use. */
export interface Running {
  now: Date;
  today: DateText;
  settings: Settings;
  /** What a stored record holds. The screen is drawn once all that it reads has been loaded. */
  read: <T>(record: StoredRecord<T>) => T;
}

/** The screen's own place: a screen whose properties have a `page` is opened at something. */
export interface Page<At extends object> {
  at: At;
  /** Keeps what the user is entering: it outlives a reload, and leaving asks before it is lost. */
  edit: (at: At) => void;
  /** Leaves the screen without a question. */
  close: () => void;
}

/** A tile on the tools page. */
export interface Tile {
  group: 'calendar' | 'folk' | 'casting';
  icon: ComponentProps<typeof Ionicons>['name'];
  /** One line that says what the tool does. */
  text: Bilingual;
}

type AtOf<Props> = Props extends { page: Page<infer At> } ? At : Record<never, never>;

/** All that a screen is given by its declaration. */
type Given<Props> = Omit<Props, 'page'>;

type Declaration<Props extends object> = {
  /** Names the screen in links and in the browser's address. */
  key: string;
  /** What the header says; the home screen has the brand there. */
  title?: Bilingual | ((app: Running, at: AtOf<Props>) => Bilingual | string);
  tile?: Tile;
  /**
   * A form with a button at its lower edge: the tab bar is hidden, the app asks nothing by itself, and the browser's
   * forward button doesn't open it again.
   */
  isForm?: true;
  /** False where nobody can use it: there the app lacks the screen and everything that leads to it. */
  exists?: boolean;
  load: () => Promise<ComponentType<Props>>;
} & (keyof AtOf<Props> extends never
  ? { at?: never }
  : {
      /**
       * Checks what the screen is opened at: after a reload and at the next start, that comes from the store,
       * where another version of the app may have left it.
       */
      at: Checks<AtOf<Props>>;
    }) &
  (object extends Given<Props>
    ? { given?: (app: Running, at: AtOf<Props>) => Given<Props> }
    : { given: (app: Running, at: AtOf<Props>) => Given<Props> }) &
  // A link carries only a name, so it can't open a screen that needs more.
  (object extends AtOf<Props> ? { insideOnly?: true } : { insideOnly: true });

/** A declared screen; `At` is what it is opened at. */
export interface Screen<At extends object = object> {
  key: string;
  title: (app: Running, at: object) => Bilingual | string | undefined;
  tile?: Tile & { title: Bilingual };
  isForm: boolean;
  insideOnly: boolean;
  /** Whether the screen can be opened at this value. */
  fits: (at: unknown) => at is object;
  given: (app: Running, at: object) => object;
  component: LateModule<ComponentType<{ page: Page<object> }>>;
  /** Never set: with it, the compiler checks what the screen is opened at. */
  opensAt?: At;
}

const declared = new Map<string, Screen>();

/** Declares a screen. It belongs to the app once the shell imports the declaration. */
export function screen<Props extends object>(declaration: Declaration<Props>): Screen<AtOf<Props>> {
  const { key, title, tile, isForm = false, insideOnly = false } = declaration;
  const { exists = true, load, at = {}, given = () => ({}) } = declaration;
  const row = {
    key,
    title: typeof title === 'function' ? title : () => title,
    tile: tile && { ...tile, title: title as Bilingual },
    isForm,
    insideOnly,
    fits: fields(at),
    given,
    component: lateModule(async () => memo(await load())),
  } as unknown as Screen<AtOf<Props>>;
  if (exists) declared.set(key, row);
  return row;
}

/** Declares a screen that has a tile on the tools page. */
export const tool = <Props extends object>(
  declaration: Declaration<Props> & { title: Bilingual; tile: Tile },
) => screen(declaration);

/** Every screen, in the order in which the shell imports them. */
export const allScreens = (): Screen[] => [...declared.values()];

export function screenOf(key: string): Screen {
  const found = declared.get(key);
  if (!found) throw new Error(`no screen is called ${key}`);
  return found;
}

export const isScreen = (key: unknown): key is string => declared.has(key as string);
