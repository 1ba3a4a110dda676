/** What a team does. */
export const TeamStatus = {
  TS_IDLE: 0,
  TS_MOVING: 1,
  TS_FIGHTING: 2,
  TS_DEAD: 3,
  TS_OCCUPYING: 4,
  TS_MAINTAINING: 5,
  TS_TICKING: 6,
  TS_READY_FIGHT: 7,
} as const;
