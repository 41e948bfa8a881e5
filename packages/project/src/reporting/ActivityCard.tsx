import {
  formatTime,
  MailMessageNotificationCard,
  useBinaryImageUri,
  useTranslator,
} from '@yav/core';
import { Badge, type Color, Image, Text, type ThemeColors, useThemeColor } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import { MODEL } from '../models/MODEL';
import type { Activity } from './Activity';

type ActivityCardProps = Pick<
  Activity,
  'userId' | 'time' | 'title' | 'modelName' | 'utilityClass'
> & { userName?: string; tracks?: NonNullable<Activity['activity']>['tracks'] };

function getColor({ utilityClass }: Pick<Activity, 'utilityClass'>, colors: ThemeColors): Color {
  if (utilityClass === 'danger') return colors.errorColor;
  return utilityClass === 'success' ? colors.successColor : colors.primaryColor;
}

/** Who has changed what of a record. */
export function ActivityCard({
  userId,
  userName,
  time,
  title,
  tracks,
  modelName,
  utilityClass,
}: ActivityCardProps) {
  const { t } = useTranslator();
  const colors = useThemeColor();
  const getImageUri = useBinaryImageUri();
  return (
    <View style={styles.row}>
      <Image
        source={getImageUri(userId, undefined, MODEL.User)}
        defaultIconSize={25}
        imageSize={styles.picture}
      />
      <View style={styles.change}>
        <Text fontSize={13}>
          {t('Project_ActivityUpdateInformation', {
            userName,
            time: time && formatTime(time, t('Base_TimeFormat')),
          })}
        </Text>
        <MailMessageNotificationCard
          title={title}
          tracks={tracks}
          customTopComponent={
            <Badge title={modelName} color={getColor({ utilityClass }, colors)} />
          }
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '90%', alignSelf: 'center', flexDirection: 'row', gap: 8, marginVertical: 4 },
  picture: { width: 32, height: 32, borderRadius: 16 },
  change: { flex: 1 },
});
