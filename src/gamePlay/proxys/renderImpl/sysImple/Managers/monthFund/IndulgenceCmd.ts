/** Of month funds. */
export const IndulgenceCmd = { GET_REWARD: '28.89', SYNC: '28.90' } as const;
