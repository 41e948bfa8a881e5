/** In a browser a click goes on to what holds the pop-up's element, wherever that stands. */
export const ownClickProps = {
  onClick: (event: { stopPropagation: () => void }) => event.stopPropagation(),
};
