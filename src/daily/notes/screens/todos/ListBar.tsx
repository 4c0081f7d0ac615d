import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { fitted } from '@/base/language/characters';
import { addList } from '@/daily/notes/actions/todos';
import { LIST_MAX, MAX_LIST_NAME, type TodoList } from '@/daily/notes/notes';
import { Chip } from '@/ui/controls/Chip';
import { ChipStrip } from '@/ui/controls/ChipStrip';
import { useTexts } from '@/ui/text/contexts';
import { TextInput } from '@/ui/text/TextInput';
import { useTheme } from '@/ui/theme/theme';
import { TEXTS } from './todoTexts';

/** Which to-dos are shown: all, those in no list, or those of the list with this id. */
export type ListFilter = 'all' | null | TodoList['id'];

interface ListBarProps {
  lists: readonly TodoList[];
  filter: ListFilter;
  onFilter: (filter: ListFilter) => void;
}

/** The lists to choose from, and a box for the name of a new one. */
export function ListBar({ lists, filter, onFilter }: ListBarProps) {
  const t = useTexts(TEXTS);
  const { c, styles: shared } = useTheme();
  const [name, setName] = useState<string | null>(null);
  const choices: [ListFilter, string][] = [
    ['all', t.allLists],
    ...(lists.length > 0 ? [[null, t.noList] as [null, string]] : []),
    ...lists.map((list): [string, string] => [list.id, list.name]),
  ];
  const finish = () => {
    setName(null);
    if (name?.trim()) onFilter(addList(name));
  };
  return (
    <View style={styles.bar}>
      <ChipStrip label={t.list}>
        {choices.map(([key, title]) => (
          <Chip
            key={key}
            title={title}
            selected={key === filter}
            onPress={() => onFilter(key)}
            testID={`list-${key ?? 'none'}`}
          />
        ))}
        {name !== null && (
          <TextInput
            style={[shared.input, styles.name]}
            value={name}
            onChangeText={(text) => setName(fitted(name, text, MAX_LIST_NAME))}
            // The enter key leaves the box as well, so one handler is enough for both.
            onBlur={finish}
            autoFocus
            returnKeyType="done"
            placeholder={t.listName}
            placeholderTextColor={c.muted}
            accessibilityLabel={t.listName}
            testID="list-name"
          />
        )}
        {name === null && lists.length < LIST_MAX && (
          <Chip title={t.newList} onPress={() => setName('')} testID="list-new" />
        )}
      </ChipStrip>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { marginTop: 5, marginBottom: 14 },
  name: { minHeight: 38, width: 170, borderRadius: 999 },
});
