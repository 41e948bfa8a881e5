import { useSelector } from '../store/useSelector';
import type { ServerRecord } from '../values/records';
import { displayItemFullname } from '../values/records';
import { type RecordSearchBarProps, StoreSearchBar } from './StoreSearchBar';
import { searchUser } from './userListSlice';

export function UserSearchBar({
  title = 'Base_User',
  ...props
}: RecordSearchBarProps<ServerRecord>) {
  const { userList, loadingUser, moreLoading, isListEnd } = useSelector((state) => state.userList);

  return (
    <StoreSearchBar<ServerRecord>
      {...props}
      title={title}
      objectList={userList}
      loadingList={loadingUser}
      moreLoading={moreLoading}
      isListEnd={isListEnd}
      displayValue={displayItemFullname}
      sliceFunction={searchUser}
    />
  );
}
