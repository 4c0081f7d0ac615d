/*
 * Holds every message under the same key in Chinese and in English, so that a caller can take one
 * language's branch and read from it by name. Most are plain strings; those that report numbers
 * are functions and build their sentence when called. Only the English ones go through counted, as
 * the Chinese measure words stay the same for one and for many.
 */
import { counted } from '@/ui/text/counted';

/** What the root itself says: alerts, prompts and status lines. Each screen keeps its own texts. */
export const TEXTS = {
  zh: {
    saveFailedTitle: '没有保存成功',
    saveFailed: '刚才的改动没能写进这台设备的存储。看看剩余空间，再试一次。',
    settingsFailed: '设置没能写进这台设备的存储，重新打开后可能恢复原样。看看剩余空间，再改一次。',

    unsavedTitle: '还没有保存',
    unsaved: '现在离开，刚才填写的内容就没有了。',
    unsavedStay: '继续填写',
    unsavedLeave: '放弃',

    scriptTitle: '没能换成繁体字',
    scriptFailed: '繁体字库没有载入，暂时还用简体。刷新页面再试一次。',

    lockTitle: '岚书已上锁',
    lockUnlock: '解锁',
    lockPrompt: '解锁岚书',
    lockOnPrompt: '确认后打开隐私锁',
    lockOffPrompt: '确认后关闭隐私锁',
    lockCancel: '取消',
    lockUnavailable: '这台设备没有设置面容 ID、触控 ID 或锁屏密码，打不开隐私锁。',

    // The caller decides through cut whether the note on the limit follows; count isn't compared
    // with it here. A count of 500 with cut false gives no note. The 500 is plain text in both
    // languages, so a change of the limit has to be made in each.
    syncDone: (count: number, cut: boolean) =>
      `已同步 ${count} 条到「岚书」日历${cut ? '（太多了，只写了最近的 500 条）' : ''}`,
    syncDenied: '没有日历权限：去 系统设置 → 岚书 → 日历 里打开「完全访问」。',
    syncFailed: '同步没成功，稍后会再试。',
    syncLeft: '已不再同步，但「岚书」日历没能删掉，可以到系统「日历」里删除它。',

    icsTitle: '日程',
    icsEmpty: '还没有日程或纪念日可以导出',
    icsInvalid: '没有读到日程，确认是 .ics 日历文件',
    icsEncoding: '这个文件的文字编码，这台设备读不了。在电脑上把它另存为 UTF-8，再导入一次。',
    // Zero anniversaries drop their clause, while the events are named even at zero: (3, 0) gives
    // "导入了 3 条日程" and (0, 2) gives "导入了 0 条日程、2 个纪念日".
    icsImported: (events: number, anniversaries: number) =>
      `导入了 ${events} 条日程${anniversaries ? `、${anniversaries} 个纪念日` : ''}`,

    backup: '备份',
    exportData: '导出',
    exportEmpty: '还没有可导出的纪念日。',
    exportDone: '已生成备份文件，可保存到「文件」或其他位置。',
    exportUnavailable: '当前设备暂不支持系统分享。',
    importDone: '导入完成。',
    importInvalid: '备份文件格式不正确。',

    annErrName: '请填写名称。',
    annErrDate: '日期格式应为 YYYY-MM-DD 或 MM-DD。',
    annErrRange: '月份或日期超出范围。',
  },
  en: {
    saveFailedTitle: 'Not saved',
    saveFailed:
      'The change could not be written to this device. Check the free space, then try again.',
    settingsFailed:
      'The setting could not be written to this device and may be back as it was after a restart. Check the free space, then change it again.',

    unsavedTitle: 'Not saved yet',
    unsaved: 'If you leave now, what you have entered is gone.',
    unsavedStay: 'Keep editing',
    unsavedLeave: 'Discard',

    scriptTitle: 'No Traditional characters yet',
    scriptFailed: 'They could not be loaded. Reload the page to try again.',

    lockTitle: 'Lanshu is locked',
    lockUnlock: 'Unlock',
    lockPrompt: 'Unlock Lanshu',
    lockOnPrompt: 'Confirm to turn on App Lock',
    lockOffPrompt: 'Confirm to turn off App Lock',
    lockCancel: 'Cancel',
    lockUnavailable: 'This device has no Face ID, Touch ID or passcode set up.',

    // Takes the same arguments in the same order as the Chinese one, because callers don't know
    // which of the two they hold. The noun is given in the singular, and counted joins it to the
    // number.
    syncDone: (count: number, cut: boolean) =>
      `Synced ${counted(count, 'event')}${cut ? ' (first 500 only)' : ''}`,
    syncDenied: 'No calendar access. Enable Full Access in Settings → Lanshu → Calendars.',
    syncFailed: 'Sync failed; will retry later.',
    syncLeft:
      'Syncing is off, but the 岚书 calendar could not be deleted. You can delete it in your calendar app.',

    icsTitle: 'Events',
    icsEmpty: 'Nothing to export yet',
    icsInvalid: 'No events found; make sure it is an .ics calendar file',
    icsEncoding:
      'This device can’t read the characters of that file. Save it as UTF-8 on a computer, then import it again.',
    // The anniversaries spell out both forms here: 1 adds " and 1 anniversary", 2 adds " and 2
    // anniversaries", and 0 adds nothing.
    icsImported: (events: number, anniversaries: number) =>
      `Imported ${counted(events, 'event')}${anniversaries ? ` and ${anniversaries === 1 ? '1 anniversary' : `${anniversaries} anniversaries`}` : ''}`,

    backup: 'Backup',
    exportData: 'Export',
    exportEmpty: 'Nothing to export yet.',
    exportDone: 'Backup file created — save it wherever you like.',
    exportUnavailable: 'Sharing is not available on this device.',
    importDone: 'Import complete.',
    importInvalid: 'That backup file could not be read.',

    annErrName: 'Please enter a name.',
    annErrDate: 'Use YYYY-MM-DD or MM-DD.',
    annErrRange: 'Month or day is out of range.',
  },
};
