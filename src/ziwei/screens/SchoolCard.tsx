/*
 * Shows a folded card whose title sums up the current school, and inside it one group of chips for
 * each field. The choice is held by the caller: a press sends out a changed school, and the chips
 * follow once it comes back as a prop.
 */
import { View } from 'react-native';
import { Chip } from '@/ui/Chip';
import { Fold } from '@/ui/Fold';
import { Text } from '@/ui/text/Text';
import type { ScreenProps } from '@/ui/theme/screen';
import { useTheme } from '@/ui/theme/theme';
import { formatZiweiSchoolSummary, SCHOOL_OPTIONS, type ZiweiSchool } from '../schools';
import { TEXTS } from './ziweiTexts';

interface SchoolCardProps {
  lang: ScreenProps['lang'];
  school: ZiweiSchool;
  /**
   * Gets a whole new school with one field replaced; the object passed in is not changed.
   */
  onChange: (school: ZiweiSchool) => void;
}

/**
 * The key order of SCHOOL_OPTIONS is the order of the groups on the card. The cast is needed
 * because Object.keys returns plain strings.
 */
const FIELDS = Object.keys(SCHOOL_OPTIONS) as (keyof ZiweiSchool)[];

/** Where the schools cast a board differently, and how this one is cast. */
export function SchoolCard({ lang, school, onChange }: SchoolCardProps) {
  const t = TEXTS[lang];
  const { styles } = useTheme();
  return (
    <View style={[styles.card, { paddingVertical: 0 }]}>
      <Fold title={t.school(formatZiweiSchoolSummary(school, lang))} testID="school">
        {FIELDS.map((field) => (
          <View key={field} role="group" aria-label={t.schoolFields[field]}>
            <Text style={styles.label}>{t.schoolFields[field]}</Text>
            <View style={styles.chipRow}>
              {SCHOOL_OPTIONS[field].map((option) => (
                <Chip
                  key={option.key}
                  title={option[lang]}
                  selected={option.key === school[field]}
                  onPress={() => onChange({ ...school, [field]: option.key })}
                  testID={`school-${field}-${option.key}`}
                />
              ))}
            </View>
          </View>
        ))}
      </Fold>
    </View>
  );
}
