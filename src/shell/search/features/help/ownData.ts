import { appLockSupported } from '@/platform/authentication';
import { isPhone } from '@/platform/isPhone';
import type { Row } from '../feature';

/** What becomes of what the user has entered: on another phone, after a slip, and in whose hands. */
export const OWN_DATA: readonly Row[] = [
  {
    screen: 'settings',
    at: { part: 'backup' },
    zh: '换手机',
    en: 'Moving to a new phone',
    line: {
      zh: '旧手机上导出全部数据，新手机上从备份恢复',
      en: 'Export all data on the old one, and restore the backup on the new one',
    },
    words: '换新手机、手机换了、新手机、换机、换平板、change phone、another phone、other phone',
    added: `
      数据、转过去、转移、转、搬、弄、东西、记录、安卓、苹果、旧手机、日程、生日、
      data、transfer、move、moving、everything、old`,
    asked: [
      /换.{0,3}手机/,
      /手机.*换/,
      /苹果.*安卓/,
      /安卓.*苹果/,
      /\bnew (?:iphone|android|phone|device)\b/,
      /\b(?:iphone|android|transfer|switch)\b.*\b(?:iphone|android)\b/,
    ],
  },
  {
    screen: 'settings',
    at: { part: 'backup' },
    zh: '手机丢了、坏了',
    en: 'A lost or broken phone',
    line: {
      zh: '数据只在那台手机里；导出过备份，才能在新手机上恢复',
      en: 'Your data was on that phone alone. Only a backup that you exported has it, too',
    },
    words: '手机坏了、手机丢了、手机掉了、手机不见了、手机被偷、手机进水',
    added: '数据、怎么办、找回、恢复、data',
    asked: [
      /\b(?:lost|broke|broken|stolen|stole)\b.*\bphone/,
      /phone\b.*\b(?:lost|broke|broken|stolen)/,
    ],
  },
  {
    screen: 'settings',
    at: { part: 'backup' },
    zh: '卸载、重装',
    en: 'Uninstalling',
    line: {
      zh: '卸载会删掉全部数据：先在这里导出，装好再恢复',
      en: 'It deletes all data. Export it here first, and restore it afterwards',
    },
    asked: /删除?掉?(?:软件|应用|app|岚书)|delete (?:the|this) app/,
    words: '卸载、重装、重新安装、uninstall、reinstall',
    added: '数据、记录、软件、应用、岚书、app、data',
  },
  {
    screen: 'settings',
    at: { part: 'backup' },
    zh: '设备之间不同步',
    en: 'No sync between devices',
    line: {
      zh: '在这台导出全部数据，到另一台上从备份恢复',
      en: 'Export all data here, and restore it on the other one',
    },
    words: `
      同步、多设备、两台手机、另一台手机、另一个手机、云端、云同步、云备份、网盘、
      sync、cloud、icloud、another device、other device、two phones`,
    added: '平板、ipad、手机、电脑、数据、设备、日程、phone、device、data、computer',
    asked: /(?:两|几)个?[台部]?(?:手机|设备|平板).*(?:一样|一起|同时|都能)/,
  },
  {
    screen: 'settings',
    at: { part: 'backup' },
    zh: '删掉的找不回来',
    en: 'What is deleted is gone',
    line: {
      zh: '没有回收站；删之前导出过备份，才能从备份恢复',
      en: 'There is no bin and no undo: only a backup from before still has it',
    },
    words: `
      误删、删错、点错、按错、手滑、手误、撤销、撤回、回收站、垃圾桶、后悔、最近删除、
      undo、trash、recycle bin、accidentally deleted、recently deleted`,
    added: '恢复、找回、日程、生日、待办、记事、event、note、birthday、restore',
    asked: [
      /不小心.*(?:删|清)/,
      /(?:删|清空).*(?:恢复|找回|回来|撤|救)/,
      /(?:恢复|找回).*删/,
      /(?:restore|recover|get back|bring back|undelete).*delet/,
      /delet.*(?:restore|recover|get.* back|by mistake|accident)/,
    ],
  },
  {
    screen: 'privacy',
    zh: '清空数据',
    en: 'Delete everything',
    line: isPhone
      ? {
          zh: '把岚书从手机上删除，里面的数据就全没了',
          en: 'Delete the app, and all data in it is gone',
        }
      : {
          zh: '在浏览器里清除这个网站的数据，就全没了',
          en: 'Clear this site’s data in the browser, and all is gone',
        },
    words: `
      清空、清除、删除数据、删除所有数据、删除全部数据、恢复出厂、重置、
      delete data、erase、wipe、reset、start over`,
    added: '数据、所有、全部、data、all、everything',
    asked: /(?:全部?|所有|都).{0,3}(?:删|清).*(?:重来|重新|$)/,
  },
  {
    screen: 'privacy',
    zh: '数据存在哪里',
    en: 'Where your data is',
    line: {
      zh: '都在这台设备上，岚书什么也不上传',
      en: 'On this device. Lanshu uploads nothing',
    },
    words: `
      上传、泄露、谁能看到、安全、偷看数据、服务器、
      safe、secure、who can see、sell my data、track me、upload、server、my data stored`,
    added: '数据、信息、生日、隐私、data、information',
    asked: /(?:数据|信息|内容|记录|东西).*(?:存.{0,3}哪|传出去)|[你他]们.*看[到见]|where.*data/,
  },
  {
    ...(appLockSupported()
      ? {
          screen: 'settings',
          at: { part: 'lock' },
          zh: '隐私锁',
          en: 'App lock',
          line: {
            zh: '在设置里打开；用的是手机自己的面容、指纹或密码',
            en: 'Turn it on in the settings. It asks for the phone’s own Face ID, fingerprint or passcode',
          },
        }
      : {
          screen: 'privacy',
          zh: '手机上才有隐私锁',
          en: 'An app lock, on phones',
          line: {
            zh: '装在手机上，可以用面容、指纹或密码锁住；浏览器里没有',
            en: 'Installed on a phone, Lanshu can be locked with a face, a fingerprint or a passcode',
          },
        }),
    words: `
      隐私锁、面容、人脸、面部识别、刷脸、用脸、解锁、指纹、密码、密码锁、锁屏密码、加密、加锁、上锁、偷看、乱翻、
      face id、password、passcode、fingerprint、unlock、lock、pin code`,
    added: '手机、app、日记、记事、忘记、diary、notes、forgot',
    unless: /ics|文件/,
    asked: [
      /(?:[别外给让被]人|人家|[不别让怕防].{0,3}(?:家里?人|老[公婆]|孩子|同事|孙子)).*(?:看|翻|打开|发现)/,
      /锁(?:起来|上|住)/,
      /\b(?:hide|keep) .*\b(?:from|private|secret)$/,
      /\b(?:hide from|add a pin)\b/,
      /\b(?:anyone|anybody|others|someone|people|no one|nobody)\b.*\b(?:see|read|open|look)/,
    ],
  },
  {
    screen: 'privacy',
    zh: '备份没有加密',
    en: 'Backups are not encrypted',
    line: {
      zh: '里面有你存下的一切，要放在信得过的地方',
      en: 'They hold all that you have saved: keep them where you trust',
    },
    asked:
      /备份.*(?:加密|安全)|(?:加密|安全).*备份|backup.*(?:encrypt|safe|secure)|encrypt.*backup/,
  },
  {
    screen: 'settings',
    at: { part: 'backup' },
    zh: '备份恢复不了',
    en: 'A backup won’t restore',
    line: {
      zh: '要选岚书导出的那个 .json 文件；不完整的读不出来',
      en: 'Pick the .json file that Lanshu exported; an incomplete one can’t be read',
    },
    asked: /(?:恢复|导入).*(?:失败|不了|不成功|出错)|(?:restore|import).*(?:fail|not work|error)/,
  },
];
