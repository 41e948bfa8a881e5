import type { SampleData } from '../database/Database.ts';
import { models } from '../modules/base/models.ts';
import { modelNames } from './modelNames.ts';
import type { Access, Records, Role, Row, ServerModule } from './ServerModule.ts';

type StoredRow = Row & { id: number };

const flags: Record<Access, Record<string, boolean>> = {
  read: { canRead: true, canWrite: false, canCreate: false, canRemove: false },
  write: { canRead: true, canWrite: true, canCreate: true, canRemove: false },
  all: { canRead: true, canWrite: true, canCreate: true, canRemove: true },
};

class Tables {
  private tables = new Map<string, Map<number, StoredRow>>();

  private last = new Map<string, number>();

  table(model: string): Map<number, StoredRow> {
    const table = this.tables.get(model) ?? new Map<number, StoredRow>();
    this.tables.set(model, table);
    return table;
  }

  add(model: string, row: Row): StoredRow {
    const table = this.table(model);
    const last = this.last.get(model) ?? 0;
    const id = row.id ?? last + 1;
    this.last.set(model, Math.max(last, id));
    if (table.has(id)) throw new Error(`${model} ${id} is there twice.`);
    const stored = { ...row, id };
    table.set(id, stored);
    return stored;
  }

  addAll(tables: Records = {}): void {
    for (const [model, rows] of Object.entries(tables)) {
      for (const row of rows) this.add(model, row);
    }
  }

  all(): SampleData {
    return Object.fromEntries(
      [...this.tables].map(([model, table]) => [model, [...table.values()]]),
    );
  }
}

function addRole(records: Tables, { users, rights, ...role }: Role): void {
  const permissions = Object.entries(rights).map(
    ([object, access]) =>
      records.add(models.Permission, { name: `${role.name}: ${object}`, object, ...flags[access] })
        .id,
  );
  const { id } = records.add(models.Role, { ...role, permissions });
  for (const user of users) {
    const row = records.table(models.User).get(user);
    if (!row) throw new Error(`${role.name}: there is no user ${user}.`);
    row.roles = [...((row.roles as number[]) ?? []), id];
  }
}

/** What the server knows of its own models, for those who read it as records. */
function describeModels(records: Tables, names: string[]): void {
  const ids = new Map(
    names.map((fullName) => {
      const name = fullName.split('.').pop();
      return [fullName, records.add(models.MetaModel, { name, fullName }).id];
    }),
  );
  const jsonFields = [...records.table(models.MetaJsonField).values()];
  for (const key of new Set(jsonFields.map((field) => `${field.model}#${field.modelField}`))) {
    const [model, name] = key.split('#');
    records.add(models.MetaField, { name, metaModel: ids.get(model), json: true });
  }
}

/** The sample data of all modules: each adds to what the earlier ones brought. */
export function loadRecords(modules: ServerModule[], bulkCount: number): SampleData {
  const records = new Tables();
  for (const module of modules) {
    records.addAll(module.records);
    for (const name of module.installs ?? []) {
      const installed = { name: `zolvec-${name}`, moduleVersion: '8.3.0', installed: true };
      records.add(models.MetaModule, installed);
    }
    records.addAll(module.bulk?.(bulkCount));
    for (const [model, { extend, printing = [] }] of Object.entries(module.models ?? {})) {
      for (const name of printing) records.add(models.PrintingTemplate, { name, model });
      for (const row of extend ? records.table(model).values() : []) {
        Object.assign(row, extend?.(row));
      }
    }
    for (const [name, values] of Object.entries(module.configurations ?? {})) {
      const model = modelNames('studio', name)[name];
      const known = records.table(model).get(1);
      if (known) Object.assign(known, values);
      else records.add(model, { ...values, id: 1 });
    }
    for (const role of module.roles ?? []) addRole(records, role);
  }
  describeModels(records, [
    ...new Set(modules.flatMap((module) => Object.keys(module.models ?? {}))),
  ]);
  return records.all();
}
