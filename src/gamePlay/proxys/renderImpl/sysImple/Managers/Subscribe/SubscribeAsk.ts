/** What "2.205" asks for. */
export const SubscribeAsk = { SUBSCRIBE: 0, CANCEL: 1 } as const;
