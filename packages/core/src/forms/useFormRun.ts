import { createContext, useContext } from 'react';
import { FieldWork } from '../store/FieldWork';
import type { FormAction } from './getActionConfig';

type FormRun = {
  runOnce: (action: FormAction) => Promise<void>;
  isRunning: boolean;
  fieldWork: FieldWork;
};

export const FormRunContext = createContext<FormRun>({
  runOnce: async () => {
    throw new Error('There is no form around this widget');
  },
  isRunning: false,
  fieldWork: new FieldWork(),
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
