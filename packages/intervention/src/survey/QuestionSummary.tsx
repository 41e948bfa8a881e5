import { useSelector, useStateLook, useTypes } from '@yav/core';
import { Badge, Text } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import { PrivateBubble } from './PrivateBubble';
import type { QuestionRecord } from './QuestionRecord';
import { useQuestionStatus } from './useQuestionStatus';

function Summary({ question }: { question: QuestionRecord }) {
  const status = useQuestionStatus(question);
  const selection = useTypes().InterventionQuestion.statusSelect;
  const { title, color } = useStateLook()({ selection, value: status });
  return (
    <View style={styles.summary}>
      <View style={styles.row}>
        <Text writingType="title" style={styles.title}>
          {question.title}
        </Text>
        {title && <Badge title={title} color={color} />}
        {question.isPrivate && <PrivateBubble />}
      </View>
      {question.indication && <Text writingType="details">{question.indication}</Text>}
    </View>
  );
}

/** What a question asks; nothing while the store holds another one. */
export function QuestionSummary({ questionId }: { questionId: number }) {
  const question = useSelector((state) => state.intervention_question.question);
  return question?.id === questionId ? <Summary question={question} /> : null;
}

const styles = StyleSheet.create({
  summary: { width: '90%', alignSelf: 'center', marginTop: 8, gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
});
