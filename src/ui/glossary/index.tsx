import type { ComponentProps } from 'react';
import { lateModule } from '@/base/lateModule';
import { useQuietModule } from '@/ui/timing/useModule';
import { Text } from '../text/Text';

/**
 * The glossary's components. They are loaded with its texts when a screen first draws one; until then
 * terms are plain text, and lists stay away. Where they can't be had, nobody needs to be told.
 */
type Components = typeof import('./components');
const COMPONENTS = lateModule<Components>(() => import('./components'));

/** Fetches them ahead: a screen that they come to late moves under the user's eyes. */
export const loadGlossary = COMPONENTS.load;

const useComponents = () => useQuietModule(COMPONENTS);

export function GlossaryList(props: ComponentProps<Components['GlossaryList']>) {
  const components = useComponents();
  return components && <components.GlossaryList {...props} />;
}

export function HowToRead(props: ComponentProps<Components['HowToRead']>) {
  const components = useComponents();
  return components && <components.HowToRead {...props} />;
}

export function TermModal() {
  const components = useComponents();
  return components && <components.TermModal />;
}

export function Term(props: ComponentProps<Components['Term']>) {
  const components = useComponents();
  if (components) return <components.Term {...props} />;
  return <Text style={props.style}>{props.children ?? props.name}</Text>;
}

export function TermText(props: ComponentProps<Components['TermText']>) {
  const components = useComponents();
  if (components) return <components.TermText {...props} />;
  return <Text style={props.style}>{props.text}</Text>;
}
