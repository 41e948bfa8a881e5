/*
 * Shows an operation's dates on the shared card, which is told the record's type.
 */
import { WorkDatesCard } from '../shared/WorkDatesCard';
import type { OperationOrderRecord } from './OperationOrderRecord';

export const OperationOrderDatesCard = ({ operation }: { operation: OperationOrderRecord }) => (
  <WorkDatesCard type="OperationOrder" record={operation} />
);
