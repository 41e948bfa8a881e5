import {
  Alert,
  ChipSelect,
  type ChipSelectItem,
  Screen,
  ScrollList,
  type ScrollListAction,
  Text,
  useThemeColor,
} from '@yav/ui';
import { useCallback, useMemo, useState } from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet } from 'react-native';
import { useReturnEffect } from '../screens/useReturnEffect';
import type { RecordReference } from '../server/RecordReference';
import { useDispatch } from '../store/useDispatch';
import { useReadFailure } from '../store/useReadFailure';
import { useSelector } from '../store/useSelector';
import { useTranslator } from '../translations/useTranslator';
import { CommentBox } from './CommentBox';
import type { MailMessage } from './MailMessage';
import { MailMessageCard } from './MailMessageCard';
import { MailMessageType } from './MailMessageType';
import { getMessagePage, type MailMessagesState } from './mailMessagesSlice';
import { useComment } from './useComment';
import { useThreadActions } from './useThreadActions';

type MailMessageViewProps = RecordReference & {
  /** Shown above the first message. */
  actionList?: ScrollListAction[];
  verticalActions?: boolean;
};

const { status } = MailMessageType;

/** The messages of a record that the chosen chip shows. */
function useThread({ model, modelId }: RecordReference, chosenType?: string) {
  const dispatch = useDispatch();
  const { mailMessagesList, loading, moreLoading, isListEnd } = useSelector<MailMessagesState>(
    (state) => state.mailMessages,
  );
  const { hasFailed, follow } = useReadFailure();
  const fetchPage = useCallback(
    (page: number) => follow(dispatch(getMessagePage({ model, modelId }, page))),
    [dispatch, follow, model, modelId],
  );
  useReturnEffect(() => fetchPage(0));
  const messages = useMemo(
    () =>
      chosenType === undefined || chosenType === status.all
        ? mailMessagesList
        : mailMessagesList.filter(({ type }) => type === chosenType),
    [mailMessagesList, chosenType],
  );
  return { messages, loading, moreLoading, isListEnd, hasFailed, fetchPage };
}

/** The thread of a record: comments, what the server says of its changes, and a box to write. */
export function MailMessageView({
  model,
  modelId,
  actionList,
  verticalActions = true,
}: MailMessageViewProps) {
  const Colors = useThemeColor();
  const I18n = useTranslator();
  const [chosenChips, setChosenChips] = useState<ChipSelectItem[]>([]);
  const chosenType = chosenChips[0]?.key as string | undefined;
  const thread = useThread({ model, modelId }, chosenType);
  const unfollowing = useThreadActions({ model, modelId });
  // Held here: the box goes away while only notifications are shown.
  const comment = useComment({ model, modelId });

  const renderMessage = useCallback(
    ({ item }: { item: MailMessage }) => (
      <MailMessageCard
        author={item.$author?.fullName}
        avatar={item.$avatar}
        body={item.body}
        eventText={item.$eventText}
        eventTime={item.$eventTime}
        files={item.$files}
        subject={item.subject}
        title={item.subject}
        type={item.type}
        flags={item.$flags}
        relatedId={modelId}
        relatedModel={model}
      />
    ),
    [model, modelId],
  );

  return (
    <Screen removeSpaceOnTop>
      <KeyboardAvoidingView
        behavior="position"
        enabled={Platform.OS === 'ios'}
        keyboardVerticalOffset={40}
        style={styles.fill}
        contentContainerStyle={styles.fill}
      >
        <ChipSelect
          mode="switch"
          isRefresh
          selectionItems={MailMessageType.getSelectionItems(I18n, Colors, chosenChips)}
          onChangeValue={setChosenChips}
          chipNumberOfLines={1}
        />
        {chosenType !== status.notification && <CommentBox comment={comment} />}
        <ScrollList<MailMessage>
          data={thread.messages}
          loadingList={thread.loading}
          moreLoading={thread.moreLoading}
          isListEnd={thread.isListEnd}
          hasFailed={thread.hasFailed}
          fetchData={thread.fetchPage}
          renderItem={renderMessage}
          actionList={actionList}
          verticalActions={verticalActions}
          translator={I18n.t}
        />
      </KeyboardAvoidingView>
      <Alert
        visible={unfollowing.isAsking}
        title={I18n.t('Base_Question')}
        cancelButtonConfig={{ onPress: unfollowing.cancel }}
        confirmButtonConfig={{ onPress: unfollowing.confirm }}
        translator={I18n.t}
      >
        <Text>{I18n.t('Base_Unfollow_Confirmation')}</Text>
      </Alert>
    </Screen>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
