import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useLabels } from '../config/labels';
import { Icon } from '../elements/Icon';
import { Input } from '../elements/Input';
import { useThemeColor } from '../theme/useThemeColor';
import { getCommonStyles } from '../utils/commonStyles';

type EditableInputProps = {
  placeholder?: string;
  /** Followed while the field is locked: what is being typed stays. */
  defaultValue?: string | null;
  /** Called with each change that is typed. */
  onChange?: (text: string) => void;
  /** Called when the user locks the field again; one that gives false in the end opens it again. */
  onValidate: (text: string) => unknown;
  multiline?: boolean;
  numberOfLines?: number;
};

export const EditableInput = ({
  placeholder,
  defaultValue,
  onChange,
  onValidate,
  multiline = false,
  numberOfLines = 1,
}: EditableInputProps) => {
  const colors = useThemeColor();
  const { getIconLabel } = useLabels();
  const commonStyles = getCommonStyles(colors);
  const [isLocked, setIsLocked] = useState(true);
  const defaultText = defaultValue ?? null;
  const [followedText, setFollowedText] = useState(defaultText);
  const [text, setText] = useState(defaultText);
  if (isLocked && followedText !== defaultText) {
    setFollowedText(defaultText);
    setText(defaultText);
  }

  const handleChange = (typedText: string | null) => {
    setText(typedText);
    onChange?.(typedText ?? '');
  };

  const handlePress = async () => {
    setIsLocked(!isLocked);
    if (!isLocked && (await onValidate(text ?? '')) === false) setIsLocked(false);
  };

  const iconName = isLocked ? 'pencil-fill' : 'check-lg';

  return (
    <View
      style={[
        commonStyles.filter,
        commonStyles.filterSize,
        commonStyles.filterAlign,
        styles.container,
        multiline && styles.growing,
      ]}
    >
      <Input
        value={text}
        onChange={handleChange}
        placeholder={placeholder}
        readOnly={isLocked}
        multiline={multiline}
        numberOfLines={numberOfLines}
        style={styles.input}
      />
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={getIconLabel(iconName)}
        hitSlop={{ top: 4, bottom: 4 }}
        onPress={handlePress}
        style={styles.button}
      >
        <Icon name={iconName} size={15} />
      </TouchableOpacity>
    </View>
  );
};

const styles = StyleSheet.create({
  container: { alignSelf: 'center', marginVertical: 4, paddingHorizontal: 8 },
  growing: { height: 'auto', minHeight: 40 },
  input: { width: '80%', fontSize: 14 },
  button: { flex: 1, alignSelf: 'stretch', alignItems: 'flex-end', paddingTop: 12 },
});
