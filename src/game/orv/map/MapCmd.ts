export const MapCmd = {
  MOVE: '2.15',
  RET_MOVE: '2.16',
  /** No message carries it: the creature appears elsewhere at once. */
  SPACE_MOVE: '2.16x',
} as const;
