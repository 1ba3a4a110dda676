export const NCNotice = {
  /** The type of all notices that carry a server message. */
  KEY: 'NetConnectLeader',
  SEND_SESSION_TO_SERVER: 'sendSessionToServer',
  TRY_CONNECT_SERVER: 'tryConnectServer',
} as const;
