import { isEmpty } from '../values/records';
import { groupByContainer } from './groupByContainer';
import { readContainer } from './readContainer';
import type { StudioField } from './StudioField';

type Values = Record<string, any>;

/** The custom values of a record: of one container, or of all that are called "attrs" in some way. */
export function getAttrsValue(
  record: Values | null | undefined,
  containerName?: string | null,
): Values {
  if (!record) return {};
  if (containerName) return readContainer(record[containerName]);
  const containers = Object.keys(record).filter((name) => name.toLowerCase().includes('attrs'));
  return Object.fromEntries(
    containers.flatMap((name) => Object.entries(readContainer(record[name]))),
  );
}

const isValueField = ({ type }: StudioField) => type !== 'panel' && type !== 'spacer';

/** Which container each field of the form belongs to: of two with one name, the later one shows. */
function getOwners(definitions: StudioField[]): Map<string, string | null> {
  return new Map(
    groupByContainer(definitions).flatMap(([container, fields]) =>
      fields.filter(isValueField).map(({ name }) => [name, container] as const),
    ),
  );
}

/** What the form of these definitions starts with: each field has the value of its own container. */
export function getFormValues(
  definitions: StudioField[],
  record: Values,
  containerName?: string | null,
): Values {
  const values = getAttrsValue(record, containerName);
  for (const [name, container] of getOwners(definitions)) {
    const own = container === null ? {} : readContainer(record[container]);
    if (Object.hasOwn(own, name)) values[name] = own[name];
    else delete values[name];
  }
  return values;
}

/**
 * From container field to the JSON text with the form's values. They are laid over what `record`
 * holds there: most custom fields are never shown on a phone, and have to survive.
 */
export function mapFormToStudioFields(
  definitions: StudioField[] | null | undefined,
  formValues: Values,
  record?: Values | null,
): Record<string, string> {
  if (!Array.isArray(definitions)) return {};
  const owners = getOwners(definitions);
  const texts = groupByContainer(definitions).flatMap(([container, fields]) => {
    if (container === null) return [];
    const shownValues = Object.fromEntries(
      fields
        .filter(({ name }) => Object.hasOwn(formValues, name) && owners.get(name) === container)
        .map(({ name }) => [name, formValues[name]]),
    );
    if (record && isEmpty(shownValues)) return [];
    const values = { ...readContainer(record?.[container]), ...shownValues };
    return [[container, JSON.stringify(values)]];
  });
  return Object.fromEntries(texts);
}
