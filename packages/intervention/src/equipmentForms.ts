import type { FormsRegister } from '@yav/core';
import { equipmentForm } from './equipmentForm/equipmentForm';

export const equipmentForms: FormsRegister = { intervention_equipment: () => equipmentForm };
