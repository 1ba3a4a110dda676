import { record, TplTable, VCus } from '#game';

/** A beast in one of its realms. */
export class BossCaveTpl extends record(
  'mydb_yaoshoubase_tbl',
  {
    id: 'id|d',
    name: '名字|s',
    realm: '境界|d',
    model: '模型|d',
    /** Pairs of a kind, 1 a hero's star and 2 the server's day, and a value. */
    realmLock: ['境界解锁条件|s', VCus.splitAsInts()],
    headIcon: '头像|s',
    /** Whether free explorations are for it. */
    open: '开启免费|d',
    exploreItem: ['探索道具|s', VCus.splitAsItems],
    reward: ['奖励预览|s', VCus.splitAsItems],
    battleItem: ['参战消耗|s', VCus.splitAsItems],
    shareIndex: '分享索引|d',
  },
  { viceKey: 'realm' },
) {
  /** The realms of each beast, in the order of the table. */
  static queryBoss(): readonly (readonly BossCaveTpl[])[] {
    const kinds = new Map<number, BossCaveTpl[]>();
    for (const row of BossCaveTpl.queryFlattenBoss()) kinds.set(row.id, [...(kinds.get(row.id) ?? []), row]);
    return [...kinds.values()];
  }

  static queryFlattenBoss(): readonly BossCaveTpl[] {
    return TplTable.getTbl(BossCaveTpl).getFlattenList();
  }

  static queryByInfo(id: number, realm: number): BossCaveTpl | null {
    return TplTable.getTbl(BossCaveTpl).getFirstTplInfo({ id, realm });
  }
}
