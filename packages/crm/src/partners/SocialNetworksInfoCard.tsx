import { checkNullString, SocialNetworkLinks, useTranslator } from '@yav/core';
import { LabelText } from '@yav/ui';
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export type NetworkData = ComponentProps<typeof SocialNetworkLinks>['data'];

export const hasNetworkData = (data?: NetworkData) =>
  Object.values(data ?? {}).some((name) => !checkNullString(name));

/** Looks a person or a company up in the networks. */
export function SocialNetworksInfoCard({
  style,
  ...data
}: NetworkData & { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslator();
  if (!hasNetworkData(data)) return null;
  return (
    <View style={[styles.card, style]}>
      <LabelText iconName="globe" title={t('Crm_SocialNetworks')} size={15} />
      <SocialNetworkLinks data={data} size={25} />
    </View>
  );
}

const styles = StyleSheet.create({ card: { gap: 12, paddingBottom: 8 } });
