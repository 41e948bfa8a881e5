import { displayItemFullname } from '../values/records';
import { createRecordPicker } from './createRecordPicker';
import { USERS } from './userListSlice';

export const UserSearchBar = createRecordPicker({
  place: USERS,
  display: displayItemFullname,
  title: 'Base_User',
});
