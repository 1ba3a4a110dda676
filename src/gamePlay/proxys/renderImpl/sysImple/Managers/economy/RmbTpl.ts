import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';
import { PfApi } from '#src/pf/PfApi';
import { ReChargeTpl } from './ReChargeTpl';

/** A paid pack. */
export class RmbTpl extends record('mydb_rmblibao_tbl', {
  id: '充值编号|d',
  limitCnt: '可购买次数|d',
  type: '礼包类型|d',
  vip: 'VIP限制|d',
  reset: '每日重置|d',
  order: '排序|d',
  mainIDs: '活动主id|s',
  rwd: ['奖励道具|s', VCus.splitAsItems],
  name: '礼包名称|s',
  items1: '选择道具奖池1|s',
  items2: '选择道具奖池2|s',
  items3: '选择道具奖池3|s',
  funID: '功能id|s',
  itemIDArr: ['资源不足礼包物品id|s', VCus.split2Int('|')],
  prePackId: '前置礼包id|d',
  costRes: ['消耗资源购买|s', VCus.split2Int('_')],
}) {
  static queryByID(id: number): RmbTpl | null {
    return TplTable.getTbl(RmbTpl).getTplInfo(id);
  }

  /** Those of them that are on offer. */
  static onOffer(ids: readonly (number | string)[]): readonly RmbTpl[] {
    return ids.flatMap((id) => RmbTpl.queryByID(Number(id)) ?? []).filter(({ isOffered }) => isOffered);
  }

  /** The same for a cell of a table, as "1|2". */
  static listOf(ids: string): readonly RmbTpl[] {
    return RmbTpl.onOffer(ids.split('|'));
  }

  /** Those that an entry of an event offers, by the table's order. */
  static ofEntry(entry: number): readonly RmbTpl[] {
    const all = TplTable.getTbl(RmbTpl).getFlattenList();
    const known = byEntry.get(all) ?? groupByEntry(all);
    byEntry.set(all, known);
    return (known.get(entry) ?? []).filter(({ isOffered }) => isOffered);
  }

  /** What costs money is for those who can pay. */
  get isOffered(): boolean {
    return PfApi.getMe().canPay() || !ReChargeTpl.queryByID(this.id)?.needMoney;
  }

  /** What it costs when it is bought with a currency. */
  get resTypeArr(): readonly number[] {
    return this.costRes;
  }

  get resType(): number | undefined {
    return this.costRes[0];
  }

  get resNum(): number | undefined {
    return this.costRes[1];
  }
}

const byEntry = new WeakMap<readonly RmbTpl[], ReadonlyMap<number, readonly RmbTpl[]>>();

function groupByEntry(packs: readonly RmbTpl[]): ReadonlyMap<number, readonly RmbTpl[]> {
  const groups = new Map<number, RmbTpl[]>();
  for (const pack of packs)
    for (const entry of pack.mainIDs.split('|').filter(Boolean).map(Number)) {
      const group = groups.get(entry);
      if (group) group.push(pack);
      else groups.set(entry, [pack]);
    }
  return groups;
}
