import { createContext, type ReactNode, use } from 'react';
import { type ModalProps, Modal as PlatformModal } from 'react-native';

/** What hides the app while it is locked or out of sight; null while it may be seen. */
export const CoverContext = createContext<ReactNode>(null);

/** The platform's modal window. It lies over the app, so it carries the app's cover itself. */
export function Modal({ children, ...props }: ModalProps) {
  const cover = use(CoverContext);
  return (
    <PlatformModal statusBarTranslucent navigationBarTranslucent {...props}>
      {children}
      {cover}
    </PlatformModal>
  );
}
