import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { useLabels } from '../config/labels';
import { useStableCallback } from '../utils/hooks';
import { editorPage, type HtmlEditorHandle, type HtmlEditorProps } from './editorPage';

export function HtmlEditor({
  ref,
  height,
  onEvent,
}: HtmlEditorProps & { ref?: Ref<HtmlEditorHandle> }) {
  const { getLabel } = useLabels();
  const frame = useRef<HTMLIFrameElement>(null);
  const handleEvent = useStableCallback(onEvent);

  // Before the frame's page can run: its first message says that it is ready.
  useLayoutEffect(() => {
    const handleMessage = ({ source, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow) {
        handleEvent(JSON.parse(data));
      }
    };
    window.addEventListener('message', handleMessage);
    return () => window.removeEventListener('message', handleMessage);
  }, [handleEvent]);

  useImperativeHandle(
    ref,
    () => ({ send: (command) => frame.current?.contentWindow?.postMessage(command, '*') }),
    [],
  );

  return (
    <iframe
      ref={frame}
      title={getLabel('Text editor')}
      srcDoc={editorPage}
      // Its own origin: nothing in a text reaches the app's session.
      sandbox="allow-scripts"
      style={{ width: '100%', height, border: 0, display: 'block' }}
    />
  );
}
