import { lazyScreen, type ModuleScreens, type ServerRecord } from '@yav/core';

/** Outside an intervention there is nothing that a new equipment would be linked to. */
type LinkedIntervention = {
  interventionId?: number | false;
  interventionVersion?: number | false;
};

declare module '@yav/core' {
  interface ScreenParams {
    CustomerParkScreen: undefined;
    /** `isCreation` with an id: a copy that the server has stored already. */
    EquipmentFormView: {
      idEquipment?: number;
      isCreation?: boolean;
      /** The customer of what is created on the form. */
      partner?: ServerRecord | null;
    } & LinkedIntervention;
    EquipmentLineListScreen: undefined;
    EquipmentPictureScreen: undefined;
    EquipmentInterventionListScreen: undefined;
  }
}

const options = { shadedHeader: false };

export const CustomerParkScreens: ModuleScreens = {
  CustomerParkScreen: {
    title: 'Intervention_CustomerPark',
    component: lazyScreen(() => import('./customerPark/CustomerParkScreen'), 'CustomerParkScreen'),
    options,
    isUsableOnShortcut: true,
  },
  EquipmentFormView: {
    title: 'Intervention_Equipment',
    component: lazyScreen(() => import('./equipmentForm/EquipmentFormView'), 'EquipmentFormView'),
    actionID: 'intervention_equipment_form',
  },
  EquipmentLineListScreen: {
    title: 'Intervention_EquipmentLine',
    component: lazyScreen(
      () => import('./equipmentDetails/EquipmentLineListScreen'),
      'EquipmentLineListScreen',
    ),
    options,
  },
  EquipmentPictureScreen: {
    title: 'Intervention_Equipment',
    component: lazyScreen(
      () => import('./equipmentPictures/EquipmentPictureScreen'),
      'EquipmentPictureScreen',
    ),
    options,
  },
  EquipmentInterventionListScreen: {
    title: 'Intervention_Equipment',
    component: lazyScreen(
      () => import('./equipmentDetails/EquipmentInterventionListScreen'),
      'EquipmentInterventionListScreen',
    ),
    options,
  },
};
