import { textsOf } from '@/core/texts';
import { notify } from '@/platform/dialog';
import { openWebPage } from '@/platform/window/webPage';

/** Shows the page that a book was taken from, or says that it can't be opened. */
export async function openSource(url: string): Promise<void> {
  if (await openWebPage(url)) return;
  const { title, message } = textsOf(NOT_OPENED);
  notify(title, message(url));
}

const NOT_OPENED = {
  zh: {
    title: '来源页没有打开',
    message: (url: string) => `这台设备没能打开网页。网址是 ${url}`,
  },
  en: {
    title: 'The source page did not open',
    message: (url: string) => `This device could not open the web page. Its address is ${url}`,
  },
};
