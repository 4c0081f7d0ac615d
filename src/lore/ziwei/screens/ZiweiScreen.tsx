/*
 * Decides from `page.at` what to show: the chooser if it has neither an id nor a birth, a card if
 * the birth can't be cast, and otherwise the board. The saved birthdays are turned into chart
 * inputs first, since both the lookup by id and the list for comparison need them. The school is
 * kept above these branches, so it stays while the boards below are mounted anew.
 */
import { useState } from 'react';
import type { DateText } from '@/base/dates';
import type { Page } from '@/core/screen';
import type { Settings } from '@/core/settings';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import { birthMomentOf, chartInputOf, dateProblem } from '@/daily/birthdays/birth/birth';
import { editAnniversary } from '@/daily/birthdays/screens/form/openForm';
import { EmptyCard } from '@/ui/cards/EmptyCard';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { useLang } from '@/ui/text/contexts';
import { DEFAULT_ZIWEI_SCHOOL } from '../schools';
import { BoardPage } from './BoardPage';
import { ChosenBoard } from './ChosenBoard';
import type { ZiweiAt } from './ziweiAt';
import { TEXTS } from './ziweiTexts';

interface ZiweiScreenProps {
  today: DateText;
  anniversaries: readonly Anniversary[];
  settings: Settings;
  page: Page<ZiweiAt>;
}

/** The Ziwei board of a birth, or what keeps it from being cast; without a birth the user chooses one. */
export function ZiweiScreen({ today, anniversaries, settings, page }: ZiweiScreenProps) {
  const lang = useLang();
  const [school, setSchool] = useState(DEFAULT_ZIWEI_SCHOOL);
  const schooling = { school, setSchool };
  const births = anniversaries.flatMap((record) => {
    // Records of other kinds, and birthdays that yield no input, give an empty list here and so
    // drop out of `births`.
    const birth = record.kind === 'birthday' && chartInputOf(birthMomentOf(record, settings));
    return birth ? [{ id: record.id, name: record.name, birth }] : [];
  });
  // A birth that was passed along wins; the saved one steps in only where `birth` is undefined.
  const { id, birth = births.find((each) => each.id === id)?.birth } = page.at;
  // Searched among all records and not in `births`, so that one without a usable birth can still
  // be opened for editing.
  const record = anniversaries.find((each) => each.id === id);
  if (!id && !birth)
    return <ChosenBoard {...{ today, anniversaries, settings, births, schooling }} />;
  // The hour is tested first, which also catches a missing birth, so `dateProblem` gets a real
  // one.
  if (!birth?.hourKnown || dateProblem(birth)) {
    const t = TEXTS[lang];
    const incomplete = record ? t.incomplete : t.gone;
    // Without a record there is nothing to edit, and the card gets no `onPress`.
    return (
      <ScreenScroll>
        <EmptyCard
          text={birth?.hourKnown ? t.noSuchDate : incomplete}
          onPress={record && (() => editAnniversary(record.id))}
          testID="ziwei-trouble"
        />
      </ScreenScroll>
    );
  }
  return (
    <BoardPage
      // Another birth begins anew.
      key={JSON.stringify(birth)}
      today={today}
      birth={birth}
      name={record?.name ?? null}
      schooling={schooling}
      others={births.filter((other) => other.id !== id && other.birth.hourKnown)}
    />
  );
}
