/** Commands of the travel over mountains and seas. */
export const ShanHaiJingCmd = {
  Sync: '2.188',
  Event: '2.189',
  Travel: '2.190',
  Answer: '2.191',
  Assist: '2.192',
  AssistReply: '2.193',
  GetReward: '2.194',
  Fight: '2.195',
  AutoTravelSync: '2.196',
} as const;
