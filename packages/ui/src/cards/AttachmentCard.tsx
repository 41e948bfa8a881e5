/*
 * A row for one attached file: an icon chosen by its name, the name itself and, if known, the date
 * it was added. The whole row is one button, and a short centred rule below it sets it apart from
 * the next.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { HorizontalRule } from '../elements/HorizontalRule';
import { Icon } from '../elements/Icon';
import { Text } from '../elements/Text';
import { formatDate } from '../utils/dates';
import { File } from '../utils/files';
import type { Translator } from '../utils/texts';

type AttachmentCardProps = {
  fileName?: string;
  /**
   * Any falsy value leaves the date line out.
   */
  creationDate?: string | number | Date | null;
  onPress?: () => void;
  /**
   * Translates both the words before the date and the date's format. Without a translator, or when
   * it returns null or undefined, the line reads in English with the month first, as in "Added on
   * : 01/31/2024".
   */
  translator?: Translator;
};

export const AttachmentCard = ({
  fileName,
  creationDate,
  onPress,
  translator,
}: AttachmentCardProps) => (
  <View>
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      onPress={onPress}
      style={styles.row}
    >
      <Icon name={File.getFileIcon(fileName)} size={35} />
      <View style={styles.texts}>
        <Text fontSize={18}>{fileName}</Text>
        {creationDate ? (
          <Text fontSize={18}>
            {`${translator?.('Base_AddedOn') ?? 'Added on'} : ${formatDate(
              creationDate,
              translator?.('Base_DateFormat') ?? 'MM/DD/YYYY',
            )}`}
          </Text>
        ) : null}
      </View>
    </TouchableOpacity>
    <HorizontalRule style={styles.rule} />
  </View>
);

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', margin: 8 },
  texts: { flex: 1, marginLeft: 12 },
  rule: { width: '45%', alignSelf: 'center' },
});
