import type { ServerRecord } from '@yav/core';

/** A part of a survey; one that is about an equipment names it. */
export type RangeRecord = {
  id: number;
  equipment?: ServerRecord | null;
  rangeVal?: { title?: string | null } | null;
};

export type QuestionRecord = {
  id: number;
  version?: number;
  title?: string | null;
  interventionRange?: RangeRecord | null;
  isAnswered?: boolean;
  isRequired?: boolean;
  isPrivate?: boolean;
  /** It is asked only after one of these answers to another question. */
  isConditional?: boolean;
  conditionalInterventionQuestion?: { id: number } | null;
  conditionalAnswerValueSet?: { id: number }[] | null;
  /** What an indication says. */
  indicationText?: string | null;
  /** Helps to answer. */
  indication?: string | null;
  /** A value of the selection `InterventionQuestion` answerTypeSelect: tells which field counts. */
  answerTypeSelect?: string;
  advancedMonitoringAnswer?: string | null;
  checkboxName?: string | null;
  checkboxAnswer?: boolean | null;
  dateAnswer?: string | null;
  desiredUnit?: ServerRecord | null;
  measureAnswer?: number | null;
  pictureAnswer?: { id: number } | null;
  signatureAnswer?: { id: number } | null;
  textAnswer?: string | null;
  listAnswer?: { id: number } | null;
  answerValueList?: ServerRecord[] | null;
};
