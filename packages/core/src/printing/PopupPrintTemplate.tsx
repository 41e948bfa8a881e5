import { Alert } from '@yav/ui';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showDeviceToast } from '../device/showDeviceToast';
import { openFileInExternalApp } from '../files/openFileInExternalApp';
import { useFileSession } from '../files/useFileSession';
import { useBlockedApp } from '../screens/useBlockedApp';
import type { RecordReference } from '../server/RecordReference';
import { useTranslator } from '../translations/useTranslator';
import type { ServerRecord } from '../values/records';
import { getPrintedFileName } from './getPrintedFileName';
import { PrintTemplateSearchBar } from './PrintTemplateSearchBar';
import { fetchActionPrint, fetchFileToPrint, type PrintActionResult } from './printingApi';

type PopupPrintTemplateProps = RecordReference & { visible?: boolean; onClose: () => void };

/** Gives a function that opens a printed file, or says why there is none. */
function usePrintedFile() {
  const session = useFileSession();
  const translator = useTranslator();

  return ({ fileName: path, error }: PrintActionResult) => {
    const fileName = path && getPrintedFileName(path);
    if (path && fileName) {
      void openFileInExternalApp({ fileName, path: path.replace(/^\/+/, '') }, session, translator);
    } else {
      const message = path ? translator.t('Auth_CannotOpenFile') : (error ?? '');
      showDeviceToast('error', translator.t('Base_Error'), message);
    }
  };
}

/** Prints a record; asks for the template first when the server offers several. */
export function PopupPrintTemplate({
  visible = false,
  onClose,
  model,
  modelId,
}: PopupPrintTemplateProps) {
  const { t } = useTranslator();
  const openPrintedFile = usePrintedFile();
  const [templateIds, setTemplateIds] = useState<number[]>([]);
  const [template, setTemplate] = useState<ServerRecord | null>(null);
  const [isPrinting, setIsPrinting] = useState(false);
  const isOffering = templateIds.length > 0;
  useBlockedApp(visible && !isOffering);
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = visible;
    return () => {
      isOpen.current = false;
    };
  }, [visible]);

  /** After the user closed the pop-up, no answer opens a file any more. */
  const finish = (result: PrintActionResult) => {
    if (!isOpen.current) return;
    openPrintedFile(result);
    onClose();
  };
  const giveUp = () =>
    finish({ error: `${t('Base_Failed_To')} ${t('Base_Print').toLowerCase()}.` });

  // biome-ignore lint/correctness/useExhaustiveDependencies: one question for each record.
  useEffect(() => {
    if (!visible) return;
    fetchActionPrint({ id: modelId, model }).then((result) => {
      if (result.templateSet?.length) setTemplateIds(result.templateSet);
      else finish(result);
    }, giveUp);
  }, [visible, model, modelId]);

  const print = () => {
    setIsPrinting(true);
    fetchFileToPrint({ id: modelId, model, printingTemplate: template }).then(finish, giveUp);
  };

  return (
    <Alert
      visible={visible && isOffering}
      title={t('Base_Print')}
      cancelButtonConfig={{ onPress: onClose }}
      confirmButtonConfig={{ onPress: print, disabled: isPrinting || !template }}
      translator={t}
    >
      <View style={styles.choice}>
        <PrintTemplateSearchBar
          idList={templateIds}
          defaultValue={template}
          onChange={setTemplate}
        />
      </View>
    </Alert>
  );
}

// Room for the list that drops down from the field.
const styles = StyleSheet.create({ choice: { width: '100%', height: 220, flexShrink: 1 } });
