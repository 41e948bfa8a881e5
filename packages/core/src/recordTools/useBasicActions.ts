import { useCallback, useMemo, useRef, useState } from 'react';
import { fetchJsonFieldsOfModel } from '../customFields/customFieldApi';
import type { HeaderAction, HeaderOptions } from '../header/HeaderOptions';
import { fetchActionPrint } from '../printing/printingApi';
import { useNavigation } from '../screens/useNavigation';
import { useOnline } from '../server/onlineSlice';
import type { RecordReference } from '../server/RecordReference';
import { useAnswer } from '../server/useAnswer';
import { useTranslator } from '../translations/useTranslator';
import { isEmpty } from '../values/records';
import { checkNullString } from '../values/texts';
import { fetchModel } from './fetchModel';
import { useConnection } from './useConnection';
import { useRecordCounts } from './useRecordCounts';

const DOUBLE_TAP = 500;

type BasicActionsOptions = Omit<HeaderOptions, 'actions' | 'options' | 'headerTitle'>;

const hasBarcode = async (record: RecordReference, fieldname: string) =>
  !isEmpty((await fetchModel(record))?.[fieldname]);

async function hasJsonFields(modelName: string) {
  const reply = await fetchJsonFieldsOfModel({ modelName });
  return (reply?.data?.total ?? 0) > 0;
}

async function hasPrint({ model, modelId }: RecordReference) {
  const { templateSet, fileName } = await fetchActionPrint({ model, id: modelId });
  return Boolean(templateSet?.length || fileName);
}

/** What the server has for a record, as far as the screen offers it. */
function useRecordTools(
  record: RecordReference | null,
  { barcodeFieldname, disableJsonFields, disablePrint }: BasicActionsOptions,
) {
  const model = record?.model;
  const checkBarcode = useMemo(
    () => record && (() => hasBarcode(record, barcodeFieldname!)),
    [record, barcodeFieldname],
  );
  const checkJsonFields = useMemo(
    () => (model && !disableJsonFields ? () => hasJsonFields(model) : null),
    [model, disableJsonFields],
  );
  const checkPrint = useMemo(
    () => (record && !disablePrint ? () => hasPrint(record) : null),
    [record, disablePrint],
  );
  return {
    canShowBarcode: useAnswer(checkBarcode).answer ?? false,
    canEditJsonFields: useAnswer(checkJsonFields).answer ?? false,
    canPrint: useAnswer(checkPrint).answer ?? false,
  };
}

/** The header actions that every record has: files, messages, barcode, custom fields, print. */
export function useBasicActions({
  model,
  modelId,
  disableMailMessages = false,
  disablePrint = false,
  disableJsonFields = false,
  attachedFileScreenTitle,
  barcodeFieldname = 'barCode',
}: BasicActionsOptions) {
  const { t } = useTranslator();
  const navigation = useNavigation();
  const [isTemplateSelectorVisible, setIsTemplateSelectorVisible] = useState(false);
  const closePrintTemplateSelector = useCallback(() => setIsTemplateSelectorVisible(false), []);
  const askedForPrint = useRef(0);
  /** The server may have answered the first tap of a double one before the second. */
  const print = () => {
    const now = Date.now();
    if (Math.abs(now - askedForPrint.current) < DOUBLE_TAP) return;
    askedForPrint.current = now;
    setIsTemplateSelectorVisible(true);
  };

  const record = useMemo(
    () => (checkNullString(model) || modelId == null ? null : { model: model!, modelId }),
    [model, modelId],
  );
  const { attachments, unreadMessages } = useRecordCounts(record);
  const tools = useRecordTools(record, { barcodeFieldname, disableJsonFields, disablePrint });
  const isConnected = useConnection(tools.canEditJsonFields || tools.canPrint);
  const isOnline = useOnline().isEnabled && isConnected;

  const build = (key: string, action: Omit<HeaderAction, 'key'>): HeaderAction =>
    record ? { key, showInHeader: true, ...action } : { key, hideIf: true };

  return {
    attachedFilesAction: build('attachedFiles', {
      order: 10,
      title: t('Base_AttachedFiles'),
      iconName: 'paperclip',
      indicator: attachments ?? undefined,
      hideIf: attachments === 0,
      onPress: () =>
        navigation.navigate('AttachedFilesScreen', {
          ...record,
          screenTitle: attachedFileScreenTitle,
        }),
    }),
    mailMessagesAction: build('mailMessages', {
      order: 20,
      title: t('Base_MailMessages'),
      iconName: 'bell-fill',
      indicator: unreadMessages ?? undefined,
      hideIf: disableMailMessages,
      onPress: () => navigation.navigate('MailMessageScreen', record!),
    }),
    barcodeAction: build('barcode', {
      order: 30,
      title: t('Base_Barcode'),
      iconName: 'qr-code',
      hideIf: !tools.canShowBarcode,
      onPress: () => navigation.navigate('BarcodeDisplayScreen', { ...record!, barcodeFieldname }),
    }),
    jsonFieldsAction: build('metaJsonFields', {
      order: 30,
      title: t('Base_MetaJsonFields'),
      iconName: 'layout-text-window-reverse',
      hideIf: !tools.canEditJsonFields || !isOnline,
      onPress: () => navigation.navigate('JsonFieldScreen', record!),
    }),
    printAction: build('printTemplate', {
      order: 40,
      title: t('Base_Print'),
      iconName: 'printer-fill',
      hideIf: !tools.canPrint || !isOnline,
      onPress: print,
    }),
    isTemplateSelectorVisible,
    closePrintTemplateSelector,
  };
}
