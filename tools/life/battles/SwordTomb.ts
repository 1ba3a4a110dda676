import { TombAsk } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/tombOfSword/tombRules';
import type { Keeper } from '../Keeper';
import { StarRoad } from './StarRoad';

/** 剑冢: missing stars and the next stages, and what stars pay, once and each day. */
export class SwordTomb {
  private readonly _road = new StarRoad(
    this._keeper,
    (stage) => this._keeper.heard('2.154')?.infos.find(({ nIndex }) => nIndex === stage)?.nBitVal ?? 0,
    (stage) => this._keeper.fight('2.162', { nQuerytype: TombAsk.FIGHT, nParm1: stage }),
  );

  constructor(private readonly _keeper: Keeper) {}

  play(): void {
    const { role } = this._keeper;
    this._road.walk(
      role.table('mydb_JianZhongCopy_tbl').map((row) => ({
        id: row['关卡ID|d'],
        asked: [
          { kind: row['条件2类型枚举|d'], compare: row['条件2比较符|d'], count: row['条件2参数|d'] },
          { kind: row['条件3类型枚举|d'], compare: row['条件3比较符|d'], count: row['条件3参数|d'] },
        ],
      })),
    );
    for (const row of role.table('mydb_JianZhongReward_tbl'))
      this._keeper.ask('2.162', { nQuerytype: TombAsk.DAY, nParm1: row['索引|d'] });
    for (const row of role.table('mydb_JianZhongZhangjieC_tbl')) {
      const asked = { nParm1: row['章节ID|d'], nParm2: row['星级|d'] / 10 };
      this._keeper.ask('2.162', { nQuerytype: TombAsk.CHAPTER, ...asked });
    }
  }
}
