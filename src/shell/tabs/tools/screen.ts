/*
 * Declares the tools screen, whose component is imported on demand.
 */
import { screen } from '@/core/screen';

export const tools = screen({
  key: 'tools',
  title: { zh: '工具', en: 'Tools' },
  load: () => import('./ToolsScreen').then((file) => file.ToolsScreen),
});
