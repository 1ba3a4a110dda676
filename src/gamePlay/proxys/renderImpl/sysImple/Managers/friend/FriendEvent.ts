/** What can happen between the player and somebody else. */
export const FriendEvent = { ONLINE: 1, OFFLINE: 2, ADD: 3, LOST: 4, BLOCKED: 5, DIS_BLOCKED: 6 } as const;
