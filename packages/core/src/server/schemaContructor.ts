type FieldKind = 'mixed' | 'string' | 'number' | 'boolean' | 'date' | 'array' | 'object';

type FieldShape = Record<string, FieldSchema>;

/**
 * Describes a field that the app asks the server for. Hundreds are declared at start-up, so they
 * are bare descriptions; forms have a validation library of their own.
 */
class FieldSchema {
  element?: FieldSchema;

  constructor(readonly kind: FieldKind) {}

  /** The schema of a list's elements. */
  of(element: FieldSchema): this {
    this.element = element;
    return this;
  }
}

export class ObjectFieldSchema extends FieldSchema {
  constructor(readonly fields: FieldShape = {}) {
    super('object');
  }

  concat(other: ObjectFieldSchema): ObjectFieldSchema {
    const fields = { ...this.fields };
    for (const [name, schema] of Object.entries(other.fields)) {
      const known = fields[name];
      fields[name] =
        known instanceof ObjectFieldSchema && schema instanceof ObjectFieldSchema
          ? known.concat(schema)
          : schema;
    }
    return new ObjectFieldSchema(fields);
  }
}

class ObjectSchemaContructor {
  mixed = () => new FieldSchema('mixed');
  string = () => new FieldSchema('string');
  number = () => new FieldSchema('number');
  boolean = () => new FieldSchema('boolean');
  date = () => new FieldSchema('date');
  array = () => new FieldSchema('array');
  object = (fields?: FieldShape) => new ObjectFieldSchema(fields);

  /** A related record, with the one text field that names it when given, and any further fields. */
  subObject = (nameField?: string, furtherFields?: FieldShape) =>
    new ObjectFieldSchema({
      id: this.number(),
      $version: this.number(),
      ...(nameField && { [nameField]: this.string() }),
      ...furtherFields,
    });
}

export const schemaContructor = new ObjectSchemaContructor();
