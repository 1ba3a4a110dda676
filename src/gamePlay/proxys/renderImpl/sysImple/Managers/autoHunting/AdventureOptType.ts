/** What "7.14" asks for. */
export const AdventureOptType = {
  /** What has gathered. */
  AOT_GETPRIZENOMAL: 0,
  /** A quick hunt. */
  AOT_GETPRIZEQUICK: 1,
  /** The boss of the stage. */
  AOT_ELITEFIGHT: 2,
  AOT_ENTERROUND: 3,
  /** A reward for stages cleared. */
  AOT_STEPPRIZE: 4,
  AOT_NEWPLAYERPRIZE: 5,
} as const;
