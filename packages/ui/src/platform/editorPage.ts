/** What the toolbar can ask of the editor. */
export type EditorAction =
  | 'bold'
  | 'italic'
  | 'insertUnorderedList'
  | 'insertOrderedList'
  | 'createLink'
  | 'strikeThrough'
  | 'underline'
  | 'checkList'
  | 'undo'
  | 'redo';

type EditorOptions = {
  textColor: string;
  backgroundColor: string;
  placeholder: string;
  placeholderColor: string;
  label: string;
  readonly: boolean;
};

/** To the editor's page. */
export type EditorCommand =
  | { type: 'options'; options: EditorOptions }
  | { type: 'content'; html: string }
  | { type: 'run'; action: EditorAction; value?: string }
  | { type: 'blur' };

/** From the editor's page. */
export type EditorEvent =
  | { type: 'ready' | 'focus' | 'blur' }
  | { type: 'change'; html: string }
  | { type: 'height'; height: number }
  | { type: 'active'; actions: EditorAction[] };

export type HtmlEditorHandle = { send: (command: EditorCommand) => void };

export type HtmlEditorProps = { height: number; onEvent: (event: EditorEvent) => void };

// The editor is a page of its own, the same in the phone's web view and in the browser's frame, so
// that record texts never share a document with the app. Only the script with the nonce may run.
export const editorPage = `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">
<meta http-equiv="Content-Security-Policy" content="default-src 'none'; img-src * data: blob:; media-src *; style-src 'unsafe-inline'; script-src 'nonce-editor'">
<style>
html, body { margin: 0; padding: 0; background: transparent; overflow: hidden; }
#editor { box-sizing: border-box; padding: 8px; outline: none; font: 16px/1.4 -apple-system, BlinkMacSystemFont, 'Segoe UI', Roboto, Helvetica, Arial, sans-serif; word-wrap: break-word; }
#editor[contenteditable="true"] { min-height: 96px; }
#editor.empty::before { content: attr(data-placeholder); color: var(--placeholder); float: left; height: 0; pointer-events: none; }
#editor img { max-width: 100%; height: auto; }
#editor p { margin: 0 0 8px; }
</style>
</head>
<body>
<div id="editor" role="textbox" aria-multiline="true" class="empty"></div>
<script nonce="editor">
const editor = document.getElementById('editor');
const states = ['bold', 'italic', 'insertUnorderedList', 'insertOrderedList', 'strikeThrough', 'underline'];
let range = null;

function send(event) {
  const text = JSON.stringify(event);
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else parent.postMessage(text, '*');
}

function isEmpty() {
  return editor.textContent.trim() === '' && !editor.querySelector('img, input, li, table, hr, video, audio');
}

function reportChange() {
  editor.classList.toggle('empty', isEmpty());
  send({ type: 'change', html: isEmpty() ? '' : editor.innerHTML });
}

function run(action, value) {
  editor.focus();
  if (range) {
    const selection = getSelection();
    selection.removeAllRanges();
    selection.addRange(range);
  }
  if (action === 'checkList') {
    document.execCommand('insertHTML', false, '<div><input type="checkbox">&nbsp;</div>');
  } else if (action === 'createLink' && (!range || range.collapsed)) {
    const link = document.createElement('a');
    link.href = value;
    link.textContent = value;
    document.execCommand('insertHTML', false, link.outerHTML);
  } else {
    document.execCommand(action, false, value);
  }
}

function receive(command) {
  if (command.type === 'content') {
    range = null;
    editor.innerHTML = command.html;
    editor.classList.toggle('empty', isEmpty());
  } else if (command.type === 'run') {
    run(command.action, command.value);
  } else if (command.type === 'blur') {
    editor.blur();
  } else if (command.type === 'options') {
    const options = command.options;
    editor.contentEditable = String(!options.readonly);
    editor.style.color = options.textColor;
    editor.style.background = options.backgroundColor;
    editor.style.setProperty('--placeholder', options.placeholderColor);
    editor.dataset.placeholder = options.placeholder;
    editor.setAttribute('aria-label', options.label);
    editor.setAttribute('aria-readonly', String(options.readonly));
  }
}

editor.addEventListener('input', reportChange);
editor.addEventListener('focus', () => send({ type: 'focus' }));
editor.addEventListener('blur', () => send({ type: 'blur' }));
editor.addEventListener('click', (event) => {
  if (event.target.closest('a')) event.preventDefault();
});
// Only the attribute is part of the text.
editor.addEventListener('change', (event) => {
  event.target.toggleAttribute('checked', event.target.checked);
  reportChange();
});
document.addEventListener('selectionchange', () => {
  const selection = getSelection();
  if (selection.rangeCount === 0 || !editor.contains(selection.anchorNode)) return;
  range = selection.getRangeAt(0).cloneRange();
  send({ type: 'active', actions: states.filter((state) => document.queryCommandState(state)) });
});
new ResizeObserver(() => send({ type: 'height', height: editor.offsetHeight })).observe(editor);
addEventListener('message', (event) => {
  if (event.source === parent && parent !== window) receive(event.data);
});
send({ type: 'ready' });
</script>
</body>
</html>`;
