import { useNavigation, useTranslator } from '@yav/core';
import { Alert, RadioSelect } from '@yav/ui';
import { useState } from 'react';
import { ControlEntry, type FillingMethod } from './ControlEntry';

type FillingMethodAlertProps = {
  controlEntryId: number;
  visible: boolean;
  setVisible: (isVisible: boolean) => void;
};

/** Asks in which order the lines of an entry are to be filled, and opens the form. */
export function FillingMethodAlert({
  controlEntryId,
  visible,
  setVisible,
}: FillingMethodAlertProps) {
  const translator = useTranslator();
  const { navigate } = useNavigation();
  const [selectedMode, setSelectedMode] = useState<FillingMethod>();

  const close = () => {
    setSelectedMode(undefined);
    setVisible(false);
  };
  const openForm = () => {
    if (!selectedMode) return;
    close();
    navigate('ControlEntryFormScreen', { controlEntryId, selectedMode });
  };

  return (
    <Alert
      visible={visible}
      title={translator.t('Quality_FillingMethod')}
      cancelButtonConfig={{
        title: null,
        accessibilityLabel: translator.t('Base_Cancel'),
        onPress: close,
      }}
      confirmButtonConfig={{ title: null, disabled: !selectedMode, onPress: openForm }}
      translator={translator.t}
    >
      <RadioSelect
        direction="column"
        items={ControlEntry.getFillingMethods(translator)}
        onChange={setSelectedMode}
      />
    </Alert>
  );
}
