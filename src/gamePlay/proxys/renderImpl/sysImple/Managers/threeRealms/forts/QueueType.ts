/** On which side of a fort a team is. */
export const QueueType = {
  QT_NONE: 0,
  /** Stands at its right. */
  QT_ATTACKER: 1,
  /** Stands at its left. */
  QT_DEFENDER: 2,
  /** On its way there. */
  QT_DESTINATION: 3,
} as const;
