/*
 * Lets the user pick one of two genders. The value belongs to the parent, which gets each pick
 * through onChange.
 */
import type { Anniversary } from '@/daily/birthdays/anniversary';
import { Segment } from '@/ui/forms/Segment';
import type { ScreenProps } from '@/ui/theme/screen';

const TEXTS = {
  zh: { gender: '性别', male: '男', female: '女' },
  en: { gender: 'Gender', male: 'Male', female: 'Female' },
};

interface BirthGenderFieldProps {
  lang: ScreenProps['lang'];
  /** Null while it isn't told. */
  gender: Anniversary['gender'];
  /**
   * Gets only 'male' or 'female', never null: an empty pick is dropped, so a gender once told can
   * be changed here but not taken back.
   */
  onChange: (gender: NonNullable<Anniversary['gender']>) => void;
  testID: string;
}

/** Whose birth it is, as far as charts ask. */
export function BirthGenderField({ lang, gender, onChange, testID }: BirthGenderFieldProps) {
  const t = TEXTS[lang];
  return (
    <Segment
      label={t.gender}
      value={gender ?? ''}
      options={[
        ['male', t.male],
        ['female', t.female],
      ]}
      onChange={(picked) => picked && onChange(picked)}
      testID={testID}
    />
  );
}
