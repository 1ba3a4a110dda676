import { record, TplTable, VCus } from '#game';

/** The places of a request for help. */
export type AssistSlot = '' | 'hero' | 'item';

/** What members of a guild ask each other for. */
export class AssistTpl extends record('mydb_qiuyuan_tbl', {
  id: 'ID|d',
  basePool: ['基础奖池|s', VCus.splitAsItems],
  signNum: '基础奖池选择数量|d', // Idle: one thing is asked for at a time.
  fragmentPool: ['碎片奖池|s', VCus.splitAsItems],
  fragmentSignNum: '碎片奖池选择数量|d', // Idle: everything comes from one pool.
  /** VIP level. */
  openCondition: '奖池开启条件|d',
  petFragmentPool: ['异兽碎片奖池|s', VCus.splitAsItems],
  petFragmentSignNum: '异兽碎片奖池选择数量|d', // Idle: everything comes from one pool.
  /** VIP level. */
  petOpenCondition: '异兽奖池开启条件|d',
  /** How often others must help. */
  assistNum: '需要援助次数|d',
  assistNumPerUser: '每人可援助次数|d', // Idle: the server tells how often the player may still help.
  taskDuration: '任务持续时间|d', // Idle: requests end with the day.
  freeAssistNum: '免费援助次数|d', // Idle: helping costs nothing.
  goldAssistNum: '元宝援助次数|d', // Idle: helping costs nothing.
  goldCost: '元宝援助消耗|d', // Idle: helping costs nothing.
  rewardLib: ['援助奖励库|s', VCus.splitAsItems],
}) {
  static queryByID(id: number): AssistTpl | null {
    return TplTable.getTbl(AssistTpl).getTplInfo(id);
  }

  /** Whether the slot is still locked. */
  static queryVip(id: number, slot: AssistSlot, vipLevel: number): boolean {
    const row = AssistTpl.queryByID(id);
    const needed = { '': 0, hero: row?.openCondition ?? 0, item: row?.petOpenCondition ?? 0 }[slot];
    return vipLevel < needed;
  }
}
