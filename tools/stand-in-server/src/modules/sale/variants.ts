/*
 * Builds the records for variant attributes, their values and the configurations of model products
 * from the plain attribute lists of the product data. Two module-level lists hand out the ids: an
 * entry's id is its position plus one, and looking up an unknown name or value adds it. The lists
 * therefore fill as a side effect of building configurations, which has to happen before the
 * records are assembled at the end.
 */
import type { Records, Row } from '../../suite/ServerModule.ts';
import { products as baseProducts } from '../base/products.ts';
import { models } from './models.ts';
import { newProducts, productById } from './products.ts';

type Attribute = { attrName: string; attrValue: string };

/**
 * Finds the attributes by variant id, for the base products and the new ones together.
 */
const attributesOf = new Map(
  [baseProducts, newProducts]
    .flatMap((records) => records[models.ProductVariant])
    .map(({ id, attributes }) => [id, attributes as Attribute[]]),
);

const names: string[] = [];
const values: Row[] = [];

function attributeId(name: string): number {
  if (!names.includes(name)) names.push(name);
  return names.indexOf(name) + 1;
}

/** Products share their values: there is only one night blue. */
function valueId({ attrName, attrValue }: Attribute): number {
  // The attribute is part of the identity, so the same text under two attributes gives two values.
  const productVariantAttr = attributeId(attrName);
  const known = values.find(
    (value) => value.name === attrValue && value.productVariantAttr === productVariantAttr,
  );
  if (known) return known.id as number;
  // push returns the new length, which equals the id just assigned: with four values stored, the
  // fifth gets id 5 and 5 is returned.
  return values.push({ id: values.length + 1, name: attrValue, productVariantAttr });
}

/** A variant has up to five values, each in a field of its own. */
export const valuesOf = ({ id }: Row): Record<string, unknown> =>
  Object.fromEntries(
    (attributesOf.get(id) ?? []).map((attribute, index) => [
      `productVariantValue${index + 1}`,
      valueId(attribute),
    ]),
  );

/**
 * Gathers the values that the children of a model use, by position. Starting from empty lists,
 * children blue/54 and blue/58 give the first set [1] and the second [2, 3]. Each child overwrites
 * the attribute at its position, so all children must list their attributes in the same order.
 */
function configurationOf({ id, name }: Row): Row {
  const configuration: Row = { id, name };
  for (const product of productById.values()) {
    if (product.parentProduct !== id) continue;
    for (const [index, attribute] of (
      attributesOf.get(product.productVariant as number) ?? []
    ).entries()) {
      const set = `productVariantValue${index + 1}Set`;
      const known = (configuration[set] as number[]) ?? [];
      configuration[`productVariantAttr${index + 1}`] = attributeId(attribute.attrName);
      configuration[set] = [...new Set([...known, valueId(attribute)])];
    }
  }
  return configuration;
}

const configurations = [...productById.values()]
  .filter((product) => product.isModel)
  .map(configurationOf);

/**
 * Attribute records are copied from the names known at this moment, while the value list is passed
 * as the same array that later lookups extend.
 */
export const variantRecords: Records = {
  [models.ProductVariantConfig]: configurations,
  [models.ProductVariantAttr]: names.map((name, index) => ({
    id: index + 1,
    code: `ATT${index + 1}`,
    name,
  })),
  [models.ProductVariantValue]: values,
};
