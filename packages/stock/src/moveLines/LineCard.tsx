/*
 * Draws one line as a bordered card: the product name first, then the quantities, the location
 * texts, the locker and the tracking number. The caller passes the quantities as finished texts
 * and their titles as keys, which are translated here. The remaining card props are spread first,
 * so what is set here wins over them, while the caller's style comes last and can override the
 * border.
 */
import { checkNullString, type TextKey, useTranslator } from '@yav/core';
import { type Color, ObjectCard, type ObjectCardLayout, type ObjectCardText } from '@yav/ui';
import { StyleSheet } from 'react-native';

type LineCardProps = Pick<ObjectCardLayout, 'lowerBadges' | 'onPress' | 'style'> & {
  productName?: string;
  /** Each with its title, and the text that tells it. */
  quantities: [title: TextKey, text: string][];
  /** Tells how far the line is done. */
  frameColor: Color;
  /** Between quantities and locker. */
  locationTexts?: ObjectCardText[];
  /**
   * Hidden when checkNullString finds it empty.
   */
  locker?: string | null;
  /**
   * Hidden only when null or undefined, so an empty string still shows its title.
   */
  trackingNumberSeq?: string | null;
};

/** The line of a stock move or of an inventory. */
export function LineCard({
  productName,
  quantities,
  frameColor,
  locationTexts = [],
  locker,
  trackingNumberSeq,
  style,
  ...card
}: LineCardProps) {
  const { t } = useTranslator();
  return (
    <ObjectCard
      {...card}
      iconLeftMargin={8}
      style={[styles.card, { borderColor: frameColor.background }, style]}
      upperTexts={{
        items: [
          { displayText: productName, isTitle: true, numberOfLines: null },
          ...quantities.map(([title, text]) => ({
            displayText: text,
            indicatorText: `${t(title)} :`,
          })),
          ...locationTexts,
          {
            displayText: locker,
            indicatorText: `${t('Stock_Locker')} :`,
            iconName: 'geo-alt-fill',
            hideIf: checkNullString(locker),
          },
          {
            displayText: trackingNumberSeq,
            indicatorText: `${t('Stock_TrackingNumber')} :`,
            iconName: 'qr-code',
            hideIf: trackingNumberSeq == null,
          },
        ],
      }}
    />
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1.5 },
});
