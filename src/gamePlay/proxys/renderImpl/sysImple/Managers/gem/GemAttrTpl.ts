import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';
import type { SkillEntry } from '../card/cardBase/HeroBonuses';

/** A gem, with what its next level costs. */
export class GemAttrTpl extends record('mydb_baoshishuxing_tbl', {
  id: '宝石ID|d',
  name: '宝石名称|s',
  icon: '宝石图标|d',
  eff: '宝石特效|d',
  typeName: '宝石类型|s',
  lev: '宝石等级|d',
  /** The gear whose socket takes it. */
  pos: '装备部位|d',
  upId: '升级后宝石ID|s',
  refineId: '神炼后宝石ID|d',
  isRefine: '是否神炼宝石|d',
  attr: ['属性|s', VCus.splitAsTypeValue],
  score: '评分|d',
  upSrcCost: ['升级消耗资源|s', VCus.split2Int('_')],
  /** Any of them will do. */
  upItemCost: ['升级消耗宝石|s', VCus.split('|')],
  refineCost: ['神炼消耗道具|s', VCus.split2Int('_')],
  meltItem: ['分解返还道具|s', VCus.splitAsTypeValue],
  recastGem: ['重铸返还宝石|s', VCus.splitAsTypeValue],
  recastItem: ['重铸返还道具|s', VCus.splitAsTypeValue],
  dwBaseId: '道具ID|d',
  isMax: '是否满级|d',
  canBreak: '是否可突破|d',
  canCom: '是否可一键合成|d',
  /** Gems of one kind combine; those of kind 0 don't. */
  comType: '一键合成前端|d',
  showID: '升级预览宝石ID|d',
  specialAttr: ['特殊属性|s', VCus.splitAsTypeValue],
  rawskill: '技能|s',
  gemCp: '变强评分|d', // Idle: the power follows from the attributes.
  upBreakCost: ['进阶/进阶后突破材料|s', VCus.splitAsItems],
  upAttr: ['进阶属性|s', VCus.splitAsTypeValue],
}) {
  private _skill: readonly SkillEntry[] | null = null;

  get skill(): readonly SkillEntry[] {
    this._skill ??= VCus.splitAsTypeValue(this, this.rawskill).map(({ type, value }) => ({
      dwBaseId: type,
      dwLevel: value,
    }));
    return this._skill;
  }

  /** All that it gives whoever wears it. */
  get allAttrs(): readonly AttrPair[] {
    return [...this.attr, ...this.specialAttr, ...this.upAttr];
  }

  static queryByID(id: number): GemAttrTpl | null {
    return TplTable.getTbl(GemAttrTpl).getTplInfo(id);
  }
}
