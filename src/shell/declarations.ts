/**
 * Every screen of the app, one line each: this alone makes it part of the app. Tools stand on their
 * page in this order.
 */
import '@/tabs/home/screen';
import '@/tabs/calendar/screen';
import '@/events/screens/list/screen';
import '@/tabs/tools/screen';
import '@/tabs/me/screen';

import '@/calendar/screens/solartime/tool';
import '@/calendar/screens/jieqi/tool';
import '@/birthdays/screens/list/tool';
import '@/calendar/screens/holidays/tool';
import '@/calendar/screens/faith/tool';
import '@/notes/screens/tool';
import '@/sharing/exports/screens/tool';
import '@/kinship/screens/tool';
import '@/calendar/screens/datecalc/tool';
import '@/calendar/screens/reference/tool';

import '@/calendar/screens/zodiac/tool';
import '@/calendar/screens/zeji/tool';
import '@/calendar/screens/compass/tool';
import '@/pairing/screens/pairing/tool';
import '@/pillars/screens/destiny/tool';
import '@/ziwei/screens/screen';
import '@/pillars/screens/reverse/tool';
import '@/pairing/screens/hehun/tool';
import '@/astrology/screens/natal/tool';
import '@/names/screens/tool';

import '@/divination/qimen/screens/tool';
import '@/lots/screens/classics/tool';
import '@/books/screens/tool';
import '@/divination/screens/divination/tool';
import '@/astrology/screens/tarot/tool';

import '@/search/screens/screen';
import '@/calendar/screens/festival/screen';
import '@/sharing/dayCard/screens/screen';
import '@/birthdays/screens/detail/screen';
import '@/birthdays/screens/form/screen';
import '@/birthdays/screens/contacts/screen';
import '@/events/screens/form/screen';
import '@/history/screens/list/screen';
import '@/widgets/screens/guide/screen';
import '@/countdown/screens/countdown/screen';
import '@/settings/screens/settings/screen';
import '@/settings/screens/privacy/screen';
