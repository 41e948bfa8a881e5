/*
 * Reads an intervention's ranges and questions, writes answers, and keeps the results in the
 * intervention_question state. Opening the list without a range also reads the ranges. Saving an
 * answer triggers two reads, one of the question and one of its list, so the state follows the
 * server rather than the submitted form.
 */
import {
  createRecordFetch,
  createRecordSearch,
  createServerAction,
  createServerSlice,
  getEqualityCriteria,
  writeRecord,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { QuestionRecord, RangeRecord } from './QuestionRecord';

/**
 * Spread into both question reads, so that a question read alone has the same fields as one from
 * the list.
 */
const questions = { model: MODEL.InterventionQuestion, fieldKey: 'intervention_question' };

/** The questions of an intervention, or those of one range. */
type QuestionSearch = { interventionId?: number; rangeId?: number | null };

export const fetchRange = createRecordSearch<RangeRecord, { interventionId?: number }>(
  'intervention_question/fetchRange',
  {
    model: MODEL.InterventionRange,
    fieldKey: 'intervention_range',
    owner: { interventionId: 'intervention.id' },
    isWhole: true,
    action: 'Intervention_SliceAction_FetchRange',
  },
);

/**
 * A question reaches its intervention through its range, hence the longer owner path than in
 * fetchRange.
 */
export const fetchQuestion = createRecordSearch<QuestionRecord, QuestionSearch>(
  'intervention_question/fetchQuestion',
  {
    ...questions,
    owner: { interventionId: 'interventionRange.intervention.id' },
    getCriteria: ({ rangeId }) => getEqualityCriteria({ 'interventionRange.id': rangeId }),
    // Without a range, there may be none to choose because their read has failed.
    afterCall: ({ interventionId, rangeId, page }, { dispatch }) => {
      // The loose comparison covers null and undefined. Page 0 without a range reads the ranges
      // again; page 1, or a search with rangeId 5, does not.
      if (rangeId == null && page === 0) dispatch(fetchRange({ interventionId }));
    },
    action: 'Intervention_SliceAction_FetchQuestion',
  },
);

export const fetchQuestionById = createRecordFetch<QuestionRecord, 'questionId'>(
  'intervention_question/fetchQuestionById',
  { ...questions, idName: 'questionId', action: 'Intervention_SliceAction_FetchQuestionById' },
);

export const fetchRangeApi = fetchRange.request;
export const fetchQuestionApi = fetchQuestion.request;
export const fetchQuestionByIdApi = fetchQuestionById.request;

/**
 * Destructuring takes the two survey-owned fields out, and the rest of the question is sent as it
 * is. A field added to QuestionRecord is therefore written too unless it is taken out here.
 */
export const updateQuestionApi = ({
  // What may be answered, and when the question is asked, is up to the survey.
  question: { answerValueList, conditionalAnswerValueSet, ...question },
}: {
  question: QuestionRecord;
}) =>
  writeRecord({
    model: MODEL.InterventionQuestion,
    data: question,
    isIdInUrl: true,
    description: 'update intervention question',
  });

export const updateQuestion = createServerAction('intervention_question/updateQuestion', {
  fetchFunction: (answered: { question: QuestionRecord } & QuestionSearch) =>
    updateQuestionApi(answered),
  action: 'Intervention_SliceAction_UpdateQuestion',
  responseOptions: { isArrayResponse: false, showToast: true },
  // Nobody waits for the reads: the form is free to close.
  afterCall: ({ question, interventionId, rangeId }, { dispatch }) => {
    dispatch(fetchQuestionById({ questionId: question.id }));
    // Other questions may depend on this answer: useQuestionStatus looks for their condition in
    // the list. The ids must be those of the list on screen, or another selection is read.
    dispatch(fetchQuestion({ interventionId, rangeId }));
  },
});

/**
 * The list is tied to both ids, under the same names as in QuestionSearch. Renaming questionlist
 * breaks useQuestionStatus and the place used by SurveyView.
 */
export const questionReducer = createServerSlice('intervention_question', {
  lists: { questionlist: { action: fetchQuestion, owner: ['interventionId', 'rangeId'] } },
  records: {
    question: { action: fetchQuestionById, loading: 'loadingQuestion', shownIn: 'questionlist' },
    rangeList: { action: fetchRange, loading: 'loadingRangeList', empty: [] },
  },
});
