/*
 * Maps store keys to the reducers of interventions, notes and questions, and derives the types of
 * those parts of the store from the same object.
 */
import type { StatesOf } from '@yav/core';
import { interventionReducer } from './interventions/interventionSlice';
import { interventionNoteReducer } from './notes/interventionNoteSlice';
import { questionReducer } from './survey/questionSlice';

/** Interventions with their surveys and notes. */
export const interventionReducers = {
  intervention_intervention: interventionReducer,
  intervention_interventionNote: interventionNoteReducer,
  intervention_question: questionReducer,
};

/**
 * Merges these states into the core's StoreState, which lets useSelector read them with their
 * types.
 */
declare module '@yav/core' {
  interface StoreState extends StatesOf<typeof interventionReducers> {}
}
