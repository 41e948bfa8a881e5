import { writeRecord } from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { NewCatalog } from './CatalogRecord';

export const createCatalog = ({ name, catalogType, pdfFile, image, description }: NewCatalog) =>
  writeRecord({
    model: MODEL.Catalog,
    data: { name, catalogType, pdfFile, image, description },
    description: 'create catalog',
  });
