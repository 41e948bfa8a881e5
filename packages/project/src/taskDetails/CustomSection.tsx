/*
 * Shows one group of a task's custom fields as a foldable section, with a popup to change them.
 * The inline form is for reading only, and the pencil opens CustomFieldPopup on the same field and
 * task. A save there calls onRefresh, the owner answers with another refreshKey, and the inline
 * form is mounted anew under that key.
 */
import { CustomFieldForm, type TextKey, usePermitted } from '@yav/core';
import { HorizontalRule } from '@yav/ui';
import { useState } from 'react';
import { MODEL } from '../models/MODEL';
import { CustomFieldPopup } from './CustomFieldPopup';
import { SectionHeader } from './SectionHeader';

type CustomSectionProps = {
  titleKey: TextKey;
  /** The field of the task that holds the values. */
  fieldType: string;
  visible?: boolean;
  modelId: number;
  /** Another one reads the values anew. */
  refreshKey: number;
  onRefresh: () => void;
};

export function CustomSection({
  titleKey,
  fieldType,
  visible = true,
  modelId,
  refreshKey,
  onRefresh,
}: CustomSectionProps) {
  // Without the right to change tasks the pencil is left out, and with it the way into the popup.
  const { readonly } = usePermitted({ modelName: MODEL.ProjectTask });
  const [isExpanded, setIsExpanded] = useState(true);
  const [isEditing, setIsEditing] = useState(false);
  // Must stay below the hooks: visible can change between renders, and React needs the same hooks
  // in the same order each time.
  if (!visible) return null;
  return (
    <>
      <SectionHeader
        titleKey={titleKey}
        expanded={isExpanded}
        onPress={() => setIsExpanded(!isExpanded)}
        onEdit={() => setIsEditing(true)}
        showEdit={!readonly}
      />
      {isExpanded && (
        <>
          <CustomFieldForm
            key={refreshKey}
            model={MODEL.ProjectTask}
            modelId={modelId}
            fieldType={fieldType}
            readonly
            isInline
          />
          <HorizontalRule />
        </>
      )}
      <CustomFieldPopup
        visible={isEditing}
        titleKey={titleKey}
        fieldType={fieldType}
        projectTaskId={modelId}
        onClose={() => setIsEditing(false)}
        onSave={onRefresh}
      />
    </>
  );
}
