import { type ToastRequest, toasts } from './toasts';

export const showToastMessage = (request: ToastRequest) => toasts.show(request);

/** What it tells is no longer so. */
export const withdrawToast = (subject: string) => toasts.withdraw(subject);

/** For a logout: the next user is told nothing of what the last one has done. */
export const dropWaitingToasts = () => toasts.dropWaiting();
