import { useLeaving } from '../screens/useLeaving';
import type { Navigation } from '../screens/useNavigation';
import { isDone } from '../store/createServerAction';
import type { StoreState } from '../store/StoreState';
import type { RecordData } from './formRecordApi';
import type { FormAction, FormActionContext } from './getActionConfig';

type Leave = (navigation: Navigation, record: RecordData, result: any) => void;

/** An action of a form, with the write that it stands for. The record is checked before. */
export type FormScreenAction<T = any> = FormAction & {
  /** Gives the store action that writes the record. */
  write?: (record: T, storeState: StoreState) => any;
  /** What follows a success; if absent, the screen closes. */
  after?: 'reset' | 'stay' | Leave;
};

const goBack: Leave = (navigation) => navigation.pop();

/** The actions of a form that is a screen of its own: what they write is awaited, then followed. */
export function useScreenActions(actions: FormScreenAction[], isCreation: boolean): FormAction[] {
  const leaveBy = useLeaving();

  const createPress =
    ({ type, write, after = goBack }: FormScreenAction) =>
    async ({ objectState, storeState, dispatch, handleReset }: FormActionContext) => {
      const completed = await dispatch(write!(objectState, storeState));
      if (!isDone(completed)) return completed;
      if (after === 'reset') handleReset();
      else if (after !== 'stay') {
        leaveBy(
          (navigation) => after(navigation, objectState, completed.payload),
          type === 'create' ? handleReset : undefined,
        );
      }
      return completed;
    };

  return actions
    .filter(({ type }) => type !== (isCreation ? 'update' : 'create'))
    .map((action) =>
      action.write
        ? {
            needValidation: action.type !== 'custom',
            needRequiredFields: action.type !== 'custom',
            ...action,
            customAction: createPress(action),
          }
        : action,
    );
}
