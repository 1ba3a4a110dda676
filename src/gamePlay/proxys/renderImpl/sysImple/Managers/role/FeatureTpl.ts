import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** Where a look comes from. */
export const LookKind = { HERO: 0, SKIN: 3, ROLE: 4 } as const;

/** What a role can look like to others. */
export class FeatureTpl extends record('mydb_changeappearance_tbl', {
  id: '索引|d',
  /** Picture of the portrait, without its ending. */
  head: '头像ID|s',
  sceneModel: '场景模型ID|d',
  uiModel: '面板模型ID|d',
  /** A `LookKind`. */
  type: '星级类型|d',
  attrs: ['是否增加属性|s', VCus.splitAsTypeValue],
  reqVIP: '解锁VIP等级|d',
  /** Any of these skins unlocks it. */
  reqFashion: ['解锁需要时装|s', VCus.split2Int('|')],
  /** The hero who unlocks it, and with how many stars. */
  reqCond: '解锁条件|d',
  reqLevel: '解锁星级|d',
  headFrame: '头像框ID|s',
  bust: '半身像ID|s',
  effStr: '附加特效|s',
  campBG: '阵营背景|s', // Idle: one ground suits all camps.
  /** The main character's look that unlocks it. */
  roleFashion: '解锁需要主角时装|d',
}) {
  /** Everybody has it. */
  get free(): boolean {
    if (this.reqVIP) return false;
    if (this.type === LookKind.SKIN) return !this.reqFashion.length;
    return this.type === LookKind.ROLE ? !this.roleFashion : !this.reqCond;
  }
  /** The form of the hero who unlocks it; 0 is none. */
  get cardID(): number {
    const { reqCond, reqLevel } = this;
    return reqCond && reqLevel ? Number(`${reqCond}${`${reqLevel}`.padStart(2, '0')}`) : 0;
  }

  static all(): readonly FeatureTpl[] {
    return TplTable.getTbl(FeatureTpl).getFlattenList();
  }

  /** An unknown look is the first one. */
  static queryByID(id: number): FeatureTpl | null {
    const looks = TplTable.getTbl(FeatureTpl);
    return looks.getTplInfo(id) ?? looks.getTplInfo(1);
  }
  static queryByUIModel(uiModel: number): FeatureTpl | null {
    return TplTable.getTbl(FeatureTpl).getFirstTplInfo({ uiModel });
  }
}
