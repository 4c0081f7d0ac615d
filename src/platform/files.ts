import { getDocumentAsync } from 'expo-document-picker';
import { File, Paths } from 'expo-file-system';
import { isAvailableAsync, shareAsync } from 'expo-sharing';
import { decodeText } from './decodeText';

export interface TextFile {
  name: string;
  /** The MIME type. */
  type: string;
  text: string;
  /** What the share sheet is headed with. */
  title: string;
}

/**
 * Hands a file out through the share sheet and waits until that has closed; the user may close it
 * without sharing. False when another window was open already. Throws when the file could not be
 * written or offered.
 */
export async function shareTextFile({ name, type, text, title }: TextFile): Promise<boolean> {
  const shared = await alone(async () => {
    const file = new File(Paths.cache, name);
    file.write(text);
    if (!(await isAvailableAsync())) throw new Error('sharing is not available');
    await shareAsync(file.uri, { mimeType: type, dialogTitle: title });
    return true;
  });
  return shared ?? false;
}

/**
 * The text of a file that the user picks, or null when they pick none. Throws when it can't be read,
 * with an EncodingError when only its characters can't.
 */
export function pickTextFile(types: string[]): Promise<string | null> {
  return alone(async () => {
    const { assets } = await getDocumentAsync({ type: types });
    const picked = assets?.[0];
    return picked ? decodeText(await new File(picked.uri).arrayBuffer()) : null;
  });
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
