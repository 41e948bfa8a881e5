import { useEffect } from 'react';
import { readDefinitions } from './fieldDefinitions';

/** For a screen that reads other records before it can show custom fields: asks for these beside them. */
export function usePreparedCustomFields(model: string, fieldType: string) {
  useEffect(() => {
    void readDefinitions({ model, fieldType });
  }, [model, fieldType]);
}
