import { useSelector, useTranslator } from '@yav/core';
import { FormInput, InfoBubble, useThemeColor } from '@yav/ui';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

type CityFormInputProps = Pick<
  ComponentProps<typeof FormInput>,
  'title' | 'defaultValue' | 'onChange' | 'required'
> & { readonly?: boolean };

/** A city of a way; tells when the server doesn't find one of the two. */
export function CityFormInput({
  title,
  defaultValue,
  onChange,
  required,
  readonly,
}: CityFormInputProps) {
  const { t } = useTranslator();
  const { errorColor } = useThemeColor();
  const showCityError = useSelector(({ distance }) => distance.showCityError);
  return (
    <View style={styles.row}>
      <FormInput
        title={title}
        defaultValue={defaultValue}
        onChange={onChange}
        required={required}
        readOnly={readonly}
        style={styles.input}
      />
      {showCityError && (
        <InfoBubble
          iconName="exclamation-lg"
          badgeColor={errorColor}
          coloredBubble={false}
          indication={t('Hr_CityNotFound')}
          position="left"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '90%', alignSelf: 'center', flexDirection: 'row', alignItems: 'center' },
  input: { flex: 1 },
});
