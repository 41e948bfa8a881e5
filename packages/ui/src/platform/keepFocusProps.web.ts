/** For a bar of buttons whose presses must not take the focus from a text field. */
export const keepFocusProps = {
  onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault(),
};
