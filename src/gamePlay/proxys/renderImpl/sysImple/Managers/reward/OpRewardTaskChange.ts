/** States of a task, as the server tells of changes. */
export const OpRewardTaskChange = {
  TASKCHANGE_CAN_GET: 98,
  TASKCHANGE_HAS_GET: 99,
} as const;
