/**
 * Every screen of the app, one line each: this alone makes it part of the app. Tools stand on their
 * page in this order.
 */
import '@/shell/tabs/home/screen';
import '@/shell/tabs/calendar/screen';
import '@/daily/events/screens/list/screen';
import '@/shell/tabs/tools/screen';
import '@/shell/tabs/me/screen';

import '@/daily/calendar/screens/solartime/tool';
import '@/daily/calendar/screens/jieqi/tool';
import '@/daily/birthdays/screens/list/tool';
import '@/daily/calendar/screens/holidays/tool';
import '@/daily/calendar/screens/faith/tool';
import '@/daily/notes/screens/tool';
import '@/daily/sharing/exports/screens/tool';
import '@/lore/kinship/screens/tool';
import '@/daily/calendar/screens/datecalc/tool';
import '@/daily/calendar/screens/reference/tool';

import '@/daily/calendar/screens/zodiac/tool';
import '@/lore/luckydays/screens/tool';
import '@/daily/calendar/screens/compass/tool';
import '@/lore/pairing/screens/zodiac/tool';
import '@/lore/pillars/screens/destiny/tool';
import '@/lore/ziwei/screens/tool';
import '@/lore/pillars/screens/reverse/tool';
import '@/lore/pairing/screens/hehun/tool';
import '@/lore/astrology/screens/natal/tool';
import '@/lore/names/screens/tool';

import '@/lore/divination/qimen/screens/tool';
import '@/lore/lots/screens/tool';
import '@/lore/books/screens/tool';
import '@/lore/divination/screens/casts/tool';
import '@/lore/astrology/screens/tarot/tool';

import '@/shell/search/screen';
import '@/daily/calendar/screens/festival/screen';
import '@/lore/divination/screens/hexagram/screen';
import '@/daily/sharing/dayCard/screens/screen';
import '@/daily/birthdays/screens/detail/screen';
import '@/daily/birthdays/screens/form/screen';
import '@/daily/birthdays/screens/contacts/screen';
import '@/daily/events/screens/form/screen';
import '@/lore/history/screens/screen';
import '@/daily/widgets/screens/screen';
import '@/daily/countdown/screens/screen';
import '@/shell/settings/screen';
import '@/shell/privacy/screen';
