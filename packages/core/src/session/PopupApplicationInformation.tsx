import { useThemeColor } from '@yav/ui';
import { BlockingPopup } from './BlockingPopup';

type PopupApplicationInformationProps = {
  visible?: boolean;
  /** Translation key. */
  textKey: string;
  onRefresh: () => void;
};

export function PopupApplicationInformation(props: PopupApplicationInformationProps) {
  const { cautionColor } = useThemeColor();
  return <BlockingPopup {...props} refreshColor={cautionColor} buttonWidth={225} />;
}
