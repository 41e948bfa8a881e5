import type { FormField, StoreState } from '@yav/core';
import { checkUserImputationMode, getImputationMode } from '../shared/imputationMode';

type FormRule = NonNullable<FormField['hideIf']>;

type TimeField = 'project' | 'projectTask' | 'manufOrder' | 'operationOrder' | 'product';

/** What the company has its employees say of their time. */
export const isShown = ({ appConfig }: Pick<StoreState, 'appConfig'>, field: TimeField): boolean =>
  appConfig.mobileSettings?.fieldsToShowOnTimesheet?.includes(field) === true;

/** Hides a field from those who impute their time on something else. */
const hideFromOthers =
  (mode: 'Project' | 'ManufOrder', field: TimeField): FormRule =>
  ({ storeState }) =>
    !isShown(storeState, field) || checkUserImputationMode(storeState, getImputationMode()?.[mode]);

export const hideProjectField = (field: 'project' | 'projectTask') =>
  hideFromOthers('Project', field);

export const hideOrderField = (field: 'manufOrder' | 'operationOrder') =>
  hideFromOthers('ManufOrder', field);
