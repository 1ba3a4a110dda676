/** Commands of roses. */
export const RoseCmd = { REQ_USE_ROSE: '16.67', RET_USE_ROSE: '16.68', MSG_GET_ROSE: '16.72' } as const;
