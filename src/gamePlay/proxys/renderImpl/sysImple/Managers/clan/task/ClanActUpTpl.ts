import { record, TplTable, VCus } from '#game';

/** A level of a member's activity. */
export class ClanActUpTpl extends record('mydb_guildhuoyue_tbl', {
  id: 'Index|d',
  lev: '活跃等级|d',
  /** Of all heroes. */
  attrs: ['属性|s', VCus.splitAsTypeValue],
  /** Points that lead to the next level. */
  cost: '升级所需经验|d',
  rwds: ['奖励道具|s', VCus.splitAsItems],
}) {
  static queryByID(id: number): ClanActUpTpl | null {
    return TplTable.getTbl(ClanActUpTpl).getTplInfo(id);
  }
  static queryAll(): readonly ClanActUpTpl[] {
    return TplTable.getTbl(ClanActUpTpl).getFlattenList();
  }
}
