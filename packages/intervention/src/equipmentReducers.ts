import type { StatesOf } from '@yav/core';
import { equipmentReducer } from './equipment/equipmentSlice';
import { equipmentLineReducer } from './equipmentDetails/equipmentLineSlice';
import { clientAndProspectReducer } from './equipmentForm/clientAndProspectSlice';
import { contractReducer } from './equipmentForm/contractSlice';
import { equipmentFamilyReducer } from './equipmentForm/equipmentFamilySlice';
import { equipmentPictureReducer } from './equipmentPictures/equipmentPictureSlice';

/** Equipment with its lines and pictures, and what its form chooses from. */
export const equipmentReducers = {
  intervention_clientAndProspect: clientAndProspectReducer,
  intervention_contract: contractReducer,
  intervention_equipment: equipmentReducer,
  intervention_equipmentFamily: equipmentFamilyReducer,
  intervention_equipmentLine: equipmentLineReducer,
  intervention_equipmentPicture: equipmentPictureReducer,
};

declare module '@yav/core' {
  interface StoreState extends StatesOf<typeof equipmentReducers> {}
}
