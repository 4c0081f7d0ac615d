/*
 * Passes on the sun sign's section, imported only on demand.
 */
import { birthSection } from '@/birthdays/screens/detail/birthSections';

birthSection(() => import('./SunSign').then((file) => file.SunSign));
