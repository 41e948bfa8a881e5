import { afterFrame, lazyComponent } from '@yav/ui';
import { Toast } from './Toast';

const nextFrame = () => new Promise<void>(afterFrame);

/** The app's toasts. Nobody is told anything before the first screen stands. */
export const AppToast = lazyComponent(async () => {
  await nextFrame();
  return Toast;
});

/** The toasts above a pop-up. One that is there from the start mounts them last: there they appear. */
export const PopupToast = lazyComponent(async () => {
  await nextFrame();
  await nextFrame();
  return () => <Toast isInPopup />;
});
