import { useEffect, useId } from 'react';
import { Modal, type ModalProps } from 'react-native';

import { ToastLayer } from '../feedback/ToastLayer';
import { enterWindow } from '../feedback/toasts';

/** A full-screen window above everything that is open. It shows the toast while it is the uppermost one. */
export function ModalWindow({ children, ...props }: ModalProps) {
  return (
    <Modal statusBarTranslucent navigationBarTranslucent {...props}>
      <WindowToast />
      {children}
    </Modal>
  );
}

/** Rendered before the content, so that a window inside the content counts as the upper one. */
function WindowToast() {
  const window = useId();
  useEffect(() => enterWindow(window), [window]);
  return <ToastLayer window={window} />;
}
