import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { useLabels } from '../config/labels';
import { editorPage, type HtmlEditorHandle, type HtmlEditorProps } from './editorPage';

export function HtmlEditor({
  ref,
  height,
  onEvent,
}: HtmlEditorProps & { ref?: Ref<HtmlEditorHandle> }) {
  const { getLabel } = useLabels();
  const frame = useRef<HTMLIFrameElement>(null);
  const latestOnEvent = useRef(onEvent);
  useLayoutEffect(() => {
    latestOnEvent.current = onEvent;
  });

  // Before the frame's page can run: its first message says that it is ready.
  useLayoutEffect(() => {
    const handleMessage = ({ source, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow) {
        latestOnEvent.current(JSON.parse(data));
      }
    };
    window.addEventListener('message', handleMessage);
    return () => window.removeEventListener('message', handleMessage);
  }, []);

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
