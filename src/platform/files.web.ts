import { getDocumentAsync } from 'expo-document-picker';
import { decodeText } from './decodeText';
import type { TextFile } from './files';

const DOWNLOAD_MS = 60_000;

/** Hands a file out as a download. */
export async function shareTextFile({ name, type, text }: TextFile): Promise<true> {
  const url = URL.createObjectURL(new Blob([text], { type }));
  const link = document.createElement('a');
  link.href = url;
  link.download = name;
  link.click();
  // Some browsers ask first where to save the file, and read it only then.
  setTimeout(() => URL.revokeObjectURL(url), DOWNLOAD_MS);
  return true;
}

/**
 * The text of a file that the user picks, or null when they pick none. Throws when it can't be read,
 * with an EncodingError when only its characters can't.
 */
export async function pickTextFile(types: string[]): Promise<string | null> {
  const { assets } = await getDocumentAsync({ type: types, base64: false });
  const picked = assets?.[0]?.file;
  return picked ? decodeText(await picked.arrayBuffer()) : null;
}
