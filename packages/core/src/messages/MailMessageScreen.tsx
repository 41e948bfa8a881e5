import type { RecordReference } from '../server/RecordReference';
import { MailMessageView } from './MailMessageView';

export function MailMessageScreen({ route }: { route: { params: RecordReference } }) {
  const { model, modelId } = route.params;
  return <MailMessageView model={model} modelId={modelId} />;
}
