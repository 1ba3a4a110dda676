/** `state` of a main task whose reward waits. */
export const DONE = 1;
