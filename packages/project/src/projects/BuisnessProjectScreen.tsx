import { Screen } from '@yav/ui';
import { ProjectListView } from './ProjectListView';

export const BuisnessProjectScreen = () => (
  <Screen removeSpaceOnTop>
    <ProjectListView businessProject />
  </Screen>
);
