import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';

/** The row that all barrages of tournaments follow. */
const RULES = 20;

/** Who may send a line over a tournament, and how long it may be. */
export class BarrageTpl extends record('mydb_Config_Chat_tbl', {
  id: '聊天id|d',
  limit: '字符限制|d',
  reqVip: 'vip限制|d',
}) {
  static get rules(): BarrageTpl {
    return TplTable.getTbl(BarrageTpl).getTplInfo(RULES)!;
  }
}
