import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** A box of which the player chooses one thing. */
export class SelectBoxTpl extends record('mydb_OptionsBox_tbl', {
  id: '宝箱ID|d',
  items: '道具奖励|s',
  /** [VIP level, item]: hidden below that level. */
  hitItems: ['隐藏道具|s', VCus.splitAsInts()],
}) {
  static queryByID(box: number): SelectBoxTpl | null {
    return TplTable.getTbl(SelectBoxTpl).getTplInfo(box);
  }
}
