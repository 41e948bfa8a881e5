import type { ChipSelectItem, ThemeColors } from '@yav/ui';
import type { TextTranslator } from '../translations/useTranslator';

const status = { all: 'all', comment: 'comment', notification: 'notification' } as const;

function getSelectionItems(
  translator: TextTranslator,
  Colors: ThemeColors,
  chosenItems?: ChipSelectItem[] | null,
): ChipSelectItem[] {
  const chosenKey = chosenItems?.[0]?.key;
  return [
    { key: status.all, title: translator.t('Base_All'), color: Colors.primaryColor },
    { key: status.comment, title: translator.t('Base_Comments'), color: Colors.infoColor },
    {
      key: status.notification,
      title: translator.t('Base_Notifications'),
      color: Colors.plannedColor,
    },
  ].map((item) => ({ ...item, isActive: item.key === chosenKey }));
}

/** The kinds of messages, and the chips that choose among them. */
export const MailMessageType = { status, getSelectionItems };
