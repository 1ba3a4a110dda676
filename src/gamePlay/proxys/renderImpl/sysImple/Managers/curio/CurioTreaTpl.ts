import { record } from '#game';

/** What a hunt can bring; the server draws from it. */
export class CurioTreaTpl extends record('mydb_xunbao_tbl', {
  index: 'Index|d',
  /** The hunt. */
  type: '类型|d',
  cheatPer: '作弊概率|d', // Idle: everybody draws by the same odds.
  group: '组包id|d',
  per: '正常概率|d',
}) {}
