import { record, TplTable, VCus } from '#game';

/** A draw of the dragon treasure: its cost, and what can come back. */
export class JuLongBaoZangTpl extends record('mydb_fengshenbaozang_tbl', {
  id: '主键|d',
  version: '轮数|d',
  count: '次数|d',
  costMoney: '累充金额|d',
  cost: '投入钻石|d',
  lowRangeWeight: '低区间权重|d',
  midRangeWeight: '中区间权重|d',
  highRangeWeight: '高区间权重|d',
  isGongGao: '是否公告|d', // Idle: prizes are told by how rare they are.
  showRangeArr: ['显示区间|s', VCus.split2Int('_')],
  lowRangeArr: ['低区间|s', VCus.split2Int('_')],
  midRangeArr: ['中区间|s', VCus.split2Int('_')],
  highRangeArr: ['高区间|s', VCus.split2Int('_')],
}) {
  private static get _all(): readonly JuLongBaoZangTpl[] {
    return TplTable.getTbl(JuLongBaoZangTpl).getFlattenList();
  }
  static getTplById(id: number): JuLongBaoZangTpl | null {
    return TplTable.getTbl(JuLongBaoZangTpl).getTplInfo(id);
  }
  static getFirstTpl(): JuLongBaoZangTpl | null {
    return JuLongBaoZangTpl._all[0] ?? null;
  }
  static getTplsByVersion(cycle: number): readonly JuLongBaoZangTpl[] {
    return JuLongBaoZangTpl._all.filter(({ version }) => version === cycle);
  }
  /** Fen that all cycles up to this one ask for. */
  static getTplsMaxCostMoney(cycle: number): number {
    const most = new Map<number, number>();
    for (const { costMoney, version } of JuLongBaoZangTpl._all)
      if (version <= cycle) most.set(version, Math.max(most.get(version) ?? 0, costMoney));
    return [...most.values()].reduce((sum, money) => sum + money, 0);
  }
  static getTplsMaxCount(cycle: number): number {
    return Math.max(0, ...JuLongBaoZangTpl.getTplsByVersion(cycle).map(({ count }) => count));
  }
  static getMaxVersion(): number {
    return Math.max(0, ...JuLongBaoZangTpl._all.map(({ version }) => version));
  }

  /** What can come back, and how often. */
  get ranges(): readonly { readonly least: number; readonly weight: number }[] {
    return [
      { least: this.lowRangeArr[0], weight: this.lowRangeWeight },
      { least: this.midRangeArr[0], weight: this.midRangeWeight },
      { least: this.highRangeArr[0], weight: this.highRangeWeight },
    ];
  }

  /** Undefined when nothing is shown. */
  get min(): number | undefined {
    return this.showRangeArr[0];
  }

  get max(): number | undefined {
    return this.showRangeArr[1];
  }
}
