import { initSelections } from '@yav/core';
import { intervention_typeObjects } from '../models/intervention_typeObjects';
import { QuestionType } from './QuestionType';

const [ANSWERED, REQUIRED, INFO, CONDITIONAL, DEFAULT, HIDDEN] = [1, 2, 3, 4, 5, 6];
const after = { isConditional: true, conditionalAnswerValueSet: [{ id: 2 }, { id: 3 }] };
const answered = (id: number) => ({ id: 9, listAnswer: { id } });

beforeAll(() => initSelections(intervention_typeObjects));

test.each([
  [ANSWERED, { ...after, isAnswered: true }, undefined],
  [HIDDEN, { ...after, isRequired: true }, undefined],
  [HIDDEN, after, answered(1)],
  [HIDDEN, { isConditional: true }, { id: 9 }],
  [CONDITIONAL, after, answered(3)],
  [REQUIRED, { ...after, isRequired: true }, answered(3)],
  [REQUIRED, { isRequired: true, indicationText: 'Mind the step' }, undefined],
  [INFO, { indicationText: 'Mind the step' }, undefined],
  [DEFAULT, { indicationText: '' }, undefined],
])('status %d of %j after %j', (status, question, condition) => {
  expect(QuestionType.getStatus({ id: 1, ...question }, condition)).toBe(status);
});
