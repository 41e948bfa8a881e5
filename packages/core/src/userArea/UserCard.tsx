/*
 * Shows who is logged in: picture, name, code and company, with the logout button beside them. The
 * company is either a picker or a plain label, depending on the app's configuration and the user's
 * rights. Companies are fetched when the card mounts, and a choice is dispatched to the user
 * slice, from which the picker reads the active company back. Children are added below.
 */
import { Card, Image, LabelText, Picker, Text } from '@yav/ui';
import { Children, type ReactNode, useCallback, useEffect, useMemo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useBinaryImageUri } from '../files/useBinaryImageUri';
import { useDispatch } from '../store/useDispatch';
import { useSelector } from '../store/useSelector';
import { useTranslator } from '../translations/useTranslator';
import type { ServerRecord } from '../values/records';
import { fetchCompanies } from './companySlice';
import { LogoutButton } from './LogoutButton';
import { USER_MODEL } from './userAreaApi';
import { changeActiveCompany } from './userSlice';

function UserPicture() {
  const id = useSelector((state) => state.user.user.id);
  const version = useSelector((state) => state.user.user.version);
  const getImageUri = useBinaryImageUri();
  // The version is passed along with the id, so a saved change to the user's record makes a new
  // source; otherwise the same one is kept between renders.
  const source = useMemo(() => getImageUri(id, version, USER_MODEL), [getImageUri, id, version]);

  return (
    <Image
      source={source}
      resizeMode="contain"
      defaultIconSize={40}
      imageSize={styles.picture}
      generalStyle={styles.picture}
    />
  );
}

/**
 * Rendered only when canPickCompany holds in UserCard, which shows the company's name as a label
 * in the other case.
 */
function CompanyPicker() {
  const dispatch = useDispatch();
  const I18n = useTranslator();
  const companyList = useSelector((state) => state.company.companyList);
  const activeCompany = useSelector((state) => state.user.user.activeCompany);

  const handleChange = useCallback(
    (company: ServerRecord | null) => {
      // The picker hands over the whole record, of which only these four fields go into the
      // action. A null choice becomes an empty object, so the action is still dispatched, with all
      // four undefined.
      const { $version, code, id, name }: Partial<ServerRecord> = company ?? {};
      dispatch(changeActiveCompany({ newCompany: { $version, code, id, name } }));
    },
    [dispatch],
  );

  return (
    <Picker
      title={I18n.t('User_ActiveCompany')}
      listItems={companyList}
      labelField="name"
      valueField="id"
      isValueItem
      defaultValue={activeCompany}
      onValueChange={handleChange}
      isScrollViewContainer
      translator={I18n.t}
      style={styles.picker}
    />
  );
}

type UserCardProps = { children?: ReactNode; style?: StyleProp<ViewStyle> };

export function UserCard({ children, style }: UserCardProps) {
  const dispatch = useDispatch();
  const user = useSelector((state) => state.user.user);
  // Both sides must agree: the server's configuration has to enable several companies and the user
  // has to be allowed to change theirs. Comparing with true makes a configuration that is not
  // loaded yet count as no.
  const canPickCompany = useSelector(
    ({ appConfig, user: { canModifyCompany } }) =>
      appConfig.base?.enableMultiCompany === true && canModifyCompany,
  );
  // Children.toArray drops null, undefined and booleans, so a child written as `condition && <Part
  // />` that comes to false adds no margin under the row. Counting the children directly would
  // include it.
  const hasMore = canPickCompany || Children.toArray(children).length > 0;

  // Runs once per mount, whether or not the picker is shown, since the right to pick may only
  // become known later.
  useEffect(() => {
    dispatch(fetchCompanies());
  }, [dispatch]);

  return (
    <Card style={[styles.container, style]}>
      <View style={[styles.row, hasMore && styles.rowAboveMore]}>
        <UserPicture />
        <View style={styles.identity}>
          <Text writingType="title" numberOfLines={2}>
            {user.name}
          </Text>
          <Text writingType="details">{user.code}</Text>
          {!canPickCompany && user.activeCompany && (
            <LabelText iconName="building-fill" title={user.activeCompany.name} />
          )}
        </View>
        <LogoutButton />
      </View>
      {canPickCompany && <CompanyPicker />}
      {children}
    </Card>
  );
}

/**
 * A radius of half the 80-point side makes the picture round. The identity block takes the width
 * left between the picture and the logout button, so long names wrap there.
 */
const styles = StyleSheet.create({
  container: { width: '90%', alignSelf: 'center', paddingLeft: 16, paddingRight: 16 },
  row: { flexDirection: 'row', alignItems: 'center' },
  rowAboveMore: { marginBottom: 10 },
  picture: { width: 80, height: 80, borderRadius: 40 },
  identity: { flex: 1, marginHorizontal: 12 },
  picker: { width: '100%' },
});
