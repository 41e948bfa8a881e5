import { FormScreen } from '@yav/core';
import type { NewCatalog } from './CatalogRecord';
import { createCatalog } from './catalogSlice';

export const CatalogFormScreen = () => (
  <FormScreen<NewCatalog & { id?: number }>
    formKey="crm_catalog"
    actions={[
      {
        key: 'create-catalog',
        type: 'create',
        write: (catalog) => createCatalog(catalog),
        after: (navigation) => navigation.navigate('CatalogListScreen'),
      },
    ]}
  />
);
