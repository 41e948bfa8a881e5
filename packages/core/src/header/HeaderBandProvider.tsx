/*
 * Holds the app's bands in a reducer and shares them with a function that registers or updates one
 * by its key. An unchanged registration returns the same array, so the memoised context value
 * keeps its identity and its readers aren't redrawn.
 */
import { createContext, type ReactNode, useCallback, useMemo, useReducer } from 'react';
import { type HeaderBandEntry, HeaderBandHelper } from './HeaderBandHelper';

type HeaderBands = {
  allBands: HeaderBandEntry[];
  registerHeaderBand: (band: HeaderBandEntry) => void;
};

export const HeaderBandContext = createContext<HeaderBands>({
  allBands: [],
  // Without a provider, reading gives an empty list, but registering fails loudly instead of
  // losing the band.
  registerHeaderBand: () => {
    throw new Error('HeaderBandProvider should be mounted to register header band');
  },
});

type RegisterBand = { type: 'registerHeaderBand'; payload: HeaderBandEntry };

const bandsReducer = (bands: HeaderBandEntry[], { payload }: RegisterBand) =>
  HeaderBandHelper.registerHeaderBand(bands, payload);

export function HeaderBandProvider({ children }: { children?: ReactNode }) {
  const [allBands, dispatch] = useReducer(bandsReducer, []);

  const registerHeaderBand = useCallback(
    (payload: HeaderBandEntry) => dispatch({ type: 'registerHeaderBand', payload }),
    [],
  );
  const state = useMemo(() => ({ allBands, registerHeaderBand }), [allBands, registerHeaderBand]);

  return <HeaderBandContext.Provider value={state}>{children}</HeaderBandContext.Provider>;
}
