/** How the server says an event's dot: a quiet one while there is only something to do. */
export const EventDot = { NONE: 0, WAITS: 1, INVITES: 2 } as const;
