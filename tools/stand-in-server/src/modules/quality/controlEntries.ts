/*
 * Builds the control entries that the server starts with, from short rows that say how far each
 * check has come. Each row is crossed with the lines of its plan to give samples and, in each
 * sample, one line per plan line. The results aren't written by hand: the findings give the result
 * of a line, and the lines give that of the sample. The last part lays the nested entries out as
 * flat lists, one per model, tied together by ids.
 */
import { moment } from '../../suite/dates.ts';
import type { Records } from '../../suite/ServerModule.ts';
import { people } from '../base/users.ts';
import { planLines, planNames } from './controlPlans.ts';
import { models } from './models.ts';
import { type Findings, type Limits, lineResult, sampleResult } from './results.ts';

/**
 * The same numbers as in the selection for statusSelect in the definitions.
 */
const [draft, inProgress, completed, canceled] = [1, 2, 3, 4];
/**
 * Plan ids are places in the list of plans, counted from 1, so reordering the plans changes what
 * these mean.
 */
const [cityBike, wheel, frame] = [1, 2, 3];
const { demo, marie, tom } = people;

type EntryRow = {
  name: string;
  plan: number;
  inspector: number;
  /**
   * Days from today; the entry itself counts as created on the day before.
   */
  day: number;
  status: number;
  samples: number;
  /** So many lines have their findings, counted from the first sample's first line. */
  controlled?: number;
  /** The lines among them that aren't as they should be, by the same count. */
  faults?: number[];
};

/**
 * An entry's id is its place in this list. The test works on entry 2 and needs it to be without
 * findings, so new rows belong at the end.
 */
const rows: EntryRow[] = [
  {
    name: 'City bikes for La Rochelle',
    plan: cityBike,
    inspector: demo,
    day: 0,
    status: inProgress,
    samples: 3,
    controlled: 5,
    faults: [2],
  },
  {
    name: 'Rear wheels, morning shift',
    plan: wheel,
    inspector: demo,
    day: 0,
    status: draft,
    samples: 2,
  },
  {
    name: 'Frames 54 cm',
    plan: frame,
    inspector: marie,
    day: 0,
    status: inProgress,
    samples: 4,
    controlled: 7,
  },
  {
    name: 'Front wheels with dynamo hub',
    plan: wheel,
    inspector: tom,
    day: 0,
    status: inProgress,
    samples: 12,
    controlled: 30,
    faults: [4, 16],
  },
  {
    name: 'City bikes for the shop',
    plan: cityBike,
    inspector: marie,
    day: -1,
    status: completed,
    samples: 3,
    controlled: 12,
  },
  {
    name: 'Frames 58 cm',
    plan: frame,
    inspector: demo,
    day: -1,
    status: completed,
    samples: 2,
    controlled: 6,
    faults: [3],
  },
  {
    name: 'Rear wheels, returned',
    plan: wheel,
    inspector: tom,
    day: -3,
    status: canceled,
    samples: 2,
    controlled: 1,
  },
  {
    name: 'City bikes for Bristol',
    plan: cityBike,
    inspector: demo,
    day: -6,
    status: completed,
    samples: 2,
    controlled: 8,
  },
  {
    name: 'Frames for the cargo bikes',
    plan: frame,
    inspector: marie,
    day: 2,
    status: draft,
    samples: 3,
  },
];

/** Which of the custom fields a line shows: the measure, or how it looks. */
const kindOf = ({ minimum }: Limits) => (minimum === undefined ? 'look' : 'measure');

function findingsOf(limits: Limits, isFaulty: boolean): Findings {
  const { minimum, maximum } = limits;
  // Compares with undefined because 0 is a real limit, as for the side play of a wheel.
  if (minimum === undefined || maximum === undefined) return { look: isFaulty ? 'flaw' : 'good' };
  const middle = (minimum + maximum) / 2;
  // A good measure lies halfway between the limits, a faulty one above the maximum by a tenth of
  // that middle. Brake force from 180 to 260 gives 220 when good and 282 when faulty.
  return { measure: isFaulty ? maximum + middle / 10 : middle };
}

const entries = rows.map((row, entryIndex) => {
  const { plan, samples, controlled = 0, faults = [] } = row;
  // The order of the plan lines decides which place in the count each line gets.
  const ofPlan = planLines.filter(({ controlPlan }) => controlPlan === plan);
  // Sample ids are the entry's id times 100 plus the sample's number, so entry 4 has 401 to 412.
  // They stay distinct up to 100 samples per entry.
  return {
    id: entryIndex + 1,
    row,
    samples: Array.from({ length: samples }, (_, sampleIndex) => ({
      id: (entryIndex + 1) * 100 + sampleIndex + 1,
      number: sampleIndex + 1,
      lines: ofPlan.map((planLine, lineIndex) => {
        // Counts from 0 through the samples, line by line. With the four lines of a city bike,
        // place 2 is the third line of the first sample, and five controlled lines reach the first
        // line of the second.
        const place = sampleIndex * ofPlan.length + lineIndex;
        // A fault at or beyond the controlled count has no effect, since such a line gets no
        // findings at all.
        const findings = place < controlled ? findingsOf(planLine, faults.includes(place)) : {};
        // The findings are stored as JSON text together with the kind, which the custom fields
        // below use to show either the measure or the look.
        return {
          name: planLine.name,
          controlPlanLine: planLine.id,
          entryAttrs: JSON.stringify({ kind: kindOf(planLine), ...findings }),
          resultSelect: lineResult(planLine, findings),
        };
      }),
    })),
  };
});

/**
 * The spread comes last, so a field can add to these settings or replace them.
 */
const customField = (name: string, title: string, type: string, more = {}) => ({
  name,
  title,
  type,
  model: models.ControlEntryPlanLine,
  modelField: 'entryAttrs',
  isVisibleInMobileApp: true,
  roles: [],
  ...more,
});

/**
 * Keeps the order of the plan lines, on which the equal ids below rest.
 */
const characteristics = planLines.map(({ characteristic }) => characteristic);

/**
 * Besides the records, this describes the custom fields kept in entryAttrs; their names must match
 * the keys of the findings. The minute of createdOn is 10 plus the id, so entry 1 gets 15:11, and
 * up to id 49 the time stays valid.
 */
export const controlEntries: Records = {
  [models.Characteristic]: characteristics.map((name) => ({ name })),
  [models.ControlPlan]: planNames.map((name) => ({ name })),
  // Each plan line has a characteristic of its own, with the same id.
  [models.ControlPlanLine]: planLines.map((line) => ({ ...line, characteristic: line.id })),
  [models.ControlEntry]: entries.map(({ id, row }) => ({
    id,
    name: row.name,
    controlPlan: row.plan,
    inspector: row.inspector,
    statusSelect: row.status,
    sampleCount: row.samples,
    entryDateTime: moment(row.day, '07:45'),
    createdOn: moment(row.day - 1, `15:${10 + id}`),
  })),
  [models.ControlEntrySample]: entries.flatMap(({ id: controlEntry, row, samples }) =>
    samples.map(({ id, number, lines }) => ({
      id,
      controlEntry,
      entrySampleNbr: number,
      fullName: `${row.name} - ${number}`,
      resultSelect: sampleResult(lines.map(({ resultSelect }) => resultSelect)),
    })),
  ),
  [models.ControlEntryPlanLine]: entries.flatMap(({ samples }) =>
    samples.flatMap(({ id, lines }) => lines.map((line) => ({ ...line, controlEntrySample: id }))),
  ),
  [models.MetaJsonField]: [
    customField('kind', 'Kind', 'string', { hidden: true }),
    customField('measure', 'Measure', 'decimal', { scale: 2, showIf: "kind == 'measure'" }),
    customField('look', 'Look', 'string', {
      showIf: "kind == 'look'",
      isSelectionField: true,
      selectionList: [
        { value: 'good', title: 'As it should be', order: 1 },
        { value: 'flaw', title: 'With a flaw', order: 2 },
      ],
    }),
    customField('remark', 'Remark', 'string', { widgetAttrs: '{"multiline":true}' }),
  ].map((field, index) => ({ id: 9001 + index, sequence: index + 1, ...field })),
};
