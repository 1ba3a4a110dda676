import type { Int64 } from '#netData';

/** Logs the role in to a game server: what "1.4" carries. */
export class AvatarLoginVO {
  loginsvr_id_type = 0;
  tokencheck?: number;
  ip_type = 0;
  fclientver = 0;
  token?: string;
  dwUserOnlyId?: Int64;
  gamesvr_id_type = 0;
  /** 1 when the role changes its game server. */
  btReloginType = 0;
  szAccount?: string;
  szPlayerName?: string;
}
