import type { ScreenProps } from '../screens/ScreenParams';
import { MailMessageView } from './MailMessageView';

export function MailMessageScreen({ route }: ScreenProps<'MailMessageScreen'>) {
  const { model, modelId } = route.params;
  return <MailMessageView model={model} modelId={modelId} />;
}
