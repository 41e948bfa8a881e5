/*
 * Opens a stored task by its id and spreads it over tabs for details, custom fields, linked tasks
 * and logged time. useStoredRecord supplies the record, RecordScreen hands it to the tabs once
 * there is one, and each view draws its own header above its content. The edit item holds no view
 * and goes to the form instead. Rights, the project and the route decide which items can be used.
 */
import {
  RecordScreen,
  type ScreenProps,
  ScreenTabs,
  useNavigation,
  usePermitted,
  useStoredRecord,
  useTranslator,
  useWholeList,
} from '@yav/core';
import { useThemeColor } from '@yav/ui';
import { useState } from 'react';
import { MODEL } from '../models/MODEL';
import { projectReducer } from '../projects/projectSlice';
import type { TaskRecord } from '../tasks/TaskRecord';
import { projectTaskReducer } from '../tasks/taskSlice';
import { TimeView } from '../timeLog/TimeView';
import { useIsTimeLogged } from '../timeLog/useIsTimeLogged';
import { TaskCustomFieldsView } from './TaskCustomFieldsView';
import { TaskDetailsHeader } from './TaskDetailsHeader';
import { TaskGeneralInformationView } from './TaskGeneralInformationView';
import { TaskLinkView } from './TaskLinkView';

/**
 * Places in the store, taken once for the module, so the hooks below get the same objects on each
 * render.
 */
const { projectTask, projectTaskStatusList, projectPriorityList } = projectTaskReducer.places;

export function TaskDetailsScreen({ route }: ScreenProps<'TaskDetailsScreen'>) {
  // The parameter is spelled projecTaskId here, in the form's route and by those who navigate.
  // Change the spelling in all of them together, or the id arrives as undefined.
  const { projecTaskId, isTimeViewActive = false } = route.params;
  const { t } = useTranslator();
  const colors = useThemeColor();
  const { navigate } = useNavigation();
  const { readonly } = usePermitted({ modelName: MODEL.ProjectTask });
  // They give the badges and edges their colours.
  useWholeList(projectReducer.places.projectStatusList);
  // The header takes both lists from the store for its badges, so they are asked for here, where
  // the header's tabs are put together.
  useWholeList(projectTaskStatusList);
  useWholeList(projectPriorityList);
  const source = useStoredRecord<TaskRecord>(projectTask, projecTaskId);
  // The record may not be there yet, so the hook must cope with an undefined project. It is called
  // up here because a hook can't be called inside the render function below.
  const isTimeLogged = useIsTimeLogged(source.record?.project);
  // Starts from the route, so that a caller can land on the time tab. The three other views set it
  // to false when pressed, so that a later render doesn't ask for the time tab again.
  const [opensTimeView, setOpensTimeView] = useState(isTimeViewActive);
  const leaveTimeView = () => setOpensTimeView(false);

  return (
    <RecordScreen
      source={source}
      header={(task) => <TaskDetailsHeader task={task} />}
      hasOwnHeader
      hasOwnScroll
    >
      {(task) => (
        <ScreenTabs
          updateActiveItem={opensTimeView}
          items={[
            {
              iconName: 'house',
              title: t('Project_DetailsView'),
              viewComponent: <TaskGeneralInformationView task={task} source={source} />,
              onPress: leaveTimeView,
            },
            {
              iconName: 'layout-text-window-reverse',
              color: colors.plannedColor,
              title: t('Project_CustomFieldsView'),
              viewComponent: <TaskCustomFieldsView task={task} />,
              disabled: !task.project?.customFieldManagementSelect,
              onPress: leaveTimeView,
            },
            {
              iconName: 'diagram-3-fill',
              color: colors.infoColor,
              title: t('Project_LinkedTasksView'),
              viewComponent: <TaskLinkView task={task} />,
              onPress: leaveTimeView,
            },
            {
              iconName: 'pencil-square',
              color: colors.progressColor,
              accessibilityLabel: t('Base_Edit'),
              hidden: readonly,
              // Only the id is passed on: the form gets the task by it and not from this screen.
              onPress: () => navigate('TaskFormScreen', { projecTaskId }),
            },
            {
              iconName: 'clock-history',
              color: colors.primaryColor,
              title: t('Project_TimeLogView'),
              viewComponent: (
                <TimeView
                  project={task.project}
                  projectTask={task}
                  headerComponent={<TaskDetailsHeader task={task} />}
                />
              ),
              hidden: !isTimeLogged,
              isActive: isTimeViewActive,
            },
          ]}
        />
      )}
    </RecordScreen>
  );
}
