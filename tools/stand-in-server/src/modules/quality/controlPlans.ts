/*
 * Lists the control plans and flattens them into plan lines that know their plan. Plans and lines
 * are both numbered by place, so the order here decides the ids that the control entries use.
 */
import type { Limits } from './results.ts';

type PlanLine = Limits & { name: string; characteristic: string };

/**
 * The unit goes only into the name, as in "Brake force, 180 to 260 N".
 */
const measured = (characteristic: string, minimum: number, maximum: number, unit: string) => ({
  characteristic,
  minimum,
  maximum,
  name: `${characteristic}, ${minimum} to ${maximum} ${unit}`,
});

/**
 * Has no limits, which marks the line as judged by its look.
 */
const seen = (characteristic: string, name: string): PlanLine => ({ characteristic, name });

const plans: Array<{ name: string; lines: PlanLine[] }> = [
  {
    name: 'City bike, final check',
    lines: [
      measured('Brake force', 180, 260, 'N'),
      measured('Tyre pressure', 3.5, 4.5, 'bar'),
      measured('Torque of the stem', 5, 7, 'Nm'),
      seen('Paint', 'Paint without scratches'),
    ],
  },
  {
    name: 'Wheel, after truing',
    lines: [
      measured('Spoke tension', 90, 120, 'kgf'),
      measured('Side play', 0, 0.5, 'mm'),
      seen('Rim joint', 'Rim joint closed'),
    ],
  },
  {
    name: 'Steel frame, after welding',
    lines: [
      measured('Head tube angle', 71.5, 72.5, '°'),
      measured('Width of the rear end', 134.5, 135.5, 'mm'),
      seen('Weld seams', 'Weld seams without pores'),
    ],
  },
];

const allLines = plans.flatMap(({ lines }, index) =>
  lines.map((line) => ({ ...line, controlPlan: index + 1 })),
);

/**
 * Ids run on across the plans: 1 to 4, then 5 to 7, then 8 to 10.
 */
export const planLines = allLines.map((line, index) => ({ ...line, id: index + 1 }));

export const planNames = plans.map(({ name }) => name);
