import { SocialNetworkLinks } from '@yav/core';
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type PictureHeaderProps = {
  picture: ReactNode;
  /** Looked up in the networks from below the picture. */
  networkData?: ComponentProps<typeof SocialNetworkLinks>['data'];
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** The band under the header of somebody's details: the picture, and beside it what is known. */
export const PictureHeader = ({ picture, networkData, children, style }: PictureHeaderProps) => (
  <View style={[styles.header, style]}>
    <View style={styles.picture}>
      {picture}
      {networkData && <SocialNetworkLinks data={networkData} />}
    </View>
    <View style={styles.summary}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingLeft: 12, zIndex: 2 },
  picture: { alignItems: 'center' },
  summary: { flex: 1 },
});
