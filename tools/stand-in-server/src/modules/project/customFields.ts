/*
 * Turns a compact table of extra task fields into the records that describe them. The table is
 * grouped by the JSON field of the task that stores the values, and each row gives a name, a
 * title, a type and optional further settings.
 */
import type { Records } from '../../suite/ServerModule.ts';
import { models } from './models.ts';

type FieldRow = [name: string, title: string, type: string, more?: Record<string, unknown>];

/** The fields that each part of the suite adds to the tasks. */
const fields: Record<string, FieldRow[]> = {
  appJson: [
    ['needsSupport', 'Needs support', 'boolean'],
    ['estimate', 'Estimated hours', 'decimal', { scale: 1 }],
  ],
  projectJson: [['testBike', 'Test bicycle', 'string']],
  categoryJson: [['checkedOn', 'Checked on', 'date']],
};

/**
 * Sequences restart in each group: needsSupport gets 1 and estimate 2, while testBike gets 1
 * again. Further settings are spread last, so a row can replace a default such as the empty roles.
 */
export const customFields: Records = {
  [models.MetaJsonField]: Object.entries(fields).flatMap(([modelField, rows]) =>
    rows.map(([name, title, type, more], index) => ({
      name,
      title,
      type,
      model: models.ProjectTask,
      modelField,
      isVisibleInMobileApp: true,
      sequence: index + 1,
      roles: [],
      ...more,
    })),
  ),
};
