import { watchSession } from './sessionInterceptors';

const writesUnderWay = new Set<() => boolean>();

/** Notes a write until the returned function tells that its end is known. */
export function noteWrite(): () => void {
  const isSameSession = watchSession();
  writesUnderWay.add(isSameSession);
  return () => writesUnderWay.delete(isSameSession);
}

/** Tells whether the session that ends takes a write of the user with it. */
export function takeCutOffWrites(): boolean {
  const isCutOff = [...writesUnderWay].some((isSameSession) => isSameSession());
  writesUnderWay.clear();
  return isCutOff;
}
