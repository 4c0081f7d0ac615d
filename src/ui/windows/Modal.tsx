import { use } from 'react';
import { type ModalProps, Modal as PlatformModal } from 'react-native';
import { useShown } from '../text/useShown';
import { useOpenWindow } from './openWindows';
import { ReturnFocus, useStillPage } from './returnFocus';
import { CoverContext, UnderCover } from './UnderCover';

/** Without this, an iPhone turns to portrait when a window opens. */
const ORIENTATIONS: ModalProps['supportedOrientations'] = ['portrait', 'landscape'];

interface WindowProps extends ModalProps {
  /** Read aloud as it opens; left out where a dialog in it has a name of its own. */
  title?: string;
}

/** The platform's modal window. It lies over the app, so it carries the app's cover itself. */
export function Modal({ title, visible = true, onRequestClose, children, ...props }: WindowProps) {
  const cover = use(CoverContext);
  const shown = useShown();
  useStillPage(visible);
  const close = () => onRequestClose?.({} as never);
  useOpenWindow(visible, close);
  return (
    <PlatformModal
      aria-label={shown(title)}
      visible={visible}
      onRequestClose={onRequestClose}
      supportedOrientations={ORIENTATIONS}
      statusBarTranslucent
      navigationBarTranslucent
      {...props}
    >
      <UnderCover onAccessibilityEscape={close}>{children}</UnderCover>
      {cover?.drawn}
      <ReturnFocus open={visible} />
    </PlatformModal>
  );
}
