import { getDocumentAsync } from 'expo-document-picker';
import { offer } from './browserSheet';
import { BEGINNING, decodeText, refuseNonText } from './decodeText';
import type { MadeFile, TextFile } from './files';

export const savesPictures = false;

const DOWNLOAD_MS = 60_000;
/** Who taps twice on a button has done so by then, and wants one file. */
const DOUBLE_TAP_MS = 600;

let latest = { name: '', at: 0 };

/** Hands a file out as a download. */
export async function shareTextFile({ name, type, text }: TextFile): Promise<true> {
  download(URL.createObjectURL(new Blob([text], { type })), name);
  return true;
}

/** Hands a file out through the browser's own sheet, or as a download where it has none. */
export async function shareFile({ uri, name, type }: MadeFile): Promise<true> {
  const made = await (await fetch(uri)).blob();
  if (!(await offer({ files: [new File([made], name, { type })] }))) download(uri, name);
  return true;
}

function download(url: string, name: string): void {
  const at = performance.now();
  if (name === latest.name && at - latest.at < DOUBLE_TAP_MS) return;
  latest = { name, at };
  const link = document.createElement('a');
  link.href = url;
  link.download = name;
  link.click();
  // Some browsers ask first where to save the file, and read it only then.
  setTimeout(() => URL.revokeObjectURL(url), DOWNLOAD_MS);
}

/** Keeps a text as long as the page is open, and gives its address. */
export function keepTextFile(_name: string, text: string): string {
  return URL.createObjectURL(new Blob([text]));
}

/**
 * The text of a file that the user picks, or null when they pick none. Throws when it can't be read,
 * with an EncodingError when only its characters can't. Any file can be picked: chat apps and downloads
 * give a file a type of their own, and a phone greys out all but the types that it is asked for.
 */
export async function pickTextFile(): Promise<string | null> {
  const { assets } = await getDocumentAsync({ base64: false });
  const picked = assets?.[0]?.file;
  if (!picked) return null;
  refuseNonText(new Uint8Array(await picked.slice(0, BEGINNING).arrayBuffer()));
  return decodeText(await picked.arrayBuffer());
}

/** In bytes. */
export async function fileSize(uri: string): Promise<number> {
  const response = await fetch(uri);
  return (await response.blob()).size;
}
