/*
 * Checks the provider and its hooks through real contexts: labels fall back to English one at a
 * time, a setter changes its own field alone, and without a provider the config can be read but
 * not set.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { ConfigProvider } from './ConfigProvider';
import { useLabels } from './labels';
import { useConfig } from './useConfig';

const wrapper = ({ children }: { children: ReactNode }) => (
  <ConfigProvider>{children}</ConfigProvider>
);

it('names the controls without a text in the user language, and in English where a text lacks', async () => {
  // Only this key has a text. The translator answers others with the key itself, which
  // createLabels takes for a lacking text, so Base_Filters gives the English Filters.
  const texts: Record<string, string> = { Base_Clear: 'Effacer' };
  const { result } = await renderHook(useLabels, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <ConfigProvider translator={(key) => texts[key] ?? key}>{children}</ConfigProvider>
    ),
  });
  const { getIconLabel, getLabel } = result.current;
  expect([getIconLabel('x-lg'), getLabel('Filters'), getIconLabel('arrow-up')]).toEqual([
    'Effacer',
    'Filters',
    'arrow up',
  ]);
});

describe('useConfig', () => {
  it('changes one field at a time, with setters that stay the same', async () => {
    const { result } = await renderHook(useConfig, { wrapper });
    const before = result.current;
    await act(() => before.setHeaderHeight(0));
    expect(result.current).toEqual({ ...before, headerHeight: 0 });

    // Goes through the setter of the first draw on purpose: it must still act on the current
    // config, where headerHeight is already 0.
    await act(() => before.toggleFilterConfig());
    expect(result.current).toEqual({ ...before, headerHeight: 0, showFilter: false });
    expect(result.current.toggleFilterConfig).toBe(before.toggleFilterConfig);
  });

  it('gives the defaults without a provider, but refuses to set them', async () => {
    const { result } = await renderHook(useConfig);
    expect(result.current.headerHeight).toBe(60);
    expect(() => result.current.setActivityIndicator(true)).toThrow(
      'ConfigProvider should be mounted to set Indicator config',
    );
  });
});
