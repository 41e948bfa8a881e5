import type { FormsRegister } from '@yav/core';
import { noteForm } from './notes/noteForm';
import { questionForm } from './survey/questionForm';

/** The forms of notes and survey answers. */
export const interventionForms: FormsRegister = {
  intervention_interventionNote: () => noteForm,
  intervention_interventionQuestion: () => questionForm,
};
