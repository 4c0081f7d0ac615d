import type { ComponentProps } from 'react';
import { lateModule } from '@/base/lateModule';
import { useModule } from '@/ui/useModule';
import { Text } from '../text/Text';

/**
 * The glossary's widgets. They are loaded with its texts when a screen first draws one; until then
 * terms are plain text, and lists stay away.
 */
type Widgets = typeof import('./widgets');
const WIDGETS = lateModule<Widgets>(() => import('./widgets'));

export function GlossaryList(props: ComponentProps<Widgets['GlossaryList']>) {
  const widgets = useModule(WIDGETS);
  return widgets && <widgets.GlossaryList {...props} />;
}

export function HowToRead(props: ComponentProps<Widgets['HowToRead']>) {
  const widgets = useModule(WIDGETS);
  return widgets && <widgets.HowToRead {...props} />;
}

export function TermModal() {
  const widgets = useModule(WIDGETS);
  return widgets && <widgets.TermModal />;
}

export function Term(props: ComponentProps<Widgets['Term']>) {
  const widgets = useModule(WIDGETS);
  if (widgets) return <widgets.Term {...props} />;
  return <Text style={props.style}>{props.children ?? props.name}</Text>;
}

export function TermText(props: ComponentProps<Widgets['TermText']>) {
  const widgets = useModule(WIDGETS);
  if (widgets) return <widgets.TermText {...props} />;
  return <Text style={props.style}>{props.text}</Text>;
}
