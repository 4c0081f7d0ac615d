/*
 * Lets the user choose a matter, a starting date, a range and two filters, and lists the days that
 * findDays returns for them. The choices are state; the result, its groups and the labels are
 * derived from them in each render, so the list can't lag behind a filter. The list relies on the
 * order that findDays gives: yellow path, black path, torn. Headings are put in where the second
 * and third group begin. Each row is a DayRow, and the screen decides which one is open.
 */
import { Fragment, useState } from 'react';
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import type { Page } from '@/core/screen';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import { solarBirthOf } from '@/daily/birthdays/birth/birth';
import { nameIn } from '@/daily/calendar/englishNames';
import { ANIMALS, zodiacOf } from '@/daily/calendar/zodiac';
import { Chip } from '@/ui/controls/Chip';
import { DateField } from '@/ui/forms/dates/DateField';
import { OptionSheet } from '@/ui/forms/OptionSheet';
import { PickerField } from '@/ui/forms/PickerField';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { SectionTitle } from '@/ui/page/SectionTitle';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { useCurrent } from '@/ui/timing/useCurrent';
import { findDays, kindOf, MATTERS, type Matter, matterOf } from '../luckyDays';
import { DayRow } from './DayRow';
import { TEXTS } from './zeJiTexts';

/**
 * The literal types let each range index t.ranges, so a new one needs a text in both languages.
 * All four are below the 366 days at which findDays cuts a search.
 */
const RANGES = [30, 60, 90, 180] as const;

interface ZeJiScreenProps {
  /**
   * Serves as the first starting date and as the day from which the rows count their distance.
   */
  today: DateText;
  /** The user's own birthday, if the app knows it. */
  own?: Anniversary;
  /** Opened at what the user plans. */
  page: Page<{ matter?: string }>;
}

/** Finds the days that the almanac marks as good for what the user plans. */
export function ZeJiScreen({ today, own: birthday, page }: ZeJiScreenProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  // findDays throws on an unknown key, so the page's text is looked up first; a missing or unknown
  // one becomes 'wedding'. This is only the initial state: a later change of page.at doesn't move
  // the choice.
  const [matter, setMatter] = useState(matterOf(page.at.matter ?? '')?.key ?? 'wedding');
  const [from, setFrom] = useCurrent(today);
  // One of RANGES, so that a chip is selected from the start.
  const [days, setDays] = useState<number>(60);
  const [restOnly, setRestOnly] = useState(false);
  const [avoidAnimal, setAvoidAnimal] = useState<string | null>(null);
  // One state for both sheets, so at most one of them is visible.
  const [sheet, setSheet] = useState<'matter' | 'animal' | null>(null);
  // Holds a date, so opening one row shuts another. If a filter removes that day, nothing is open,
  // and the row is open again once the day returns.
  const [openDay, setOpenDay] = useState<DateText | null>(null);
  const born = solarBirthOf(birthday);
  // Falsy when no birth date is known; startAvoiding then has to ask.
  const ownAnimal = born && zodiacOf(born).animal;
  const { found } = findDays({ matter, from, days, restOnly, avoidAnimal });
  const labelOf = (each: Matter | null) => (lang === 'zh' ? each?.label : each?.en) ?? '';
  const label = labelOf(matterOf(matter));
  // The filter keeps the order of found, so the first entry of each group is also the first of its
  // kind in the list.
  const daysOf = (kind: 'black' | 'torn') => found.filter((day) => kindOf(day) === kind);
  // With 2 yellow, 3 black and 1 torn day, the headings stand before the third and the sixth row.
  // An empty group has undefined as its first entry, which equals no day, so its heading is left
  // out.
  const [blackDays, tornDays] = [daysOf('black'), daysOf('torn')];
  // A known animal takes effect at once. Otherwise the sheet opens and avoidAnimal stays null
  // until one is picked, so the chip isn't selected in the meantime.
  const startAvoiding = () => (ownAnimal ? setAvoidAnimal(ownAnimal) : setSheet('animal'));
  // The avoid chip works as a switch: pressed while an animal is set, it clears it. The separate
  // chip for another animal changes it without that step.
  return (
    <ScreenScroll>
      <PickerField
        label={t.matter}
        value={label}
        onPress={() => setSheet('matter')}
        testID="zeji-matter"
      />
      <DateField label={t.from} date={from} onChange={setFrom} testID="zeji-from" />
      <Text style={shared.label}>{t.range}</Text>
      <View style={shared.chipRow}>
        {RANGES.map((range) => (
          <Chip
            key={range}
            title={t.ranges[range]}
            selected={range === days}
            onPress={() => setDays(range)}
            testID={`zeji-range-${range}`}
          />
        ))}
      </View>
      <View style={[shared.chipRow, { marginBottom: 0 }]}>
        <Chip
          title={t.restOnly}
          selected={restOnly}
          onPress={() => setRestOnly(!restOnly)}
          testID="zeji-rest"
        />
        <Chip
          title={avoidAnimal ? t.avoided(avoidAnimal) : t.avoid}
          selected={avoidAnimal !== null}
          onPress={() => (avoidAnimal ? setAvoidAnimal(null) : startAvoiding())}
          testID="zeji-avoid"
        />
        {avoidAnimal && (
          <Chip
            title={t.otherAnimal}
            selected={false}
            onPress={() => setSheet('animal')}
            testID="zeji-animal"
          />
        )}
      </View>

      {found.length > 0 ? (
        <SectionTitle>{t.found(label, found.length)}</SectionTitle>
      ) : (
        <Text style={shared.footnote}>{t.empty(label)}</Text>
      )}
      {found.map((day) => (
        <Fragment key={day.date}>
          {day === blackDays[0] && (
            <LesserDaysTitle title={t.blackDays(blackDays.length)} note={t.blackDaysNote} />
          )}
          {day === tornDays[0] && (
            <LesserDaysTitle title={t.tornDays(tornDays.length)} note={t.tornDaysNote} />
          )}
          <DayRow
            day={day}
            today={today}
            isOpen={day.date === openDay}
            onToggle={() => setOpenDay(day.date === openDay ? null : day.date)}
            matter={matter}
            avoidAnimal={avoidAnimal}
          />
        </Fragment>
      ))}
      <Text style={shared.footnote}>{t.note}</Text>

      <OptionSheet
        visible={sheet === 'matter'}
        title={t.pickMatter}
        options={MATTERS.map((each) => ({ key: each.key, text: labelOf(each) }))}
        selected={matter}
        onPick={setMatter}
        onClose={() => setSheet(null)}
        columns={2}
      />
      <OptionSheet
        visible={sheet === 'animal'}
        title={t.pickAnimal}
        options={ANIMALS.map((animal) => ({ key: animal, text: nameIn(lang, animal) }))}
        selected={avoidAnimal}
        onPick={setAvoidAnimal}
        onClose={() => setSheet(null)}
        columns={4}
      />
    </ScreenScroll>
  );
}

/** Where the list begins anew, with days that the almanac likes less. */
function LesserDaysTitle({ title, note }: { title: string; note: string }) {
  const { styles: shared } = useTheme();
  // A fragment, so the title and note lie directly among the rows without a box of their own.
  return (
    <>
      <SectionTitle>{title}</SectionTitle>
      <Text style={shared.fieldHint}>{note}</Text>
    </>
  );
}
