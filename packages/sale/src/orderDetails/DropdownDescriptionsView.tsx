/*
 * Shows an order's description and internal note as read-only HTML, each under its own title. Both
 * go through one list of titles and texts, which is filtered first, so an empty note leaves no
 * lone title behind.
 */
import { checkNullString, type TextKey, useTranslator } from '@yav/core';
import { HtmlInput, Label, Text } from '@yav/ui';
import { Fragment } from 'react';
import { View } from 'react-native';

type DropdownDescriptionsViewProps = {
  /** HTML. */
  description?: string | null;
  /** HTML. */
  internalNote?: string | null;
};

export function DropdownDescriptionsView({
  description,
  internalNote,
}: DropdownDescriptionsViewProps) {
  const { t } = useTranslator();
  const notes: [TextKey, string | null | undefined][] = [
    ['Base_Description', description],
    ['Sale_InternalNote', internalNote],
  ];
  // With both notes empty the list has length 0, and a single info label stands in for the view.
  const shownNotes = notes.filter(([, html]) => !checkNullString(html));
  if (shownNotes.length === 0) return <Label type="info" message={t('Sale_NoDescription')} />;
  return (
    <View>
      {shownNotes.map(([title, html]) => (
        <Fragment key={title}>
          <Text writingType="important">{`${t(title)} :`}</Text>
          <HtmlInput defaultInput={html} readonly />
        </Fragment>
      ))}
    </View>
  );
}
