import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';
import { SkillTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/SkillTpl';

/** A stage of one of the main character's arts. Those of an art are listed by star, then by stage, both from 0. */
export class ZhuJueDaofaTpl extends record(
  'mydb_huashendaofa_tbl',
  {
    sign: '标识ID|d',
    /** 2: it works best beside certain heroes. */
    type: '类型|d',
    /** From 1. */
    quality: '品质|d',
    star: '星级|d',
    stage: '阶段|d',
    useCost: '释放消耗|d',
    skillId: '技能ID|d',
    skillLev: '技能等级|d',
    assHeroType: '关联英雄类型|d',
    assHeroStar: '关联英雄星级|d',
    daofaName: '道法|s',
    attr: ['属性|s', VCus.cusSplitAsArr()],
    daIcon: ['icon|s', VCus.addPngExt],
    xiaoIcon: ['小icon|s', VCus.addPngExt],
    /** What leads to this stage. */
    costItem: ['消耗|s', VCus.splitAsItems],
    assHero: ['组合技关联英雄|s', VCus.split2Int('|')],
    /** A skill, and the look that brings it in place of the usual one. */
    otherSkillId: '额外技能|s',
    costRes: ['资源消耗|s', VCus.splitAsInts()],
    /** The VIP level that it takes. */
    restrict: '道法VIP使用限制|d',
  },
  { force2Arr: true },
) {
  static queryBySign(sign: number): readonly ZhuJueDaofaTpl[] {
    return TplTable.getTbl(ZhuJueDaofaTpl).getTplInfo(sign) ?? [];
  }

  static queryBySignNStarNLev(sign: number, star: number, lev: number): ZhuJueDaofaTpl | null {
    return ZhuJueDaofaTpl.queryBySign(sign).find((row) => row.star === star && row.stage === lev) ?? null;
  }

  /** The highest stage of a star. */
  static getMaxLevBySign(sign: number, star: number): ZhuJueDaofaTpl | null {
    const rows = ZhuJueDaofaTpl.queryBySign(sign).filter((row) => row.star === star);
    return rows.reduce<ZhuJueDaofaTpl | null>((top, row) => (top && top.stage >= row.stage ? top : row), null);
  }

  static isMaxLev(sign: number, star: number, stage: number): boolean {
    return ZhuJueDaofaTpl.getMaxLevBySign(sign, star)?.stage === stage;
  }

  /** The stage that the next step leads to; the last one stays. */
  static getNextData(sign: number, star: number, stage: number, active: boolean): ZhuJueDaofaTpl | null {
    const rows = ZhuJueDaofaTpl.queryBySign(sign);
    if (!active) return rows[0] ?? null;
    const now = rows.findLastIndex((row) => row.star === star && row.stage === stage);
    return rows[now + 1] ?? rows[now] ?? null;
  }

  static getSkillIcon(skillId: number): string {
    return SkillTpl.queryByIDNLevel(skillId)?.resID ?? '';
  }
}
