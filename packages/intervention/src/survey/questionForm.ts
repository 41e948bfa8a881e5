/*
 * Describes the form of a survey question, with one answer field per answer type. The fields all
 * come from answer(), which ties each to its type, so that of the whole set just the one matching
 * the question's answerTypeSelect is shown.
 */
import { customField, type FormConfig, type FormField, getTypes, type ValueName } from '@yav/core';
import { MODEL } from '../models/MODEL';
import { QuestionAdvancedMonitoring } from './QuestionAdvancedMonitoring';
import { QuestionCheckbox } from './QuestionCheckbox';
import { QuestionList } from './QuestionList';
import { QuestionMeasure } from './QuestionMeasure';

/** A field for the answers of one type. The question stands above it: its title only names errors. */
const answer = (
  answerType: ValueName<'InterventionQuestion', 'answerTypeSelect'>,
  { options, ...field }: Pick<FormField, 'type' | 'widget' | 'customComponent' | 'options'>,
): FormField => {
  // The types are looked up at each call rather than when the module loads, so the form can be
  // declared before they are known.
  const isAsked: FormField['hideIf'] = ({ objectState }) =>
    objectState.answerTypeSelect === getTypes().InterventionQuestion.answerTypeSelect[answerType];
  // Options are merged after the spread, which would otherwise drop the title entry: for Date they
  // become title undefined plus popup true.
  return {
    titleKey: 'Base_Value',
    ...field,
    options: { title: undefined, ...options },
    hideIf: (context) => !isAsked(context),
    // A hidden field must not be required, or a Text question would demand a date as well. A null
    // isRequired counts as optional.
    requiredIf: (context) => isAsked(context) && context.objectState.isRequired === true,
  };
};

const growing = { multiline: true, adjustHeightWithLines: true };

/**
 * An indication is only read, so its entry overrides answer(): it is readonly, and its requiredIf
 * is cleared.
 */
export const questionForm: FormConfig = {
  modelName: MODEL.InterventionQuestion,
  fields: {
    advancedMonitoringAnswer: answer(
      'AdvancedMonitoring',
      customField(QuestionAdvancedMonitoring, 'string'),
    ),
    checkboxAnswer: answer('CheckBox', customField(QuestionCheckbox, 'boolean')),
    dateAnswer: answer('Date', { type: 'date', widget: 'date', options: { popup: true } }),
    indicationText: {
      ...answer('Indication', { type: 'string', options: growing }),
      readonly: true,
      requiredIf: undefined,
    },
    measureAnswer: answer('Measure', customField(QuestionMeasure, 'number')),
    pictureAnswer: answer('Picture', {
      type: 'object',
      widget: 'file',
      options: { documentTypesAllowed: 'images', displayPreview: true },
    }),
    signatureAnswer: answer('Signature', { type: 'object', widget: 'signature' }),
    textAnswer: answer('Text', { type: 'string', options: growing }),
    listAnswer: answer('ValueList', customField(QuestionList)),
  },
};
