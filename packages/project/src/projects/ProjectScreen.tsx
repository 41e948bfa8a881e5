import { Screen } from '@yav/ui';
import { ProjectListView } from './ProjectListView';

export const ProjectScreen = () => (
  <Screen removeSpaceOnTop>
    <ProjectListView />
  </Screen>
);
