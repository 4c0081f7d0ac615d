import { getDocumentAsync } from 'expo-document-picker';
import { File, Paths } from 'expo-file-system';
import { isAvailableAsync, shareAsync } from 'expo-sharing';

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
 * without sharing. Throws when the file could not be written or offered.
 */
export async function shareTextFile({ name, type, text, title }: TextFile): Promise<void> {
  const file = new File(Paths.cache, name);
  file.write(text);
  if (!(await isAvailableAsync())) throw new Error('sharing is not available');
  await shareAsync(file.uri, { mimeType: type, dialogTitle: title });
}

let picking = false;

/** The text of a file that the user picks, or null when they pick none. Throws when it can't be read. */
export async function pickTextFile(types: string[]): Promise<string | null> {
  // A phone's picker takes a moment to open, and fails when a second tap asks for another.
  if (picking) return null;
  picking = true;
  try {
    const { assets } = await getDocumentAsync({ type: types });
    const picked = assets?.[0];
    return picked ? await new File(picked.uri).text() : null;
  } finally {
    picking = false;
  }
}
