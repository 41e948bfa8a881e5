import { PICTURE_LAYOUT, type ServerRecord, StatusCard, useBinaryPictureUri } from '@yav/core';
import { StarScore, useThemeColor } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';
import { MODEL } from '../models/MODEL';
import { toCardText } from '../shared/toCardText';

type Text = string | null;

type LeadsCardProps = {
  leadsFullname?: Text;
  leadsCompany?: Text;
  leadsAddress?: Text;
  /** The mobile one. */
  leadsPhoneNumber?: Text;
  leadsFixedPhone?: Text;
  leadsEmail?: Text;
  leadScoring?: number | null;
  leadVersion?: number;
  leadsId?: number;
  /** They give the status its colour. */
  allLeadStatus?: ServerRecord[] | null;
  leadsStatus?: ServerRecord | null;
  isDoNotSendEmail?: boolean | null;
  isDoNotCall?: boolean | null;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
};

/** A lead in a list, with its status at the edge. */
export function LeadsCard({
  leadsFullname,
  leadsCompany,
  leadsAddress,
  leadsPhoneNumber,
  leadsFixedPhone,
  leadsEmail,
  leadScoring,
  leadVersion,
  leadsId,
  allLeadStatus,
  leadsStatus,
  isDoNotSendEmail,
  isDoNotCall,
  style,
  onPress,
}: LeadsCardProps) {
  const getPictureUri = useBinaryPictureUri();
  const { errorColor } = useThemeColor();
  const refused = { color: errorColor.background };
  /** A way to reach the lead that he refuses is crossed out. */
  const toWay = (text: Text | undefined, icon: string, crossedIcon: string, isRefused: unknown) =>
    isRefused === true
      ? { ...toCardText(text, crossedIcon), ...refused, style: refused }
      : toCardText(text, icon);
  return (
    <StatusCard
      status={{ record: leadsStatus, among: allLeadStatus }}
      onPress={onPress}
      style={style}
      image={{
        ...PICTURE_LAYOUT,
        source: getPictureUri(leadsId, leadVersion, MODEL.Lead),
        imageSize: { width: 80, height: 80 },
      }}
      upperTexts={{
        items: [
          { displayText: leadsFullname, isTitle: true },
          { customComponent: <StarScore score={leadScoring} showMissingStar size={14} /> },
          toCardText(leadsCompany, 'building-fill'),
          toCardText(leadsAddress, 'geo-alt-fill'),
          toWay(leadsPhoneNumber, 'phone-fill', 'telephone-x-fill', isDoNotCall),
          toWay(leadsFixedPhone, 'telephone-fill', 'telephone-x-fill', isDoNotCall),
          toWay(leadsEmail, 'envelope-fill', 'envelope-slash-fill', isDoNotSendEmail),
        ],
      }}
    />
  );
}
