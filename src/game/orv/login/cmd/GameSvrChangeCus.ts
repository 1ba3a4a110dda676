import type { stChangeGameSvrCmd } from '#netData';
import type { ICmdCustomizer } from '../../netconnection/business/ICmdCustomizer';

/** The game server to go to, as the login flow reads it. */
export interface GameSvrChange {
  /** IPv4 as a number. */
  readonly ip: number;
  readonly port: number;
  readonly dwMapId: number;
  readonly dwGameSrvId: number;
  readonly btSrvChangeType: number;
  /** It serves players of several servers, and has a name of its own for secure connections. */
  readonly bCSAffair: boolean;
  readonly szCSHost: string;
  readonly dwCSPort: number;
}

export class GameSvrChangeCus implements ICmdCustomizer {
  customizeBody(old: stChangeGameSvrCmd): GameSvrChange {
    return {
      ip: old.ip,
      port: old.port,
      dwMapId: old.mapid,
      dwGameSrvId: old.gamesvr_id_type,
      btSrvChangeType: old.Zoneid,
      bCSAffair: old.ischangebs,
      szCSHost: old.httpsNgDomainName,
      dwCSPort: old.httpsNgPort,
    };
  }
}
