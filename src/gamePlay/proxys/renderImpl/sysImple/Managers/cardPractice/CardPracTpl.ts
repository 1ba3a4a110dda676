import { record, TplTable, VCus } from '#game';

/** A hero that a stage lends: form, rank, level, place, nothing, level of its treasure. */
export type PracHero = readonly number[];

/** A stage of the practice, fought with heroes that it lends. */
export class CardPracTpl extends record('mydb_shilianfuben_tbl', {
  index: '序号|d',
  chapter: '章节|d',
  stage: '关卡数|d',
  txt: '显示文字|s',
  rwd: ['首通奖励|s', VCus.splitAsItems],
  /** They stand in the line-up from the beginning. */
  preCard: ['预设上阵英雄|s', VCus.splitAsInts()],
  pCard: ['预设英雄池|s', VCus.splitAsInts()],
  overturn: '是否反转|d',
  /** Days after the event began. */
  openDay: '章节开启时间|d',
  pos: ['位置坐标|s', VCus.split2Int('_')],
  preIntoNum: '预设上阵英雄人数|d',
}) {
  static all(): readonly CardPracTpl[] {
    return TplTable.getTbl(CardPracTpl).getFlattenList();
  }
  static queryByIndex(index: number): CardPracTpl | null {
    return TplTable.getTbl(CardPracTpl).getTplInfo(index);
  }

  get x(): number {
    return this.pos[0] ?? 0;
  }
  get y(): number {
    return this.pos[1] ?? 0;
  }
  /** So many of the heroes that stand there from the beginning have to stay. */
  get bound(): number {
    return this.preIntoNum || 1;
  }
}
