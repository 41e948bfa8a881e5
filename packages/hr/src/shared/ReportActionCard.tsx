import {
  type ServerRecord,
  type StoreAction,
  useDispatch,
  useFreshButton,
  useIsWriting,
  usePermitted,
  useSaveAside,
  useTranslator,
} from '@yav/core';
import { ActionCard } from '@yav/ui';
import type { ComponentProps } from 'react';
import { REPORT_STATUS } from './REPORT_STATUS';
import { useMayValidate } from './useMayValidate';

type ReportActionCardProps = Pick<ComponentProps<typeof ActionCard>, 'children'> & {
  model: string;
  report: { employee?: ServerRecord | null };
  /** As the report is shown. */
  statusSelect?: number | null;
  send: () => StoreAction;
  validate: () => StoreAction;
};

/** A report in a list, with its next step beside it for who may take it. */
export function ReportActionCard({
  model,
  report,
  statusSelect,
  send,
  validate,
  children,
}: ReportActionCardProps) {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const { readonly } = usePermitted({ modelName: model });
  const mayValidate = useMayValidate();
  const { save, isSaving } = useSaveAside((write: () => StoreAction) => dispatch(write()));
  // The report may have been changed on its details a moment ago.
  const isWaiting = useIsWriting() || isSaving;
  const isFresh = useFreshButton(statusSelect);
  const waits = statusSelect === REPORT_STATUS.WaitingValidation;
  return (
    <ActionCard
      translator={t}
      actionList={[
        {
          iconName: 'send-fill',
          helper: t('Hr_Send'),
          hidden: readonly || statusSelect !== REPORT_STATUS.Draft,
          isWrite: true,
          disabled: isWaiting,
          onPress: () => save(send),
        },
        {
          iconName: 'check-lg',
          helper: t('Hr_Validate'),
          hidden: readonly || !waits || !mayValidate(report),
          isWrite: true,
          disabled: isWaiting || isFresh,
          onPress: () => save(validate),
        },
      ]}
    >
      {children}
    </ActionCard>
  );
}
