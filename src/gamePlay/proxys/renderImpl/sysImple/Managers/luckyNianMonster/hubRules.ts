/** Red dots of the ways into the event. */
export const Dot = { ICON: 67342000, SIGN_IN: 4320001, FIGHT: 4320002, PASS: 4320003 } as const;
