import type { ModuleScreens } from '@yav/core';

/** Outside an intervention there is nothing that a new equipment would be linked to. */
type LinkedIntervention = {
  interventionId?: number | false;
  interventionVersion?: number | false;
};

declare module '@yav/core' {
  interface ScreenParams {
    CustomerParkScreen: undefined;
    /** `isCreation` with an id: a copy that the server has stored already. */
    EquipmentFormView: { idEquipment?: number; isCreation?: boolean } & LinkedIntervention;
    EquipmentLineListScreen: undefined;
    EquipmentPictureScreen: undefined;
    EquipmentInterventionListScreen: undefined;
  }
}

export const CustomerParkScreens: ModuleScreens = {};
