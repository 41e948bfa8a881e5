import { type LazilyLoaded, lazyComponent, Screen } from '@yav/ui';
import type { ComponentType } from 'react';
import { FailedReadScreen } from './FailedReadScreen';
import { useRetryOnReturn } from './useRetryOnReturn';

function UnloadedScreen({ onRetry }: { onRetry: () => void }) {
  useRetryOnReturn(true, onRetry);
  return <FailedReadScreen text="Base_ScreenNotLoaded" onRetry={onRetry} />;
}

/**
 * A screen whose code is loaded when it is first opened:
 * `lazyScreen(() => import('../navigation/XScreen'), 'XScreen')`.
 */
export const lazyScreen = <Name extends string, Props extends object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
): LazilyLoaded<Props> =>
  lazyComponent(async () => (await load())[name], <Screen loading />, UnloadedScreen);
