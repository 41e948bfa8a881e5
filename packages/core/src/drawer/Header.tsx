import { Text, useConfig, useThemeColor } from '@yav/ui';
import { memo, useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { HeaderBandHelper } from '../header/HeaderBandHelper';
import { useHeaderActions } from '../header/useHeaderActions';
import { useHeaderBand } from '../header/useHeaderBand';
import { HeaderOptionsMenu } from '../recordTools/HeaderOptionsMenu';
import { useIsOpen } from '../screens/useIsOpen';
import type { TextKey } from '../translations/TextTable';
import { useTranslator } from '../translations/useTranslator';
import { checkNullString } from '../values/texts';
import { BackIcon } from './BackIcon';
import { DrawerToggleButton } from './DrawerToggleButton';
import { getShadow } from './getShadow';

type HeaderProps = {
  /** The screen is the one that opens its menu. */
  mainScreen: boolean;
  title: TextKey;
  actionID?: string;
  shadedHeader?: boolean;
};

/** Tells the kit how much of the window's top the header takes, with the bands above it. */
function useReportedHeight() {
  const { setHeaderHeight } = useConfig();
  const { allBands } = useHeaderBand();
  const [height, setHeight] = useState<number>();
  const bandsHeight = HeaderBandHelper.filterBands(allBands).length * HeaderBandHelper.bandHeight;

  useEffect(() => {
    // A screen that goes behind another one is laid out without any height.
    if (height) setHeaderHeight(height + bandsHeight);
  }, [height, bandsHeight, setHeaderHeight]);

  return setHeight;
}

/** The navigation draws the headers of all screens below the one that opens: theirs are the same. */
export const Header = memo(function Header({
  mainScreen,
  title,
  actionID,
  shadedHeader = true,
}: HeaderProps) {
  const Colors = useThemeColor();
  const I18n = useTranslator();
  const { width, fontScale } = useWindowDimensions();
  const hasLargeTexts = fontScale > 1.15;
  const { headers, genericHeaders } = useHeaderActions(actionID);
  const setHeight = useReportedHeight();
  const isOpen = useIsOpen();
  const LeftButton = mainScreen ? DrawerToggleButton : BackIcon;

  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[
        styles.header,
        { backgroundColor: Colors.backgroundColor },
        shadedHeader && getShadow(Colors.secondaryColor.background, 2),
      ]}
    >
      <LeftButton tintColor={Colors.primaryColor.background} />
      <Text
        accessibilityRole="header"
        // Large letters are large enough without the title's own size, and two lines fit.
        numberOfLines={hasLargeTexts ? 2 : 1}
        adjustsFontSizeToFit={width > 360}
        fontSize={hasLargeTexts ? 16 : 20}
        style={styles.title}
      >
        {checkNullString(headers?.headerTitle) ? I18n.t(title) : headers?.headerTitle}
      </Text>
      {isOpen && headers != null && (
        <HeaderOptionsMenu
          model={headers.model}
          modelId={headers.modelId}
          actions={headers.actions}
          genericActions={genericHeaders}
          options={headers.options}
          attachedFileScreenTitle={headers.attachedFileScreenTitle}
          disableMailMessages={headers.disableMailMessages}
          disablePrint={headers.disablePrint}
          disableJsonFields={headers.disableJsonFields}
          barcodeFieldname={headers.barcodeFieldname}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  header: { width: '100%', height: 56, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, marginRight: 8 },
});
