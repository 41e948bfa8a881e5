/*
 * Turns the equipment set of an intervention into a list of ids; a null or absent set gives an
 * empty list.
 */
import type { InterventionRecord } from '../interventions/InterventionRecord';

export const getLinkedIds = ({ equipmentSet }: InterventionRecord) =>
  (equipmentSet ?? []).map(({ id }) => id);
