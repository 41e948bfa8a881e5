import { day } from '../../suite/dates.ts';
import type { Records, Row } from '../../suite/ServerModule.ts';
import { visits } from './interventions.ts';
import { models } from './models.ts';
import { finished, planned } from './statuses.ts';

/** The field that holds the answer of each kind of question. */
export const answerFields: Record<string, string> = {
  advancedMonitoring: 'advancedMonitoringAnswer',
  checkbox: 'checkboxAnswer',
  date: 'dateAnswer',
  measure: 'measureAnswer',
  picture: 'pictureAnswer',
  signature: 'signatureAnswer',
  text: 'textAnswer',
  list: 'listAnswer',
};

const states = { good: 1, worn: 2, broken: 3 };
const units = { celsius: 7001, bar: 7002 };
const files = { plate: 7001, signature: 7002 };

type Question = {
  title: string;
  kind: string;
  answer?: unknown;
  /** Asked only after one of these answers to the question before it. */
  after?: number[];
  more?: Row;
};

const required = { isRequired: true };

const ranges: Array<{ title: string; isOfEquipment?: true; questions: Question[] }> = [
  {
    title: 'Arrival',
    questions: [
      {
        title: 'Where do you come from?',
        kind: 'advancedMonitoring',
        answer: 'office',
        more: required,
      },
      {
        title: 'Is the place safe?',
        kind: 'checkbox',
        answer: true,
        more: { ...required, checkboxName: 'Power is off, the area is marked' },
      },
      {
        title: 'Before you begin',
        kind: 'indication',
        more: { indicationText: 'Ask the client for the key, and tell when the station is back.' },
      },
    ],
  },
  {
    title: 'Check',
    isOfEquipment: true,
    questions: [
      {
        title: 'General state',
        kind: 'list',
        answer: states.good,
        more: { ...required, answerValueList: Object.values(states) },
      },
      {
        title: 'What has to be exchanged?',
        kind: 'text',
        after: [states.worn, states.broken],
        more: required,
      },
      {
        title: 'Temperature inside',
        kind: 'measure',
        answer: -4,
        more: { desiredUnit: units.celsius, indication: 'In winter it may lie below zero.' },
      },
      { title: 'Pressure', kind: 'measure', answer: 4.5, more: { desiredUnit: units.bar } },
      { title: 'Photo of the type plate', kind: 'picture', answer: files.plate },
    ],
  },
  {
    title: 'Departure',
    questions: [
      { title: 'Next service', kind: 'date', answer: day(180) },
      {
        title: 'Remarks for the office',
        kind: 'text',
        answer: 'All is well.',
        more: { isPrivate: true },
      },
      {
        title: 'Signature of the client',
        kind: 'signature',
        answer: files.signature,
        more: required,
      },
    ],
  },
];

const questionRows: Row[] = [];

for (const { id: intervention, status } of visits) {
  for (const [rangeIndex, { questions }] of ranges.entries()) {
    const interventionRange = intervention * 10 + rangeIndex;
    const isDone = status === finished || (status !== planned && rangeIndex === 0);
    for (const [index, { title, kind, answer, after, more }] of questions.entries()) {
      const id = interventionRange * 10 + index;
      const isAnswered = isDone && answer !== undefined;
      questionRows.push({
        id,
        title,
        interventionRange,
        orderSeq: index + 1,
        answerTypeSelect: kind,
        isAnswered,
        isConditional: after !== undefined,
        conditionalInterventionQuestion: after ? id - 1 : null,
        conditionalAnswerValueSet: after ?? [],
        ...(isAnswered && { [answerFields[kind]]: answer }),
        ...more,
      });
    }
  }
}

const picture = (id: number, fileName: string, drawing: string) => ({
  id,
  fileName,
  fileType: 'image/png',
  drawing,
});

export const surveys: Records = {
  [models.MetaFile]: [
    picture(files.plate, 'Type plate.png', 'workshop'),
    picture(files.signature, 'Signature.png', 'logo'),
  ],
  [models.Unit]: [
    { id: units.celsius, name: '°C' },
    { id: units.bar, name: 'bar' },
  ],
  [models.AnswerValue]: [
    { id: states.good, name: 'Good' },
    { id: states.worn, name: 'Worn' },
    { id: states.broken, name: 'Broken' },
  ],
  [models.Range]: ranges.map(({ title }, index) => ({ id: index + 1, title })),
  [models.InterventionRange]: visits.flatMap(({ id: intervention, equipment }) =>
    ranges.map(({ isOfEquipment }, index) => ({
      id: intervention * 10 + index,
      intervention,
      rangeVal: index + 1,
      orderSeq: index + 1,
      equipment: (isOfEquipment && equipment[0]) || null,
    })),
  ),
  [models.InterventionQuestion]: questionRows,
};
