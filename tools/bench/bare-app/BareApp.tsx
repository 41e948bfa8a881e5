/*
 * Builds a small app whose drawer holds two stacks: a start screen with a row count, and a
 * searchable list whose rows open a details screen. The list screen dispatches the loading of each
 * page to the Redux store, and a pressed row travels to its details as route parameters. The
 * measures find their way by texts drawn here, such as `Records`, `Search` and `Details of Row 1`,
 * so a change to one has to be made there too.
 */
import { createDrawerNavigator } from '@react-navigation/drawer';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { memo, useCallback, useEffect, useState } from 'react';
import { FlatList, Pressable, Text, TextInput, View } from 'react-native';
import { Provider } from 'react-redux';
import { addPage, type BareRow, storage, store, useBareDispatch, useBareSelector } from './store';

const Drawer = createDrawerNavigator();
const Stack = createStackNavigator();

function HomeScreen() {
  // The cold start measure waits for `0 rows`. The count is still zero then because the drawer
  // mounts the list screen, which loads the rows, only when it is first opened.
  const nbRows = useBareSelector(({ rows }) => rows.list.length);
  const [user, setUser] = useState(() => storage.getString('user') ?? '');
  return (
    <View>
      <TextInput placeholder="User" value={user} onChangeText={setUser} />
      <Text>{`${nbRows} rows`}</Text>
    </View>
  );
}

type RowProps = { row: BareRow; onPress: (row: BareRow) => void };

/**
 * A new page keeps the old row objects and `openRow` stays the same function, so `memo` lets only
 * the new rows render. The fixed height makes ten rows 900 high, from which the scrolling measure
 * works out the height of one.
 */
const Row = memo(({ row, onPress }: RowProps) => (
  <Pressable onPress={() => onPress(row)} style={{ height: 90 }}>
    <Text>{row.name}</Text>
  </Pressable>
));

function RowListScreen({ navigation }: { navigation: any }) {
  const dispatch = useBareDispatch();
  const rows = useBareSelector((state) => state.rows.list);
  const [text, setText] = useState('');
  const loadPage = useCallback(() => dispatch(addPage()), [dispatch]);
  const openRow = useCallback((row: BareRow) => navigation.push('Row', row), [navigation]);
  const renderRow = useCallback(
    ({ item }: { item: BareRow }) => <Row row={item} onPress={openRow} />,
    [openRow],
  );

  // Loads rows 1 to 10 on the first mount. The store outlives the screen, so another mount would
  // add the next ten to those already there.
  useEffect(() => {
    loadPage();
  }, [loadPage]);

  // An empty search hands over the store's own array. Any other text filters all loaded rows, with
  // case counting: `Row 1` keeps rows 1 and 10 of the first ten.
  return (
    <View style={{ flex: 1 }}>
      <TextInput placeholder="Search" value={text} onChangeText={setText} />
      <FlatList
        data={text === '' ? rows : rows.filter(({ name }) => name.includes(text))}
        keyExtractor={(row) => String(row.id)}
        renderItem={renderRow}
        onEndReached={loadPage}
        onEndReachedThreshold={2}
      />
    </View>
  );
}

const RowScreen = ({ route }: { route: any }) => <Text>{`Details of ${route.params.name}`}</Text>;

const HomeStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="Home" component={HomeScreen} />
  </Stack.Navigator>
);

const RowStack = () => (
  <Stack.Navigator>
    <Stack.Screen name="Rows" component={RowListScreen} />
    <Stack.Screen name="Row" component={RowScreen} />
  </Stack.Navigator>
);

/** The least app on the same libraries: what the real one is measured against. */
export const BareApp = () => (
  <Provider store={store}>
    <NavigationContainer>
      <Drawer.Navigator>
        <Drawer.Screen name="Start" component={HomeStack} />
        <Drawer.Screen name="Records" component={RowStack} />
      </Drawer.Navigator>
    </NavigationContainer>
  </Provider>
);
