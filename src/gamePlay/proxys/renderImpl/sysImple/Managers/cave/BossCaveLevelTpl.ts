import { record, TplTable, VCus } from '#game';

/** A beast of one realm and difficulty. */
export class BossCaveLevelTpl extends record(
  'mydb_yaoshoulevel_tbl',
  {
    id: 'id|d',
    realm: '境界|d',
    realmText: '境界文字|s',
    hardLv: '难度|d',
    hardLvText: '难度文字|s',
    insId: '副本id|d',
    bossHp: 'BOSS血量|s',
    maxFightNum: '参战人数上限|d',
    reward: ['奖励预览|s', VCus.splitAsItems],
    /** Seconds between two fights of a player. */
    fightCoolTime: '战斗冷却时间|d',
  },
  { viceKey: 'realm', viceIsArray: true },
) {
  static queryByID(id: number, realm: number, hardLv: number): BossCaveLevelTpl | null {
    return TplTable.getTbl(BossCaveLevelTpl).getFirstTplInfo({ id, realm, hardLv });
  }
}
