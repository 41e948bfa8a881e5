import type { ThunkAction, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import { useDispatch as useStoreDispatch } from 'react-redux';
import type { StoreState } from './StoreState';

export type Dispatch = ThunkDispatch<StoreState, undefined, UnknownAction>;

/** Whatever may be dispatched. */
export type StoreAction =
  UnknownAction | ThunkAction<unknown, StoreState, undefined, UnknownAction>;

/** Dispatching an asynchronous action gives the promise of its completion. */
export const useDispatch: () => Dispatch = useStoreDispatch;
