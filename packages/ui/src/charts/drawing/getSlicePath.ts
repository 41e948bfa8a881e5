/** A piece of a disc around 0 0, between two shares of the whole turn, from the top clockwise. */
export function getSlicePath(from: number, to: number, radius: number): string {
  const getPoint = (share: number) => {
    const angle = 2 * Math.PI * share;
    return `${(radius * Math.sin(angle)).toFixed(2)} ${(-radius * Math.cos(angle)).toFixed(2)}`;
  };
  // In two arcs: one alone can't go all the way round.
  const arcs = [(from + to) / 2, to].map(
    (share) => `A${radius} ${radius} 0 0 1 ${getPoint(share)}`,
  );

  return `M0 0L${getPoint(from)}${arcs.join('')}Z`;
}
