export const LoginNotice = {
  RESETLOGIN: 'RestLogin',
  DC_LOGIN: 'DC_Login',
  KEY: 'LoginLeader',
  SEND_SESSION_TO_NC: 'sendSessionToServer',
  TRY_CONNECT_SERVER: 'tryConnectServer',
  LOGIN_SERVER_CHANGE: '2.10x',
  LOGIN_DELETE_AVATAR_BACK: 'cpp_0x012f',
  PRE_LOADING_OK: 'preLoadingOK',
  BASE_LOADING_OK: 'baseLoadingOk',
  MAIN_LOADING_OK: 'mainLoadingOk',
  PLAT_LOGINED: 'platLogined',
} as const;
