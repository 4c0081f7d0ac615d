import type { Gender } from '@/daily/birthdays/anniversary';
import { SegmentRow } from '@/ui/forms/FieldRow';
import { Segment } from '@/ui/forms/Segment';
import { useTexts } from '@/ui/text/contexts';

const TEXTS = {
  zh: { gender: '性别', male: '男', female: '女' },
  en: { gender: 'Gender', male: 'Male', female: 'Female' },
};

interface BirthGenderFieldProps {
  /** Null while it isn't told. */
  gender: Gender | null;
  onChange: (gender: Gender) => void;
  /** Stands in a card among other fields. */
  inRow?: boolean;
  testID: string;
}

/** Whose birth it is, as far as charts ask. */
export function BirthGenderField({
  gender,
  onChange,
  inRow = false,
  testID,
}: BirthGenderFieldProps) {
  const t = useTexts(TEXTS);
  const Choice = inRow ? SegmentRow : Segment;
  return (
    <Choice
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
