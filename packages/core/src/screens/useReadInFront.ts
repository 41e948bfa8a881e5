import { afterFrame } from '@yav/ui';
import { useEffectInFront } from './useEffectInFront';

/** Reads when the screen comes to the front, and when `read`, which keeps its identity, changes. */
export function useReadInFront(read: () => unknown) {
  useEffectInFront(() => {
    afterFrame(read);
  }, [read]);
}
