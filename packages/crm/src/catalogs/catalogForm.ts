import { customField, type FormConfig } from '@yav/core';
import { MODEL } from '../models/MODEL';
import { CatalogTypePicker } from './CatalogTypePicker';

export const catalogForm: FormConfig = {
  modelName: MODEL.Catalog,
  fields: {
    name: { titleKey: 'Crm_Name', type: 'string', required: true },
    catalogType: {
      titleKey: 'Crm_Catalog_Type',
      ...customField(CatalogTypePicker),
      required: true,
    },
    description: {
      titleKey: 'Crm_Description',
      type: 'string',
      options: { multiline: true, adjustHeightWithLines: true },
    },
    image: {
      titleKey: 'Crm_Image',
      type: 'string',
      widget: 'file',
      options: { documentTypesAllowed: 'images', returnBase64String: true, displayPreview: true },
    },
    pdfFile: {
      titleKey: 'Crm_PdfFile',
      type: 'object',
      widget: 'file',
      options: { documentTypesAllowed: 'pdf' },
      required: true,
    },
  },
};
