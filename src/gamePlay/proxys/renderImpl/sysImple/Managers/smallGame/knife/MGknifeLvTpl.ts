import { record, TplTable } from '#game';

/** How sharp knives are by their level, and what they endure. */
export class MGknifeLvTpl extends record('mydb_MGknifeLv', {
  lv: '等级|d',
  dmg: '伤害|d',
  hp: '生命|d',
}) {
  static getTplByLv(lv: number): MGknifeLvTpl | null {
    return TplTable.getTbl(MGknifeLvTpl).getTplInfo(lv);
  }
  static getMaxLv(): number {
    return TplTable.getTbl(MGknifeLvTpl).getFlattenList().at(-1)?.lv ?? 0;
  }
}
