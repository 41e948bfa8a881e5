import { customField, type FormConfig, type FormField } from '@yav/core';
import { MODEL } from '../models/MODEL';
import { InterventionNoteTypePicker } from './InterventionNoteTypePicker';

/**
 * The notes of a type carry a text, or a file. Of a type that doesn't say which, both are offered.
 */
const ofType = (attachedFile: boolean): Pick<FormField, 'hideIf' | 'requiredIf'> => ({
  hideIf: ({ objectState: { type } }) => !type || type.attachedFile === !attachedFile,
  requiredIf: ({ objectState: { type } }) => type?.attachedFile === attachedFile,
});

export const noteForm: FormConfig = {
  modelName: MODEL.InterventionNote,
  fields: {
    type: {
      titleKey: 'Intervention_Type',
      ...customField(InterventionNoteTypePicker),
      required: true,
    },
    description: {
      titleKey: 'Intervention_Description',
      type: 'string',
      options: { multiline: true, adjustHeightWithLines: true },
      ...ofType(false),
    },
    metaFile: {
      titleKey: 'Intervention_MetaFile',
      type: 'object',
      widget: 'file',
      options: { displayPreview: true },
      ...ofType(true),
    },
  },
};
