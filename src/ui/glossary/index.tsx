import { type ComponentType, lazy, type ReactNode, Suspense } from 'react';
import { Text } from '../text/Text';

/** The glossary's widgets. Its texts come with them, when a screen first shows one. */
export const GlossaryList = late(({ GlossaryList }) => GlossaryList);
export const HowToRead = late(({ HowToRead }) => HowToRead);
export const TermModal = late(({ TermModal }) => TermModal);
export const Term = late(
  ({ Term }) => Term,
  ({ name, children = name, style }) => <Text style={style}>{children}</Text>,
);
export const TermText = late(
  ({ TermText }) => TermText,
  ({ text, style }) => <Text style={style}>{text}</Text>,
);

type Widgets = typeof import('./widgets');

/** A widget that is loaded when it is first drawn, with what stands in its place until then. */
function late<Props extends object>(
  choose: (widgets: Widgets) => ComponentType<Props>,
  meanwhile: (props: Props) => ReactNode = () => null,
): ComponentType<Props> {
  const Widget: ComponentType<Props> = lazy(async () => ({
    default: choose(await import('./widgets')),
  }));
  return (props) => (
    <Suspense fallback={meanwhile(props)}>
      <Widget {...props} />
    </Suspense>
  );
}
