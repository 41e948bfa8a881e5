/** What a list scrolls in, where that isn't its own choice. */
export const renderScroller = undefined;
