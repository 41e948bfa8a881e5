/** On a phone a drag that another view took over presses nothing. */
export function ignoreNextClick(): void {}
