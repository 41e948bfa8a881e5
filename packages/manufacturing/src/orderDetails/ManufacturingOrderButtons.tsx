/*
 * Offers a button for each status change that is open to an order in its present status. A table
 * of steps is filtered by that status, and each button left over sends the order's id, version and
 * target status through `updateStatusOfManufOrder`. Nothing is drawn for a read-only user or a
 * status without a next step.
 */
import {
  SaveButton,
  type TextKey,
  usePermitted,
  useTranslator,
  useTypes,
  type ValueName,
} from '@yav/core';
import { ButtonRow, useThemeColor } from '@yav/ui';
import { MODEL } from '../models/MODEL';
import type { ManufOrderRecord } from '../orders/ManufOrderRecord';
import { updateStatusOfManufOrder } from '../orders/manufacturingOrderSlice';

type Step = {
  from: ValueName<'ManufOrder'>;
  to: ValueName<'ManufOrder'>;
  title: TextKey;
  iconName: string;
  isQuiet?: true;
};

/**
 * Statuses are kept by name and turned into the server's values through the loaded selection. Only
 * InProgress has two ways on, StandBy and Finished, so its buttons share a row at 45% each; a
 * single button takes 90%.
 */
const STEPS: Step[] = [
  { from: 'Planned', to: 'InProgress', title: 'Base_Start', iconName: 'play-fill' },
  {
    from: 'InProgress',
    to: 'StandBy',
    title: 'Base_Pause',
    iconName: 'pause-fill',
    isQuiet: true,
  },
  { from: 'InProgress', to: 'Finished', title: 'Base_Finish', iconName: 'power' },
  { from: 'StandBy', to: 'InProgress', title: 'Base_Continue', iconName: 'skip-end-fill' },
];

/** Leads the order to its next status. */
export function ManufacturingOrderButtons({ order }: { order: ManufOrderRecord }) {
  const { t } = useTranslator();
  const { secondaryColor } = useThemeColor();
  const statuses = useTypes().ManufOrder?.statusSelect;
  const { readonly } = usePermitted({ modelName: MODEL.ManufOrder });
  const steps = STEPS.filter(({ from }) => statuses?.[from] === order.statusSelect);
  if (readonly || steps.length === 0) return null;

  return (
    <ButtonRow>
      {steps.map(({ to, title, iconName, isQuiet }) => (
        <SaveButton
          key={to}
          title={t(title)}
          iconName={iconName}
          color={isQuiet ? secondaryColor : undefined}
          width={steps.length > 1 ? '45%' : '90%'}
          write={() =>
            updateStatusOfManufOrder({
              manufOrderId: order.id,
              manufOrderVersion: order.version,
              targetStatus: statuses?.[to],
            })
          }
        />
      ))}
    </ButtonRow>
  );
}
