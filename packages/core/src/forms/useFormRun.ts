import { createContext, useContext } from 'react';
import { FieldWork } from '../store/FieldWork';
import type { RecordData } from './formRecordApi';
import type { FormAction } from './getActionConfig';

type FormRun = {
  runOnce: (action: FormAction) => Promise<void>;
  isRunning: boolean;
  fieldWork: FieldWork;
  saveAlong: <Completed>(write: (record: RecordData) => Promise<Completed>) => Promise<Completed>;
  noteProposal: (key: string) => void;
};

const tellFormMissing = async () => {
  throw new Error('There is no form around this widget');
};

export const FormRunContext = createContext<FormRun>({
  runOnce: tellFormMissing,
  isRunning: false,
  fieldWork: new FieldWork(),
  saveAlong: tellFormMissing,
  noteProposal: () => {},
});

type WidgetAction = Pick<FormAction, 'customAction' | 'needRequiredFields' | 'savesRecord'>;

/**
 * For a widget that writes by itself: its press goes the way of the form's own actions. The number
 * being typed is taken first, the record is checked and what is wrong with it listed, and no other
 * action of the form runs meanwhile.
 */
export function useFormRun(action: WidgetAction) {
  const { runOnce, isRunning } = useContext(FormRunContext);
  return {
    run: () => runOnce({ key: 'widget', type: 'custom', needValidation: true, ...action }),
    isRunning,
  };
}

/**
 * For a widget whose press must not wait for the form's checks, as that of a clock, and whose write takes
 * the record along as it stands: after its success nothing of that counts as unsaved. Completes with what
 * the write gives.
 */
export const useSaveAlong = () => useContext(FormRunContext).saveAlong;

/**
 * For a widget that chooses by itself: called with the key of its field after that, it says that the user
 * hasn't. A new record that he hasn't touched stays one.
 */
export const useProposalNote = () => useContext(FormRunContext).noteProposal;
