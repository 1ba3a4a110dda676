import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** A pack or a privilege that is offered for money. */
export class ChoicenessTpl extends record('mydb_meirijingxuan_tbl', {
  id: '序号|d',
  name: '礼包名称|s',
  rwd: ['礼包奖励|s', VCus.splitAsItems],
  rechargeid: '充值档位|d',
}) {
  static queryByID(id: number): ChoicenessTpl | null {
    return TplTable.getTbl(ChoicenessTpl).getTplInfo(id);
  }
}
