import { createStandardSearch, sendInTurn, writeRecord } from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { TaskRecord } from './TaskRecord';

/** A task as its form holds it. */
export type EnteredTask = Partial<TaskRecord> & {
  /** Matters to the form alone. */
  projectReadonly?: boolean;
};

/** With an id it changes the task, else it creates one. */
export const saveProjectTask = ({
  projectTask: { projectReadonly, ...projectTask },
}: {
  projectTask: EnteredTask;
}) =>
  writeRecord({
    model: MODEL.ProjectTask,
    data: projectTask,
    method: 'post',
    description: 'save project task',
  });

/** A tag without models, or without companies, is for all of them. */
const isFor = (set: string, member?: string) =>
  member ? `(self.${set} IS EMPTY OR :${member} member of self.${set})` : `self.${set} IS EMPTY`;

/** The tags that tasks of the user's company may have. */
export const getTag = ({ activeCompany }: { activeCompany?: { id: number } | null }) =>
  sendInTurn(
    () =>
      createStandardSearch({
        model: MODEL.MetaModel,
        // Nothing is declared for it: the id comes all the same.
        fieldKey: 'project_metaModel',
        provider: 'model',
        criteria: [{ fieldName: 'name', operator: '=', value: 'ProjectTask' }],
        numberElementsByPage: 1,
      }),
    ({ data }) => {
      const metaModel = data?.data?.[0];
      return createStandardSearch({
        model: MODEL.Tag,
        fieldKey: 'project_Tag',
        sortKey: 'project_Tag',
        provider: 'model',
        numberElementsByPage: null,
        domain: [
          isFor('concernedModelSet', metaModel && 'metaModel'),
          isFor('companySet', activeCompany ? 'activeCompany' : undefined),
        ].join(' AND '),
        domainContext: {
          ...(metaModel && { metaModel: { id: metaModel.id } }),
          ...(activeCompany && { activeCompany: { id: activeCompany.id } }),
        },
      });
    },
  );
