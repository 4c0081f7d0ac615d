/*
 * Lets the user pick a backup file, asks before restoring what it holds, and reports the outcome
 * in a dialog. Both exported functions share one path: the picked text goes to findBackup, a
 * usable result is confirmed in isWanted and handed to restoreBackup, and summaryOf builds the
 * closing message out of what was found and what was saved. A null from the picker or a refusal
 * ends the import without a word, while a fault in the file or a thrown error ends in a notice.
 * Callers get no result, so the dialogs are the only report.
 */
import { dateText, timeText } from '@/base/dates';
import { counted } from '@/base/language/counted';
import { late } from '@/base/lateModule';
import { MAKE_ROOM } from '@/core/makeRoom';
import { heldRecord } from '@/core/records';
import type { Bilingual } from '@/core/screen';
import { settingsRecord } from '@/core/settings';
import { app } from '@/core/state';
import { reasonOf, textsOf } from '@/core/texts';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { remindersSwitch } from '@/daily/reminders/remindersSwitch';
import { ask, notify } from '@/platform/dialog';
import { EncodingError } from '@/platform/documents/decodeText';
import { pickTextFile } from '@/platform/documents/files';
import { notifications } from '@/platform/notifications';
import type { FoundBackup, Restoration } from './fullBackup';

/** Puts the contents of a backup among what is there, once the user knows what that changes. */
export const importFullBackup = () => importBackup();

/** The same for birthdays and anniversaries alone, whatever else the backup has. */
export const importBirthdayBackup = () => importBackup(anniversaryList);

/**
 * With a record in `only`, findBackup is given its key to narrow the search; the steps after it
 * are the same. What picking, finding or restoring throws ends in the catch below, so the exported
 * functions need no handling of their own.
 */
async function importBackup(only?: { key: string }): Promise<void> {
  try {
    const text = await pickTextFile();
    // Only null stops here. An empty file gives an empty string, which goes on to findBackup and
    // is judged there.
    if (text === null) return;
    // The import at the top brings in types alone, so this module loads only once there is a text
    // to look at. If loading fails, the catch below tells it.
    const { findBackup, restoreBackup } = await late(import('./fullBackup'));
    const found = findBackup(text, only);
    const t = textsOf(TEXTS);
    // A string is the name of a fault and also a key of TEXTS: 'newer' shows t.newer. A new fault
    // therefore needs a text of the same name in both languages.
    if (typeof found === 'string') return notify(t.title, t[found]);
    // Without parts there is nothing to agree to, so the question is skipped, but the summary
    // still appears and can count the records that were unreadable.
    if (found.parts.length > 0 && !(await isWanted(found))) return;
    const summary = summaryOf(found, await restoreBackup(found));
    // The texts are chosen after the restore, because the language may have come with the backup.
    notify(textsOf(TEXTS).title, summary);
  } catch (error) {
    const { title, foreign, failed } = textsOf(TEXTS);
    // An EncodingError means that the file couldn't be decoded as text, so the user is told to
    // choose another one. Other errors get the text that suggests trying again.
    notify(title, reasonOf(error, error instanceof EncodingError ? foreign : failed));
  }
}

function isWanted({ madeAt, parts }: FoundBackup): Promise<boolean> {
  const { ask: question, since, settings, yes, no } = textsOf(TEXTS);
  // Without a time of making, `moment` stays empty and `since` leaves out its first sentence.
  const moment = madeAt && `${dateText(madeAt)} ${timeText(madeAt)}`;
  // Settings change the whole app rather than add entries, so the question mentions them, but only
  // if this backup has them among its parts.
  const hasSettings = parts.some(({ record }) => record.key === settingsRecord.key);
  return ask({ title: question, message: since(moment) + (hasSettings ? settings : ''), yes, no });
}

function summaryOf({ unreadable }: FoundBackup, { saved, refused, left }: Restoration): string {
  const { done, partly, empty, full, lost, silent } = textsOf(TEXTS);
  // The order matters from here on: the first line is chosen, perhaps replaced, and only then do
  // further lines follow it.
  let summary = saved.length > 0 ? done : empty;
  // This replaces the first line instead of adding to it, because `partly` names both what was
  // saved and what wasn't.
  if (refused.length > 0) summary = partly(namesOf(saved), namesOf(refused));
  if (left.length > 0) summary += `\n${full(namesOf(left))}`;
  if (unreadable > 0) summary += `\n${lost(unreadable)}`;
  // A backup has no switch of the reminders, so this says if it is off; undecided users are asked next.
  const answer = heldRecord(remindersSwitch)?.value;
  // With no answer held, `answer` is undefined and nothing is said. Nor is it where notifications
  // can never reach the user, since turning reminders on wouldn't help there.
  const isSilent = (answer === 0 || answer === 'forbidden') && notifications.reach !== 'never';
  return saved.length > 0 && isSilent ? `${summary}\n${silent}` : summary;
}

function namesOf(titles: readonly Bilingual[]): string {
  const { lang } = app().settings;
  // Two titles A and B become "A, B" in English and "A、B" in Chinese. An empty list gives an empty
  // string, which `partly` relies on.
  return titles.map((title) => title[lang]).join(lang === 'en' ? ', ' : '、');
}

const TEXTS = {
  zh: {
    title: '备份',
    ask: '恢复这份备份？',
    since: (moment: string | null) =>
      `${moment ? `它是 ${moment} 导出的。` : ''}备份以后改过或删掉的内容，会变回当时的样子；新添的都留着。`,
    settings: '\n中英文、字号、每周起始等设置，也会换成备份里的；简体还是繁体不变。',
    yes: '恢复',
    no: '取消',
    done: '导入完成。',
    // `saved` is empty if every part was refused; the sentence about restored parts then vanishes
    // with its line break.
    partly: (saved: string, refused: string) =>
      `${saved && `已恢复：${saved}。\n`}没能保存：${refused}。${MAKE_ROOM.zh}，再恢复一次，已有的不会重复。`,
    full: (left: string) => `存满了，没能恢复的有：${left}。这台设备上原有的都还在。`,
    lost: (count: number) => `有 ${count} 条读不出来，没有恢复。`,
    silent: '这台设备的提醒还没打开，打开后才会按时弹出。',
    empty: '这个文件里没有可以恢复的内容。',
    incomplete: '这份备份不完整，可能没有传完。重新传一次，或换一份备份。',
    foreign: '备份文件格式不正确。请选择岚书导出的备份文件。',
    failed: '没能读出这个文件。再试一次。',
    newer: '这份备份是更新版本的岚书导出的，现在的版本读不了。更新岚书后再恢复。',
  },
  en: {
    title: 'Backup',
    ask: 'Restore this backup?',
    since: (moment: string | null) =>
      `${moment ? `It was made on ${moment}. ` : ''}What you have changed or deleted since the backup will be as it was then. What you have added stays.`,
    settings:
      '\nSettings such as English or Chinese, the text size and the day on which weeks start will be those of the backup. Simplified or Traditional stays as it is here.',
    yes: 'Restore',
    no: 'Cancel',
    done: 'Import complete.',
    partly: (saved: string, refused: string) =>
      `${saved && `Restored: ${saved}.\n`}Not saved: ${refused}. ${MAKE_ROOM.en}, then restore again; nothing will be duplicated.`,
    full: (left: string) =>
      `There was no room for all of it. Left out: ${left}. Everything that was on this device is still here.`,
    // The verb follows the count as well: 1 takes "was", 2 takes "were".
    lost: (count: number) =>
      `${counted(count, 'record')} could not be read and ${count === 1 ? 'was' : 'were'} left out.`,
    silent: 'Reminders are still off on this device. Turn them on, or none will come.',
    empty: 'There is nothing in that file to restore.',
    incomplete:
      'That backup is incomplete; its transfer may have been cut short. Copy it again, or choose another.',
    foreign: 'That backup file could not be read. Choose one that Lanshu has exported.',
    failed: 'The file could not be read. Please try again.',
    newer: 'That backup comes from a newer Lanshu. Update this one, then restore it.',
  },
};
