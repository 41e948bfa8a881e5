import { Icon, useThemeColor } from '@yav/ui';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { linkingProvider } from './linkingProvider';
import { getNetworkUrl, getSearchUrl, type SocialData } from './socialLinks';

type SocialNetworkLinksProps = {
  data: SocialData;
  size?: number;
  hideGoogle?: boolean;
  hideLinkedin?: boolean;
  googleColor?: string;
  linkedinColor?: string;
  style?: StyleProp<ViewStyle>;
};

/** Looks a person or a company up on the web. */
export function SocialNetworkLinks({
  data,
  size = 20,
  hideGoogle = false,
  hideLinkedin = false,
  googleColor,
  linkedinColor,
  style,
}: SocialNetworkLinksProps) {
  const { primaryColor } = useThemeColor();

  return (
    <View style={[styles.row, style]}>
      {!hideGoogle && (
        <Icon
          name="google"
          size={size}
          color={googleColor ?? primaryColor.background}
          touchable
          onPress={() => linkingProvider.openBrowser(getSearchUrl(data))}
          style={styles.icon}
        />
      )}
      {!hideLinkedin && (
        <Icon
          name="linkedin"
          size={size}
          color={linkedinColor ?? primaryColor.background}
          touchable
          onPress={() => linkingProvider.openBrowser(getNetworkUrl(data), false)}
          style={styles.icon}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { marginHorizontal: 8 },
});
