import { createContext, type ReactNode, use } from 'react';
import { type ModalProps, Modal as PlatformModal } from 'react-native';
import { useReturnFocus } from './returnFocus';

/** What hides the app while it is locked or out of sight; null while it may be seen. */
export const CoverContext = createContext<ReactNode>(null);

/** Left unsaid, an iPhone turns to portrait when a window opens. */
const ORIENTATIONS: ModalProps['supportedOrientations'] = ['portrait', 'landscape'];

/** The platform's modal window. It lies over the app, so it carries the app's cover itself. */
export function Modal({ visible = true, children, ...props }: ModalProps) {
  const cover = use(CoverContext);
  const giveFocusBack = useReturnFocus(visible);
  return (
    <PlatformModal
      visible={visible}
      onDismiss={giveFocusBack}
      supportedOrientations={ORIENTATIONS}
      statusBarTranslucent
      navigationBarTranslucent
      {...props}
    >
      {children}
      {cover}
    </PlatformModal>
  );
}
