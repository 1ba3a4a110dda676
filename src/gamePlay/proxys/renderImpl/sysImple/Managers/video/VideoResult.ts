/** Results of "2.73". */
export const VideoResult = { DONE: 0, GONE: 1, LIKED: 2, FULL: 3, COLLECTED: 4, NO_LIKES: 6 } as const;
