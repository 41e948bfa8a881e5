/*
 * Describes how wheels, frames and bicycles are made, and turns that into the rows for work
 * centers, machines, process lines and their illustrated instructions. The nested processes are
 * flattened into processLines, and those again into files. Ids come from the place in each list,
 * so the sequence of the entries links the records with each other. orders.ts and
 * planManufOrder.ts read processes for the components and processLines for the steps.
 */
import type { Records } from '../../suite/ServerModule.ts';
import { models } from './models.ts';

/**
 * The place in the list gives the id, and steps refer to a center by its exact name.
 */
const workCenters = ['Wheel building', 'Frame building', 'Paint shop', 'Assembly'];
const machines = ['Truing stand', 'Mitring machine', 'Brazing bench', 'Spray booth'];

type Step = {
  name: string;
  workCenter: string;
  machine?: string;
  /**
   * Planned time for the step as a whole. It does not grow with the quantity of the order.
   */
  minutes: number;
  /** What the workers read and see about the step. */
  files: Array<[drawing: string, text: string]>;
};

/**
 * Component quantities are for one piece of the product. The steps are done in the sequence given.
 */
type Process = { steps: Step[]; components: Array<[code: string, qty: number]> };

/** How things are made, and of what, by the kind of product. */
export const processes: Record<'wheel' | 'frame' | 'bicycle', Process> = {
  wheel: {
    components: [
      ['RIM-700', 1],
      ['SPK-272', 1],
      ['RIM-TAPE', 2],
      ['TUB-700', 1],
    ],
    steps: [
      {
        name: 'Lace the wheel',
        workCenter: 'Wheel building',
        minutes: 90,
        files: [
          ['wheel', '<p>Three crosses. Start <b>right of the valve hole</b>.</p>'],
          ['drivetrain', '<p>Oil the threads, not the heads of the spokes.</p>'],
        ],
      },
      {
        name: 'Tension and true',
        workCenter: 'Wheel building',
        machine: 'Truing stand',
        minutes: 120,
        files: [['tyre', '<p>At most <b>0.3 mm</b> to either side. Tension 110 kgf.</p>']],
      },
    ],
  },
  frame: {
    components: [
      ['FRK-STEEL', 1],
      ['PNT-BLUE', 1],
    ],
    steps: [
      {
        name: 'Cut and mitre the tubes',
        workCenter: 'Frame building',
        machine: 'Mitring machine',
        minutes: 120,
        files: [['frame', '<p>Wear gloves. Deburr each tube on <b>both ends</b>.</p>']],
      },
      {
        name: 'Braze the frame',
        workCenter: 'Frame building',
        machine: 'Brazing bench',
        minutes: 180,
        files: [['workshop', '<p>Let the frame cool down on the bench.</p>']],
      },
      {
        name: 'Paint the frame',
        workCenter: 'Paint shop',
        machine: 'Spray booth',
        minutes: 60,
        files: [['accessory', '<p>Two coats, twenty minutes apart.</p>']],
      },
    ],
  },
  bicycle: {
    components: [
      ['FRM-STEEL-54', 1],
      ['WHL-FRONT-700', 1],
      ['WHL-REAR-700', 1],
      ['TYR-TERROIR-38', 2],
      ['CHN-11', 1],
      ['SAD-LEATHER', 1],
      ['HBR-RANDO', 1],
      ['BEL-BRASS', 1],
      ['GRS-100', 1],
    ],
    steps: [
      {
        name: 'Fit fork and drivetrain',
        workCenter: 'Assembly',
        minutes: 120,
        files: [['drivetrain', '<p>Grease the bottom bracket. Tighten to <b>40 Nm</b>.</p>']],
      },
      {
        name: 'Fit wheels and brakes',
        workCenter: 'Assembly',
        minutes: 90,
        files: [['brake', '<p>Keep grease away from the rotors.</p>']],
      },
      {
        name: 'Check and adjust',
        workCenter: 'Assembly',
        minutes: 60,
        files: [['bicycle', '<p>Ride one lap in the yard before you sign.</p>']],
      },
    ],
  },
};

/**
 * A step without a machine gets null. A name must be spelled as in its list, because an unknown
 * one would give 0, an id that no record has.
 */
const idOf = (names: string[], name: string | undefined): number | null =>
  name ? names.indexOf(name) + 1 : null;

/**
 * One list over all kinds, in the sequence of processes: wheel steps have ids 1 and 2, frame steps
 * 3 to 5, bicycle steps 6 to 8. The operations refer to these ids, so a step added to the wheel
 * moves the others up. The priority starts anew for each kind with 10, 20, 30.
 */
export const processLines = Object.entries(processes).flatMap(([kind, { steps }]) =>
  steps.map((step, index) => ({
    kind,
    name: step.name,
    minutes: step.minutes,
    priority: (index + 1) * 10,
    workCenter: idOf(workCenters, step.workCenter),
    machine: idOf(machines, step.machine),
    files: step.files,
  })),
);

const files = processLines.flatMap((line, index) =>
  line.files.map(([drawing, description], place) => ({
    prodProcessLine: index + 1,
    sequence: place + 1,
    drawing,
    description,
  })),
);

const firstFile = 2001;

/**
 * Takes the letter first and returns the function for map, which yields codes such as W1 or M3.
 */
const coded = (letter: string) => (name: string, index: number) => ({
  id: index + 1,
  code: `${letter}${index + 1}`,
  name,
});

/**
 * Descriptions and image files are built from the same list, so an equal index joins them: the
 * third description, for truing, points to image 2003, named Step 3.png. That number counts files
 * and not steps. Minutes and machine are left out of the process line rows; they reach the
 * operations through plannedOperation.
 */
export const processRecords: Records = {
  [models.WorkCenter]: workCenters.map(coded('W')),
  [models.Machine]: machines.map(coded('M')),
  [models.ProdProcessLine]: processLines.map(({ name, priority, workCenter }, index) => ({
    id: index + 1,
    name,
    priority,
    workCenter,
  })),
  [models.ObjectDescription]: files.map(({ drawing, ...file }, index) => ({
    ...file,
    image: firstFile + index,
  })),
  [models.MetaFile]: files.map(({ drawing }, index) => ({
    id: firstFile + index,
    fileName: `Step ${index + 1}.png`,
    fileType: 'image/png',
    drawing,
    tint: index,
  })),
};
