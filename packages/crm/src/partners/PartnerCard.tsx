import { usePictureImage, useSelector, useTypeHelpers } from '@yav/core';
import { ObjectCard, StarScore } from '@yav/ui';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { toCardText } from '../shared/toCardText';
import type { PartnerRecord } from './PartnerRecord';

type Text = string | null;

type PartnerCardProps = {
  partnerFullName?: Text;
  partnerReference?: Text;
  /** Of a contact. */
  partnerCompany?: Text;
  /** Stars; without a score there are none. */
  partnerScoring?: number | null;
  partnerAddress?: Text;
  partnerMobilePhone?: Text;
  partnerFixedPhone?: Text;
  partnerEmail?: Text;
  partnerPicture?: PartnerRecord['picture'];
  allProspectStatus?: { id: number }[] | null;
  partnerStatus?: PartnerRecord['partnerStatus'];
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

export function PartnerCard({
  partnerFullName,
  partnerReference,
  partnerCompany,
  partnerScoring,
  partnerAddress,
  partnerMobilePhone,
  partnerFixedPhone,
  partnerEmail,
  partnerPicture,
  allProspectStatus,
  partnerStatus,
  onPress,
  style,
}: PartnerCardProps) {
  const image = usePictureImage(partnerPicture);
  const { getItemColorFromIndex } = useTypeHelpers();
  const hasStatus = useSelector(({ appConfig }) => appConfig.crm?.crmProcessOnPartner === true);
  const statusColor = getItemColorFromIndex(allProspectStatus, partnerStatus)?.background;

  return (
    <ObjectCard
      image={image}
      upperTexts={{
        items: [
          { displayText: partnerFullName, isTitle: true },
          toCardText(partnerReference),
          {
            customComponent: <StarScore score={partnerScoring} showMissingStar />,
            hideIf: partnerScoring == null,
          },
          toCardText(partnerCompany, 'building-fill'),
        ],
      }}
      lowerTexts={{
        items: [
          toCardText(partnerAddress, 'geo-alt-fill'),
          toCardText(partnerMobilePhone, 'phone-fill'),
          toCardText(partnerFixedPhone, 'telephone-fill'),
          toCardText(partnerEmail, 'envelope-fill'),
        ],
      }}
      onPress={onPress}
      style={[
        hasStatus && partnerStatus != null && [styles.status, { borderLeftColor: statusColor }],
        style,
      ]}
    />
  );
}

const styles = StyleSheet.create({ status: { borderLeftWidth: 7 } });
