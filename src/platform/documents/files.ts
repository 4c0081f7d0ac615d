import { getDocumentAsync } from 'expo-document-picker';
import { File, FileMode, Paths } from 'expo-file-system';
import { isAvailableAsync, shareAsync } from 'expo-sharing';
import { Platform } from 'react-native';
import { BEGINNING, decodeText, refuseNonText } from './decodeText';

/** How the names of all shared files begin. */
const OWN_NAMES = 'lanshu-';

/** Whether the share sheet can put a picture into the album. */
export const savesPictures = Platform.OS === 'ios';

interface SharedFile {
  name: string;
  /** The MIME type. */
  type: string;
  /** The title of the share sheet. */
  title: string;
}

export interface TextFile extends SharedFile {
  text: string;
}

/** A file that has been made: where it lies until it is shared under its name. */
export interface MadeFile extends SharedFile {
  uri: string;
}

/**
 * Hands a file out through the share sheet and waits until that has closed; the user may close it
 * without sharing. False when another window was open already. Throws when the file could not be
 * written or offered.
 */
export function shareTextFile({ text, ...shared }: TextFile): Promise<boolean> {
  return share(shared, (file) => file.write(text));
}

/** The same for a file that isn't text. */
export function shareFile({ uri, ...shared }: MadeFile): Promise<boolean> {
  return share(shared, (file) => new File(uri).move(file, { overwrite: true }));
}

async function share(
  { name, type, title }: SharedFile,
  fill: (file: File) => void | Promise<void>,
): Promise<boolean> {
  const shared = await alone(async () => {
    // What was shared before goes only now, because the app that took it may have read it late.
    for (const entry of Paths.cache.list()) if (entry.name.startsWith(OWN_NAMES)) remove(entry);
    const file = new File(Paths.cache, name);
    await fill(file);
    if (!(await isAvailableAsync())) throw new Error('sharing is not available');
    await shareAsync(file.uri, { mimeType: type, dialogTitle: title });
    return true;
  });
  return shared ?? false;
}

/** Writes a text into a file that stays until the next one is shared, and gives its address. */
export function keepTextFile(name: string, text: string): string {
  const file = new File(Paths.cache, OWN_NAMES + name);
  file.write(text);
  return file.uri;
}

/**
 * The text of a file that the user picks, or null when they pick none. Throws when it can't be read,
 * with an EncodingError when only its characters can't. Any file can be picked: chat apps and downloads
 * give a file a type of their own, and a phone greys out all but the types that it is asked for.
 */
export function pickTextFile(): Promise<string | null> {
  return alone(async () => {
    const { assets } = await getDocumentAsync();
    if (!assets?.[0]) return null;
    const copy = new File(assets[0].uri);
    try {
      const opened = copy.open(FileMode.ReadOnly);
      const beginning = opened.readBytes(BEGINNING);
      opened.close();
      refuseNonText(beginning);
      return decodeText(await copy.arrayBuffer());
    } finally {
      remove(copy);
    }
  });
}

/** Removes a file that has served; one that stays takes room, but no harm is done. */
function remove(file: { delete(): void }): void {
  try {
    file.delete();
  } catch {}
}

/** In bytes. */
export async function fileSize(uri: string): Promise<number> {
  return new File(uri).size;
}

let isOpen = false;

/**
 * Opens one window at a time, and gives null while another is open: a phone's takes a moment to show,
 * and fails when a second tap asks for it again.
 */
async function alone<T>(open: () => Promise<T>): Promise<T | null> {
  if (isOpen) return null;
  isOpen = true;
  try {
    return await open();
  } finally {
    isOpen = false;
  }
}
