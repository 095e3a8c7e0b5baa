import { useEffect, useId } from 'react';
import { Modal, type ModalProps } from 'react-native';

import { ToastLayer } from '../feedback/ToastLayer';
import { enterWindow } from '../feedback/toasts';

/** Lies above everything that is open, from edge to edge, and shows the toast while nothing lies above it. */
export function ModalWindow({ children, ...props }: ModalProps) {
  return (
    <Modal statusBarTranslucent navigationBarTranslucent {...props}>
      <WindowToast />
      {children}
    </Modal>
  );
}

/** Comes before the content, so that a window in there enters after this one. */
function WindowToast() {
  const window = useId();
  useEffect(() => enterWindow(window), [window]);
  return <ToastLayer window={window} />;
}
