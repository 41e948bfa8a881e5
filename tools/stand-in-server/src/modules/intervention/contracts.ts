import type { Records } from '../../suite/ServerModule.ts';
import { models } from './models.ts';

const ended = 4;
const ongoing = 3;

/** Guaranteed times are in hours. */
const rows = [
  { name: 'Full service for the city fleet', partner: 5, hours: [24, 48] },
  { name: 'Docking stations, day and night', partner: 5, hours: [2, 8] },
  { name: 'Yearly service', partner: 1, hours: [48, 96] },
  { name: 'Rental fleet in the season', partner: 2, hours: [12, 72] },
  { name: 'Trial month', partner: 1, hours: [72, 144], status: ended },
].map((row, index) => ({ id: index + 1, ...row }));

export const contractOf = (partner: number): number | null =>
  rows.find((row) => row.partner === partner)?.id ?? null;

export const contracts: Records = {
  [models.ContractVersion]: rows.map(({ id, status = ongoing }) => ({ id, statusSelect: status })),
  [models.Contract]: rows.map(({ id, name, partner, hours }) => ({
    id,
    name,
    partner,
    currentContractVersion: id,
    guaranteedInterventionTime: hours[0],
    guaranteedRecoveryTime: hours[1],
  })),
};
