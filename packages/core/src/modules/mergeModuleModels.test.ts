/*
 * Checks how the declarations of several modules come together, first through the registries and
 * then on addModuleTypeObjects alone. The registries live as long as the test file, so the second
 * test starts with what the first one left. Each call passes a new array, because
 * mergeModuleModels returns at once for the array that it merged last.
 */
import { formConfigsProvider } from '../forms/formConfigsProvider';
import { getTypes } from '../selections/getTypes';
import { objectFieldsProvider } from '../server/ObjectFieldsProvider';
import { schemaContructor as schema } from '../server/schemaContructor';
import { uncheckedText } from '../translations/TextTable';
import { addModuleTypeObjects } from './addModuleTypeObjects';
import { mergeModuleModels } from './mergeModuleModels';

const field = (name: string) => ({ [name]: { type: 'string' as const } });

test('the registries hold what all modules declare', () => {
  mergeModuleModels([
    { name: 'no models' },
    {
      name: 'first',
      models: {
        objectFields: { auth_user: schema.object({ name: schema.string() }) },
        searchFields: { auth_user: ['name'] },
        sortFields: { auth_user: ['name'] },
        formsRegister: { lead: { fields: field('name') } },
      },
    },
    {
      name: 'second',
      models: {
        objectFields: { auth_user: schema.object({ employee: schema.subObject('name') }) },
        searchFields: { auth_user: ['employee.name'] },
        sortFields: { auth_user: ['-id'] },
        typeObjects: [
          { modelName: 'a.b.Lead', fields: { status: { content: [{ key: 'New', value: 1 }] } } },
        ],
        formsRegister: { lead: { fields: field('city') } },
      },
    },
  ]);

  // No core schema has the key auth_user, so the first module's entry brings in id, version and
  // attrs. The sub-object is listed both by itself and with its path.
  expect(objectFieldsProvider.getObjectFields('auth_user').sort()).toEqual([
    'attrs',
    'employee',
    'employee.name',
    'id',
    'name',
    'version',
  ]);
  // Search names add up in module order, while the later sort list stands alone.
  expect(objectFieldsProvider.getSearchFields('auth_user')).toEqual(['name', 'employee.name']);
  expect(objectFieldsProvider.getSortFields('auth_user')).toEqual(['-id']);
  // This key comes from the core models, so the identity fields aren't added to it.
  expect(objectFieldsProvider.getObjectFields('core_user')).toEqual(['fullName']);
  // The type is found under the last segment of 'a.b.Lead', and its item under its key.
  expect(getTypes()).toMatchObject({ Lead: { status: { New: 1 } } });
  expect(Object.keys(formConfigsProvider.getFormConfig('lead')!.fields)).toEqual(['name', 'city']);
});

test('a form that came while the app runs outlives a change of the modules', () => {
  formConfigsProvider.registerForm('search', { fields: field('first') });
  // Takes the place of the form registered just before, which is why 'first' is missing at the
  // end.
  formConfigsProvider.registerForm('search', { fields: field('text') }, { replaceOld: true });
  // The lead form left by the first test, with name and city, gives way to the empty one, while
  // the search form stays.
  mergeModuleModels([{ name: 'only', models: { formsRegister: { lead: { fields: {} } } } }]);
  expect(formConfigsProvider.getAllConfigs()).toEqual({
    lead: { fields: {} },
    search: { fields: field('text') },
  });
});

test('a later declaration of a selection replaces or extends the fields that it names', () => {
  // One field for each case: not named by the addition, named without a method, and named with
  // 'add'.
  const known = {
    modelName: 'Lead',
    fields: {
      kept: { content: [{ value: 1 }] },
      replaced: { content: [{ value: 1 }] },
      extended: { content: [{ value: 1, title: uncheckedText('old') }, { value: 2 }] },
    },
  };
  const added = {
    modelName: 'Lead',
    fields: {
      replaced: { content: [{ value: 5 }] },
      extended: { overrideMethod: 'add' as const, content: [{ value: 3 }, { value: 1 }] },
    },
  };
  // The same modelName, but a specificKey that the known type lacks, so it counts as a new type
  // and is placed first, as the very same object.
  const other = { modelName: 'Lead', specificKey: 'Other', fields: {} };

  const [first, merged] = addModuleTypeObjects([known], [added, other]);

  expect(first).toBe(other);
  // The item with value 1 has lost its title: the added item stands before the known one and wins
  // whole.
  expect(merged.fields).toEqual({
    kept: known.fields.kept,
    replaced: added.fields.replaced,
    extended: {
      overrideMethod: 'add',
      useWebContent: false,
      content: [{ value: 3 }, { value: 1 }, { value: 2 }],
    },
  });
});
