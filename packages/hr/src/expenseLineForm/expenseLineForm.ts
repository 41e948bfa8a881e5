import { customField, type FormConfig, type FormField } from '@yav/core';
import { DraftExpensePicker } from '../expenses/DraftExpensePicker';
import { ProjectSearchBar } from '../imputation/ProjectSearchBar';
import { ProjectTaskSearchBar } from '../imputation/ProjectTaskSearchBar';
import { ExpenseLineType } from '../models/ExpenseLineType';
import { MODEL } from '../models/MODEL';
import { BillableSwitchCard } from './BillableSwitchCard';
import { CityFormInput } from './CityFormInput';
import { CurrencySearchBar } from './CurrencySearchBar';
import { DistanceIncrement } from './DistanceIncrement';
import { needUpdateDistance } from './distanceSlice';
import { ExpenseTypeSearchBar } from './ExpenseTypeSearchBar';
import { KilometricAllowParamSearchBar } from './KilometricAllowParamSearchBar';
import { KilometricTypeSelectPicker } from './KilometricTypeSelectPicker';
import { ToggleSwitchMode } from './ToggleSwitchMode';

type FormRule = NonNullable<FormField['hideIf']>;
type Follows = NonNullable<FormField['dependsOn']>[string];

const isKilometric: FormRule = ({ objectState }) =>
  objectState.manageMode === ExpenseLineType.modes.kilometric;
const isGeneral: FormRule = (context) => !isKilometric(context);

/** True unless the company uses it. */
const lacks =
  (setting: string): FormRule =>
  ({ storeState: { appConfig } }) =>
    appConfig.mobileSettings?.[setting] !== true;
const isNotInvoiced = lacks('isExpenseProjectInvoicingEnabled');

const amount = { type: 'number', widget: 'increment', options: { minValue: 0, scale: 2 } } as const;

const onWay = { hideIf: isGeneral, requiredIf: isKilometric };

/** The distance stays until that of the new way is known. */
const keepDistance: Follows = ({ objectState, dispatch }) => {
  dispatch(needUpdateDistance(true));
  return objectState.distance;
};

export const expenseLineForm: FormConfig = {
  modelName: MODEL.ExpenseLine,
  fields: {
    companyName: {
      titleKey: 'User_ActiveCompany',
      type: 'string',
      readonly: true,
      hideIf: ({ storeState: { appConfig, company } }) =>
        appConfig.base?.enableMultiCompany !== true || company.companyList.length === 1,
    },
    expense: {
      titleKey: 'Hr_Expense',
      ...customField(DraftExpensePicker),
      hideIf: ({ objectState }) => objectState.isFromExpense !== true,
    },
    manageMode: {
      ...customField(ToggleSwitchMode, 'string'),
      hideIf: (context) =>
        context.objectState.hideToggle === true || lacks('isKilometricExpenseLineAllowed')(context),
    },
    justificationMetaFile: {
      titleKey: 'Hr_Justification',
      type: 'object',
      widget: 'file',
      options: { displayPreview: true },
      hideIf: isKilometric,
    },
    expenseDate: { titleKey: 'Hr_ExpenseDate', type: 'date', required: true },
    project: {
      titleKey: 'Hr_Project',
      ...customField(ProjectSearchBar),
      options: { isBusinessProject: true },
      hideIf: isNotInvoiced,
      dependsOn: { projectTask: ({ newValue: task }) => task?.project ?? null },
    },
    projectTask: {
      titleKey: 'Hr_ProjectTask',
      ...customField(ProjectTaskSearchBar),
      options: { isMemberRequired: true },
      hideIf: isNotInvoiced,
      dependsOn: { project: () => null },
    },
    toInvoice: {
      titleKey: 'Hr_ToInvoice',
      ...customField(BillableSwitchCard, 'boolean'),
      hideIf: isNotInvoiced,
    },
    expenseProduct: {
      titleKey: 'Hr_ExpenseType',
      ...customField(ExpenseTypeSearchBar),
      hideIf: isKilometric,
      requiredIf: isGeneral,
    },
    kilometricAllowParam: {
      titleKey: 'Hr_KilometricAllowParam',
      ...customField(KilometricAllowParamSearchBar),
      ...onWay,
      // Other vehicles may count on that day.
      dependsOn: { expenseDate: () => null },
    },
    kilometricTypeSelect: {
      titleKey: 'Hr_KilometricTypeSelect',
      ...customField(KilometricTypeSelectPicker, 'number'),
      ...onWay,
    },
    fromCity: { titleKey: 'Hr_FromCity', ...customField(CityFormInput, 'string'), ...onWay },
    toCity: { titleKey: 'Hr_ToCity', ...customField(CityFormInput, 'string'), ...onWay },
    distance: {
      titleKey: 'Hr_Distance',
      ...customField(DistanceIncrement, 'number'),
      hideIf: isGeneral,
      dependsOn: { fromCity: keepDistance, toCity: keepDistance },
    },
    currency: {
      titleKey: 'Hr_Currency',
      ...customField(CurrencySearchBar),
      hideIf: (context) => isKilometric(context) || lacks('isMultiCurrencyEnabled')(context),
    },
    totalAmount: {
      titleKey: 'Hr_TotalATI',
      ...amount,
      hideIf: isKilometric,
    },
    totalTax: {
      titleKey: 'Hr_TotalTax',
      ...amount,
      hideIf: isKilometric,
      readonlyIf: ({ objectState }) => objectState.expenseProduct?.blockExpenseTax === true,
      dependsOn: {
        expenseProduct: ({ newValue: type, objectState }) =>
          type?.blockExpenseTax ? 0 : objectState.totalTax,
      },
    },
    comments: {
      titleKey: 'Hr_Comments',
      type: 'string',
      options: { multiline: true, adjustHeightWithLines: true },
    },
  },
};
