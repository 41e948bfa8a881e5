/*
 * Gives the bands and their register function from the nearest provider.
 */
import { useContext } from 'react';
import { HeaderBandContext } from './HeaderBandProvider';

export const useHeaderBand = () => useContext(HeaderBandContext);
