/** What "3.156" asks for. */
export const AppraisalOper = { PUT_IN: 0, EXCHANGE: 1, CUT: 2 } as const;
