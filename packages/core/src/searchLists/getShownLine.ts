/** The line that a record's details show: the first that passes, else the first one. */
export const getShownLine = <Line>(lines: Line[], isNext: (line: Line) => boolean) =>
  lines.find(isNext) ?? lines[0];
