import { DropdownCardSwitch } from '@yav/ui';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { TextKey } from '../translations/TextTable';
import { useTranslator } from '../translations/useTranslator';

type FoldedCardsProps = { cards: [title: TextKey, content: ReactNode, iconName?: string][] };

/** The further parts of a record's details, all closed at first, one open at a time. */
export function FoldedCards({ cards }: FoldedCardsProps) {
  const { t } = useTranslator();
  return (
    <DropdownCardSwitch
      styleTitle={styles.title}
      dropdownItems={cards.map(([title, content, iconName]) => ({
        key: title,
        title: t(title),
        childrenComp: content,
        iconName,
      }))}
    />
  );
}

const styles = StyleSheet.create({ title: { fontWeight: 'bold' } });
