/*
 * Describes the fields of the equipment form and the rules that show, hide or require them. One
 * form serves both equipment and places: the chosen type decides which fields apply. The pickers
 * for parent place and contract are wrapped so that they follow the partner of the record being
 * edited.
 */
import { customField, type FormConfig, type FormField, type FormRule, getTypes } from '@yav/core';
import { MODEL } from '../models/MODEL';
import { ClientProspectSearchBar } from './ClientProspectSearchBar';
import { ContractSearchBar } from './ContractSearchBar';
import { CustomerComponentWrapper } from './CustomerComponentWrapper';
import { EquipmentFamilySearchBar } from './EquipmentFamilySearchBar';
import { PlaceEquipmentSearchBar } from './PlaceEquipmentSearchBar';
import { TypePicker } from './TypePicker';

/**
 * Builds a rule that reads the types when it runs, not when the module loads. The null check
 * matters because an unset type and an unloaded type value are both undefined and would otherwise
 * match. So a record without a type counts as neither equipment nor place.
 */
const isOfType =
  (key: 'Equipment' | 'Place'): FormRule =>
  ({ objectState: { typeSelect } }) =>
    typeSelect != null && typeSelect === getTypes().Equipment?.typeSelect?.[key];

/**
 * Hides a field for places only. While no type is chosen, the field stays visible.
 */
const ofEquipment = { hideIf: isOfType('Place') };
/**
 * Shared by the two date fields, so that type and widget stay the same for both.
 */
const date: Pick<FormField, 'type' | 'widget'> = { type: 'date', widget: 'date' };

/**
 * In the picker fields, customField is spread first and the options follow, so the options written
 * here win over any that it brings. The family is required only for equipment and hidden for a
 * place, which can therefore be saved without one.
 */
export const equipmentForm: FormConfig = {
  modelName: MODEL.Equipment,
  fields: {
    partner: {
      titleKey: 'Intervention_Customer',
      ...customField(ClientProspectSearchBar),
      // Equipment stays with its customer.
      options: { showTitle: true, readonly: true },
      required: true,
    },
    parentEquipment: {
      titleKey: 'Intervention_ParentPlace',
      ...customField(CustomerComponentWrapper(PlaceEquipmentSearchBar)),
      options: { showTitle: true },
    },
    code: { titleKey: 'Intervention_Code', type: 'string' },
    name: { titleKey: 'Intervention_Designation', type: 'string', required: true },
    typeSelect: {
      titleKey: 'Intervention_Type',
      ...customField(TypePicker, 'string'),
      required: true,
    },
    inService: {
      titleKey: 'Intervention_EquipmentStatus_InService',
      type: 'boolean',
      widget: 'checkbox',
      ...ofEquipment,
    },
    commissioningDate: { titleKey: 'Intervention_CommissioningDate', ...date, ...ofEquipment },
    customerWarrantyOnPartEndDate: {
      titleKey: 'Intervention_CustomerWarrantyOnPartEndDate',
      ...date,
      ...ofEquipment,
    },
    equipmentFamily: {
      titleKey: 'Intervention_EquipmentFamily',
      ...customField(EquipmentFamilySearchBar),
      requiredIf: isOfType('Equipment'),
      ...ofEquipment,
    },
    scheduleOfOperation: {
      titleKey: 'Intervention_ScheduleOfOperation',
      type: 'string',
      ...ofEquipment,
    },
    specificAccessSchedule: {
      titleKey: 'Intervention_SpecificAccessSchedule',
      type: 'string',
      ...ofEquipment,
    },
    contract: {
      titleKey: 'Intervention_Contract',
      ...customField(CustomerComponentWrapper(ContractSearchBar)),
      ...ofEquipment,
    },
    comments: {
      titleKey: 'Intervention_Comments',
      type: 'string',
      options: { multiline: true, adjustHeightWithLines: true },
    },
  },
};
