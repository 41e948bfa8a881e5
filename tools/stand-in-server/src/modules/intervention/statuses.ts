export const planned = 20;
export const started = 30;
export const suspended = 40;
export const finished = 50;
