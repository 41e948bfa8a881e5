import {
  type Navigation,
  SaveButton,
  type TextKey,
  usePermitted,
  useSelector,
  useTranslator,
  useTypes,
  type ValueName,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { InventoryRecord } from './InventoryRecord';
import { updateInventory } from './inventorySlice';

type Step = {
  from: ValueName<'Inventory'>;
  to: ValueName<'Inventory'>;
  title: TextKey;
  iconName: string;
  leave: (navigation: Navigation, inventoryId: number) => void;
};

const leaveStack = (navigation: Navigation) => navigation.popToTop();

const STEPS: Step[] = [
  {
    from: 'Planned',
    to: 'InProgress',
    title: 'Base_Start',
    iconName: 'play-fill',
    leave: ({ navigate }, inventoryId) =>
      navigate('InventoryStartedDetailsScreen', { inventoryId }),
  },
  {
    from: 'InProgress',
    to: 'Completed',
    title: 'Base_Complete',
    iconName: 'check-lg',
    leave: leaveStack,
  },
  {
    from: 'Completed',
    to: 'Validated',
    title: 'Base_Validate',
    iconName: 'check-lg',
    leave: leaveStack,
  },
];

/** Leads the inventory to its next status. */
export function InventoryButtons({ inventory }: { inventory: InventoryRecord }) {
  const { t } = useTranslator();
  const statuses = useTypes().Inventory?.statusSelect;
  const { readonly } = usePermitted({ modelName: MODEL.Inventory });
  const isValidationForbidden = useSelector(
    ({ appConfig }) => appConfig.mobileSettings?.isInventoryValidationEnabled === false,
  );
  const { id: inventoryId, version, statusSelect } = inventory;
  const step = STEPS.find(({ from }) => statuses?.[from] === statusSelect);
  if (readonly || !step || (step.to === 'Validated' && isValidationForbidden)) return null;

  return (
    <SaveButton
      title={t(step.title)}
      iconName={step.iconName}
      write={() => updateInventory({ inventoryId, version, status: statuses?.[step.to] })}
      leave={(navigation) => step.leave(navigation, inventoryId)}
    />
  );
}
