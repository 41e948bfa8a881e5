import type { Model, ServerModule } from './ServerModule.ts';

export type ModelSchema = Required<
  Pick<Model, 'relations' | 'names' | 'decimals' | 'selections' | 'defaults'>
> & { onSave: Array<NonNullable<Model['onSave']>> };

/** What is known of each model, by class name. */
export type Schema = Record<string, ModelSchema>;

const nothing: ModelSchema = {
  relations: {},
  names: [],
  decimals: {},
  selections: {},
  defaults: {},
  onSave: [],
};

/** The models of all modules; a later module widens those of earlier ones. */
export function loadSchema(modules: ServerModule[]): Schema {
  const schema: Schema = {};
  for (const [name, model] of modules.flatMap((module) => Object.entries(module.models ?? {}))) {
    const known = schema[name] ?? nothing;
    schema[name] = {
      relations: { ...known.relations, ...model.relations },
      names: [...known.names, ...(model.names ?? [])],
      decimals: { ...known.decimals, ...model.decimals },
      selections: { ...known.selections, ...model.selections },
      defaults: { ...known.defaults, ...model.defaults },
      onSave: [...known.onSave, ...(model.onSave ? [model.onSave] : [])],
    };
  }
  return schema;
}
