/** A result of any request: the function that it belongs to, which comes as its first number, isn't open. 0 is an event. */
export const CLOSED = 9999;
