/**
 * Holds the guide's wording in Chinese and English under the same keys. WidgetGuide numbers the
 * steps by their place in the array and uses each sentence as its React key, so the steps of one
 * language must differ.
 */
export const TEXTS = {
  zh: {
    preview: '预览（今天）',
    lockScreen: '锁屏',
    add: '加到桌面',
    steps: [
      '长按桌面空白处，点「小组件」（有的手机叫「窗口小工具」「卡片」）。',
      '找到「岚书」，有「岚书（历卡）」和「岚书 · 待办与打卡」两种，长按拖到桌面。',
      '「岚书 · 待办与打卡」支持在桌面上直接点击圆圈勾掉待办、打卡，下次打开岚书自动同步。',
    ],
    note: '小组件每次打开岚书时自动更新数据，跟随 App 的主题色与繁體中文设置，平时不联网、不耗电。',
  },
  en: {
    preview: 'Preview (today)',
    lockScreen: 'Lock screen',
    add: 'Add to Home screen',
    steps: [
      'Touch and hold an empty area of the Home screen, tap Widgets.',
      'Find 岚书 (Calendar or To-dos & Habits) and drag it to the Home screen.',
      'In the To-dos & Habits widget, tap any item to tick it off right on the Home screen.',
    ],
    note: 'Widgets follow the app’s theme colour and Traditional Chinese setting, refreshing whenever you open Lanshu with no network or battery drain.',
  },
};
