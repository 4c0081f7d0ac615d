import { File, Paths } from 'expo-file-system';
import { moveAsync, writeAsStringAsync } from 'expo-file-system/legacy';
import { Platform } from 'react-native';
import { turns } from '@/base/turns';
import { hasWidgets } from './hasWidgets';

/**
 * The folder in which the app and its home-screen widgets leave files for each other. Every operation
 * may fail.
 */
export interface WidgetFolder {
  /** Null when there is no such file. */
  read(name: string): Promise<string | null>;
  /** Writes a file in one step: a widget that reads meanwhile gets the old text or the new one. */
  replace(name: string, text: string): Promise<void>;
  /** Gives a file another name, which must be free; nothing happens when there is no such file. */
  rename(name: string, newName: string): Promise<void>;
  delete(name: string): Promise<void>;
}

const fileOf = (name: string) => new File(Paths.document, name);

const inTurn = turns();

const folder: WidgetFolder = {
  async read(name) {
    const file = fileOf(name);
    return file.exists ? file.text() : null;
  },

  // The package's newer interface takes the old file away before the new one comes. In the older one,
  // writing is a single step on iOS, and moving on Android.
  replace: (name, text) =>
    inTurn(async () => {
      const { uri } = fileOf(name);
      if (Platform.OS === 'ios') return writeAsStringAsync(uri, text);
      const beside = fileOf(`${name}.new`);
      beside.write(text);
      await moveAsync({ from: beside.uri, to: uri });
    }),

  async rename(name, newName) {
    const file = fileOf(name);
    if (file.exists) file.rename(newName);
  },

  async delete(name) {
    fileOf(name).delete();
  },
};

/** Null where there are no widgets. */
export const widgetFolder: WidgetFolder | null = hasWidgets ? folder : null;
