/**
 * Holds, in Chinese and English under the same keys, the tab names, the reminder choices and the
 * note on storage.
 */
export const TEXTS = {
  zh: {
    sections: '栏目',
    tabs: { todo: '待办', memo: '记事', habit: '打卡' },
    add: '添加',
    remind: '提醒',
    remindNone: '不提醒',
    note: '只存在这台设备上，不上传；换设备用「我的 → 设置 → 导出全部数据」。',
  },
  en: {
    sections: 'Sections',
    tabs: { todo: 'To-do', memo: 'Notes', habit: 'Habits' },
    add: 'Add',
    remind: 'Remind',
    remindNone: 'Off',
    note: 'Stored on this device only. Use Settings → Export to move it.',
  },
};
