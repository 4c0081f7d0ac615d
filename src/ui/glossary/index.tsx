import { type ComponentProps, useEffect, useState } from 'react';
import { Text } from '../text/Text';

/**
 * The glossary's widgets. They are loaded with its texts when a screen first draws one; until then
 * terms are plain text, and lists stay away.
 */
type Widgets = typeof import('./widgets');

export function GlossaryList(props: ComponentProps<Widgets['GlossaryList']>) {
  const widgets = useWidgets();
  return widgets && <widgets.GlossaryList {...props} />;
}

export function HowToRead(props: ComponentProps<Widgets['HowToRead']>) {
  const widgets = useWidgets();
  return widgets && <widgets.HowToRead {...props} />;
}

export function TermModal(props: ComponentProps<Widgets['TermModal']>) {
  const widgets = useWidgets();
  return widgets && <widgets.TermModal {...props} />;
}

export function Term(props: ComponentProps<Widgets['Term']>) {
  const widgets = useWidgets();
  if (widgets) return <widgets.Term {...props} />;
  return <Text style={props.style}>{props.children ?? props.name}</Text>;
}

export function TermText(props: ComponentProps<Widgets['TermText']>) {
  const widgets = useWidgets();
  if (widgets) return <widgets.TermText {...props} />;
  return <Text style={props.style}>{props.text}</Text>;
}

let loaded: Widgets | null = null;

/**
 * Null until they are there. A screen can do without them: where they can't be had, as in a browser
 * without a network, nothing else is lost, and the next picture asks for them again.
 */
function useWidgets(): Widgets | null {
  const [widgets, setWidgets] = useState(loaded);
  useEffect(() => {
    if (widgets) return;
    import('./widgets').then(
      (module) => {
        loaded = module;
        setWidgets(module);
      },
      () => undefined,
    );
  });
  return widgets;
}
