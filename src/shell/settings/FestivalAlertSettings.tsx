/*
 * Draws the part of the reminder settings where the user picks which festivals are announced and
 * when. It keeps no state: the props travel unchanged from the section down to each control, and a
 * control answers with a full copy of the alerts in which one field differs. The detailed choices
 * and the preview are drawn only while the alerts are on. The preview runs the planner on the same
 * props, so it follows each choice as soon as the parent passes the new alerts back.
 */
import { View } from 'react-native';
import { ZHAI_KEYS } from '@/core/fastDays';
import type { FestivalAlerts } from '@/core/festivalAlerts';
import { ZHAI_KINDS } from '@/daily/calendar/festivals/faithDays';
import { latePlanner } from '@/daily/reminders/actions/latePlanner';
import { ChipChoice } from '@/ui/forms/ChipChoice';
import { SectionTitle } from '@/ui/page/SectionTitle';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { useModule } from '@/ui/timing/useModule';
import { Note, Switch } from './controls';
import { TEXTS } from './texts';

interface FestivalAlertSettingsProps {
  /**
   * What is shown as chosen. Its `on` may be false here although the stored one is true, because
   * the caller turns it off while reminders are off.
   */
  alerts: FestivalAlerts;
  /** The morning brief tells festivals too, so the alerts of the same morning leave them out. */
  briefOn: boolean;
  /**
   * Gets the whole set with one field changed, so the caller can store it as it is.
   */
  onChange: (alerts: FestivalAlerts) => void;
}

export function FestivalAlertSettings(props: FestivalAlertSettingsProps) {
  const t = useTexts(TEXTS).alerts;
  return (
    // The room below ends the section, because the next part has no title of its own.
    <View style={{ marginBottom: 10 }}>
      <SectionTitle>{t.title}</SectionTitle>
      <Field {...props} field="on" />
      <Note>{t.note}</Note>
      {props.alerts.on && <Choices {...props} />}
    </View>
  );
}

/** Which days, and when. */
function Choices(props: FestivalAlertSettingsProps) {
  // The language itself is needed here, because the names in ZHAI_KINDS are looked up by it too.
  const lang = useLang();
  const { alerts, onChange } = props;
  const t = TEXTS[lang].alerts;
  return (
    <>
      <Field {...props} field="festivals" />
      <Field {...props} field="workdays" />
      <Field {...props} field="international" />
      <Field {...props} field="jieqi" />
      <Choice
        label={t.zhai}
        value={alerts.zhai}
        options={[
          ['off', TEXTS[lang].switchOff],
          ...ZHAI_KEYS.map((key) => [key, ZHAI_KINDS[key][lang]] as const),
        ]}
        onChange={(zhai) => onChange({ ...alerts, zhai })}
      />
      <Field {...props} field="buddhist" />
      <Field {...props} field="taoist" />
      <Choice
        label={t.timing}
        value={alerts.timing}
        options={[
          ['eve', t.eve],
          ['morning', t.morning],
        ]}
        onChange={(timing) => onChange({ ...alerts, timing })}
      />
      <Preview {...props} />
    </>
  );
}

/** Shows the alerts that the choices lead to. */
function Preview({ alerts, briefOn }: FestivalAlertSettingsProps) {
  const lang = useLang();
  const t = TEXTS[lang].alerts;
  // The planner's code is loaded late. Until it is there, `missing` is drawn in its place.
  const [planner, missing] = useModule(latePlanner);
  if (!planner) return missing;
  // Planned anew from the present moment at each drawing, with the brief taken into account.
  const planned = planner.planFestivalAlerts(new Date(), alerts, { lang, briefOn });
  // Undefined when nothing is planned. With three planned alerts, the preview is given 3 and the
  // first of them.
  const [first] = planned;
  if (first) return <Note>{t.preview(planned.length, first)}</Note>;
  // An empty plan has two explanations. With the brief on and the timing 'morning', the brief
  // tells the festivals; with the timing 'eve' the brief is no reason, so the plain note is shown.
  return <Note>{briefOn && alerts.timing === 'morning' ? t.inBrief : t.previewNone}</Note>;
}

/**
 * Maps each yes-or-no field to its own name and the others to never. Looked up with all keys, it
 * gives the union of the yes-or-no names, so Field refuses `timing`, which holds 'eve' or
 * 'morning'.
 */
type Switched = {
  [Key in keyof FestivalAlerts]: FestivalAlerts[Key] extends boolean ? Key : never;
};

/**
 * The field name also finds the label, so the texts need an entry of the same name for each field
 * that is switched here.
 */
function Field({
  alerts,
  onChange,
  field,
}: FestivalAlertSettingsProps & { field: Switched[keyof FestivalAlerts] }) {
  const t = useTexts(TEXTS);
  return (
    <Switch
      label={t.alerts[field]}
      on={alerts[field]}
      onToggle={() => onChange({ ...alerts, [field]: !alerts[field] })}
      testID={`alerts-${field}`}
    />
  );
}

/**
 * Ties the value, the options and the handler to one set of keys, so an option that the field
 * can't hold doesn't compile.
 */
interface ChoiceProps<Key extends string> {
  label: string;
  value: Key;
  options: readonly (readonly [key: Key, title: string])[];
  onChange: (key: Key) => void;
}

/** Its titles are too long to stand side by side. */
function Choice<Key extends string>(choice: ChoiceProps<Key>) {
  const { styles: shared } = useTheme();
  return (
    <>
      <Text style={shared.label}>{choice.label}</Text>
      <ChipChoice {...choice} testID="alerts" />
    </>
  );
}
