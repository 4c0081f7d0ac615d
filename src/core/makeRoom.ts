import { isPhone } from '@/platform/isPhone';

/**
 * The beginning of a sentence that says what helps against a full store. A browser gives each site a share
 * of its own, which no free space on the device makes larger.
 */
export const MAKE_ROOM = isPhone
  ? { zh: '看看剩余空间', en: 'Check the free space' }
  : {
      zh: '浏览器留给岚书的空间可能满了：先导出一份备份，删掉不再需要的内容',
      en: 'The browser’s space for Lanshu may be full: export a backup, delete what you no longer need',
    };
