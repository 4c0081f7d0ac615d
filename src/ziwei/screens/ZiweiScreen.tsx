import { useState } from 'react';
import type { Anniversary } from '@/birthdays/anniversary';
import { birthMomentOf } from '@/birthdays/birthMoment';
import type { Page } from '@/core/screen';
import type { DateText } from '@/dates';
import { chartInputOf } from '@/pillars/birth';
import type { Settings } from '@/settings/settings';
import { Segment } from '@/ui/forms/Segment';
import { ScreenScroll } from '@/ui/ScreenScroll';
import type { ScreenProps } from '@/ui/theme/screen';
import type { PalaceIndex } from '@/ziwei-engine/palaceRing';
import { buildZiweiBoard } from '../board';
import { DEFAULT_ZIWEI_SCHOOL } from '../schools';
import { Board } from './Board';
import type { ZiweiAt } from './ziweiAt';
import { type Scope, TEXTS } from './ziweiTexts';

interface ZiweiScreenProps extends ScreenProps {
  today: DateText;
  anniversaries: readonly Anniversary[];
  settings: Settings;
  page: Page<ZiweiAt>;
}

const SCOPES = ['origin', 'decadal', 'yearly', 'monthly', 'daily'] as const;

export function ZiweiScreen({
  lang,
  palette,
  today,
  anniversaries,
  settings,
  page,
}: ZiweiScreenProps) {
  const t = TEXTS[lang];
  const [scope, setScope] = useState<Scope>('yearly');
  const [selected, setSelected] = useState<PalaceIndex | null>(null);
  const person = anniversaries.find(({ id }) => id === page.at.id);
  const input = page.at.birth ?? (person && chartInputOf(birthMomentOf(person, settings)));
  const board = input && buildZiweiBoard(input, today, DEFAULT_ZIWEI_SCHOOL);
  if (!board) return null;
  const layer = scope === 'origin' ? null : board.layers[scope];
  return (
    <ScreenScroll wide>
      <Segment
        label={t.scope}
        bare
        value={scope}
        options={SCOPES.map((each) => [each, t.scopes[each]])}
        onChange={setScope}
        testID="ziwei"
      />
      <Board
        palette={palette}
        board={board}
        name={person?.name ?? null}
        layer={layer}
        layerMark={scope === 'yearly' ? '年' : '日'}
        selected={selected}
        onSelect={setSelected}
      />
    </ScreenScroll>
  );
}
