import { useThemeColor } from '@yav/ui';
import type { TextKey } from '../translations/TextTable';
import { BlockingPopup } from './BlockingPopup';

type PopupApplicationInformationProps = {
  visible?: boolean;
  textKey: TextKey;
  onRefresh: () => void;
};

export function PopupApplicationInformation(props: PopupApplicationInformationProps) {
  const { cautionColor } = useThemeColor();
  return <BlockingPopup {...props} refreshColor={cautionColor} buttonWidth={225} />;
}
