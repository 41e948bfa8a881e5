import { Card, Icon, Text, useThemeColor } from '@yav/ui';
import { useEffect, useRef } from 'react';
import {
  Animated,
  type ImageSourcePropType,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import type { TextKey } from '../translations/TextTable';
import { useTranslator } from '../translations/useTranslator';
import { LogoImage } from './LogoImage';
import type { Session } from './Session';
import { SwipeableRow, type SwipeableRowHandle } from './SwipeableRow';
import { sessionStorage } from './sessionStorage';

const LEAVING_MS = 500;

export type SessionCardProps = {
  session: Session;
  changeActiveSession: (session: Session) => void;
  openConnection: () => void;
  openEdition: () => void;
  isUnactive: boolean;
  logoFile?: ImageSourcePropType;
  handleRemove?: (removed: { sessionId?: string }) => void;
};

/** Moves a removed card out of sight, then calls back with the card in its place again. */
function useLeaving() {
  const window = useWindowDimensions();
  const progress = useRef(new Animated.Value(0)).current;
  const to = (start: number, end: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [start, end] });

  const leave = (onGone: () => void) =>
    Animated.timing(progress, {
      toValue: 1,
      duration: LEAVING_MS,
      useNativeDriver: true,
    }).start(() => {
      onGone();
      progress.setValue(0);
    });

  const transform = [
    { translateX: to(0, window.width / 2) },
    { translateY: to(0, window.height * 0.3) },
    { scale: to(1, 0) },
  ];
  return { leave, transform };
}

function CardActions({ onEdit, onDelete }: { onEdit: () => void; onDelete: () => void }) {
  const I18n = useTranslator();
  const { backgroundColor, secondaryColor_dark, infoColor, errorColor } = useThemeColor();
  const action = (name: string, label: TextKey, borderColor: string, onPress: () => void) => (
    <Icon
      name={name}
      size={18}
      color={secondaryColor_dark.background}
      touchable
      accessibilityLabel={I18n.t(label)}
      onPress={onPress}
      style={[styles.action, { borderColor, backgroundColor }]}
    />
  );
  return (
    <View style={styles.actions}>
      {action('pencil-fill', 'Base_Connection_EditSession', infoColor.background, onEdit)}
      {action('trash3-fill', 'Base_Remove', errorColor.background, onDelete)}
    </View>
  );
}

export function SessionCard({
  session,
  changeActiveSession,
  openConnection,
  openEdition,
  isUnactive,
  logoFile,
  handleRemove = (removed) => sessionStorage.removeSession(removed),
}: SessionCardProps) {
  const { primaryColor, secondaryColor_dark } = useThemeColor();
  const row = useRef<SwipeableRowHandle>(null);
  const { leave, transform } = useLeaving();

  useEffect(() => {
    if (isUnactive) row.current?.close();
  }, [isUnactive]);

  const choose = (open: () => void) => () => {
    row.current?.close();
    changeActiveSession(session);
    open();
  };
  const handleDelete = () => {
    row.current?.close();
    leave(() => handleRemove({ sessionId: session.id }));
  };

  const { background } = session.isDefault ? primaryColor : secondaryColor_dark;
  return (
    <Animated.View style={[styles.row, { transform }]}>
      <SwipeableRow
        ref={row}
        rightActions={<CardActions onEdit={choose(openEdition)} onDelete={handleDelete} />}
      >
        <Pressable
          accessibilityRole="button"
          onPress={choose(openConnection)}
          onLongPress={() => row.current?.openRight()}
        >
          <Card style={[styles.card, { borderColor: background }]}>
            <View style={styles.logo}>
              <LogoImage url={session.url} logoFile={logoFile} />
            </View>
            <View style={styles.texts}>
              <Text writingType="title" fontSize={18} numberOfLines={1}>
                {session.name}
              </Text>
              <Text writingType="details" numberOfLines={1}>{`Url: ${session.url}`}</Text>
            </View>
          </Card>
        </Pressable>
      </SwipeableRow>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // As wide as the card: the actions beneath would show beside it.
  row: { width: '90%', alignSelf: 'center', marginVertical: 4 },
  card: {
    width: '100%',
    height: 100,
    marginHorizontal: 0,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    marginVertical: 0,
  },
  logo: { width: '20%', height: '70%' },
  texts: { flex: 1, marginLeft: 16 },
  actions: { justifyContent: 'space-evenly', paddingRight: 16 },
  action: { width: 44, height: 44, borderRadius: 10, borderWidth: 1 },
});
