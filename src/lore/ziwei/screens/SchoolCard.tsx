/*
 * Sums up the current school in the title of a fold, and inside it offers a row of chips for each
 * setting with the description of the chosen option. It holds no school of its own: a choice goes
 * to `onChange`, and the new value comes back as a prop.
 */
import { View } from 'react-native';
import { Fold } from '@/ui/cards/Fold';
import { ChipChoice } from '@/ui/forms/ChipChoice';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { formatZiweiSchoolSummary, SCHOOL_OPTIONS, type ZiweiSchool } from '../schools';
import { TEXTS } from './ziweiTexts';

interface SchoolCardProps {
  school: ZiweiSchool;
  /**
   * Gets a whole school, not just the change: picking 'ft' for `gengMutagen` hands on a copy with
   * the other four fields as they were.
   */
  onChange: (school: ZiweiSchool) => void;
}

/**
 * Keeps the order of SCHOOL_OPTIONS, from `yearDivide` to `brightness`. The cast is needed because
 * `Object.keys` is typed as plain strings.
 */
const FIELDS = Object.keys(SCHOOL_OPTIONS) as (keyof ZiweiSchool)[];

/** Where the schools cast a board differently, and how this one is cast. */
export function SchoolCard({ school, onChange }: SchoolCardProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  return (
    <View style={[shared.card, { paddingVertical: 0 }]}>
      <Fold title={t.school(formatZiweiSchoolSummary(school, lang))} testID="school">
        {FIELDS.map((field) => (
          <View key={field}>
            <Text style={shared.label}>{t.schoolFields[field]}</Text>
            <ChipChoice
              label={t.schoolFields[field]}
              value={school[field]}
              options={SCHOOL_OPTIONS[field].map((option) => [option.key, option[lang]])}
              onChange={(key) => onChange({ ...school, [field]: key })}
              style={{ marginBottom: 6 }}
              testID={`school-${field}`}
            />
            <Text style={[shared.hint, { marginBottom: 14 }]}>
              {SCHOOL_OPTIONS[field].find(({ key }) => key === school[field])?.desc[lang]}
            </Text>
          </View>
        ))}
      </Fold>
    </View>
  );
}
