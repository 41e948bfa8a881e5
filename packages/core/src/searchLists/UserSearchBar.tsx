import type { ServerRecord } from '../server/ServerRecord';
import { searchUser } from '../store/userListSlice';
import { useSelector } from '../store/useSelector';
import { displayItemFullname } from '../utils/displayItem';
import { type RecordSearchBarProps, StoreSearchBar } from './StoreSearchBar';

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
