import {
  type InForm,
  type LooseRecord,
  type StoreAction,
  useDispatch,
  useEffectInFront,
  useSelector,
} from '@yav/core';
import { fetchProjectFormById } from '../projects/projectSlice';
import { fetchCategoryFormById } from '../tasks/taskChoices';
import { getFormProject } from './formProject';

function useReadAgain(
  id: number | null | undefined,
  heldId: unknown,
  read: (id: number) => StoreAction,
) {
  const dispatch = useDispatch();
  const isMissing = id != null && heldId !== id;
  useEffectInFront(() => {
    if (isMissing) dispatch(read(id));
  }, [dispatch, isMissing, id, read]);
}

const readProject = (projectId: number) => fetchProjectFormById({ projectId });
const readCategory = (categoryId: number) => fetchCategoryFormById({ categoryId });

const NO_TASK: LooseRecord = {};

/** The project of the form's task; outside a form the one that was set last. */
export const useFormProject = ({ objectState }: InForm) =>
  useSelector((storeState) =>
    objectState
      ? getFormProject({ objectState, storeState })
      : storeState.project_project.projectForm,
  );

/** Known before the project is read. */
export const useFormProjectId = ({ objectState }: InForm): number | undefined =>
  useSelector(({ project_project }) =>
    objectState ? objectState.project?.id : project_project.projectForm?.id,
  );

/** Reads the project of the form's task whenever the store holds another one: one picker does. */
export function useProjectReading({ objectState = NO_TASK }: InForm) {
  const projectId = objectState.project?.id;
  const heldId = useSelector((state) => state.project_project.projectForm?.id);
  useReadAgain(projectId, heldId, readProject);
}

/** The category of the form's task, read likewise. */
export function useFormCategory({ objectState = NO_TASK }: InForm) {
  const categoryId = objectState.projectTaskCategory?.id;
  const category = useSelector(({ project_projectTask: { categoryForm } }) =>
    categoryForm?.id === categoryId ? categoryForm : null,
  );
  useReadAgain(categoryId, category?.id, readCategory);
  return category;
}
