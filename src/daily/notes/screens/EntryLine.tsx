import { useRef } from 'react';
import { type TextInput as PlatformInput, View } from 'react-native';
import { isPhone } from '@/platform/isPhone';
import { Button } from '@/ui/controls/Button';
import { useTexts } from '@/ui/text/contexts';
import { TextInput } from '@/ui/text/TextInput';
import { useTheme } from '@/ui/theme/theme';
import { TEXTS } from './notesTexts';
import type { Draft } from './useDraft';

interface EntryLineProps {
  draft: Draft;
  placeholder: string;
  onFocus?: () => void;
  testID: string;
}

/** A box for one line, and the button that adds it. The keyboard stays for the next one. */
export function EntryLine({ draft, placeholder, onFocus, testID }: EntryLineProps) {
  const t = useTexts(TEXTS);
  const { c, styles: shared } = useTheme();
  const box = useRef<PlatformInput>(null);
  return (
    <View style={shared.inlineFields}>
      <TextInput
        ref={box}
        style={[shared.input, shared.inlineField]}
        value={draft.text}
        onChangeText={draft.write}
        onSubmitEditing={draft.add}
        onFocus={onFocus}
        blurOnSubmit={false}
        returnKeyType="done"
        placeholder={placeholder}
        placeholderTextColor={c.muted}
        accessibilityLabel={placeholder}
        testID={testID}
      />
      {draft.text.trim() !== '' && (
        <Button
          title={t.add}
          onPress={() => {
            draft.add();
            // In a browser, the tap has taken the focus. On a phone it leaves the keyboard as it is: if that went
            // for the choice of an hour, it would now only hold back the question about reminders.
            if (!isPhone) box.current?.focus();
          }}
          testID={`${testID}-add`}
        />
      )}
    </View>
  );
}
