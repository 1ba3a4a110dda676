import { TombAsk } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/tombOfSword/tombRules';
import type { Keeper } from '../Keeper';

const STAGES = 12;

/** 剑冢: the next stages, and what their stars pay, once and each day. */
export class SwordTomb {
  constructor(private readonly _keeper: Keeper) {}

  play(): void {
    const { role } = this._keeper;
    for (let i = 0; i < STAGES; i++)
      if (!this._keeper.fight('2.162', { nQuerytype: TombAsk.FIGHT, nParm1: this._next })) break;
    for (const row of role.table('mydb_JianZhongReward_tbl'))
      this._keeper.ask('2.162', { nQuerytype: TombAsk.DAY, nParm1: row['索引|d'] });
    for (const row of role.table('mydb_JianZhongZhangjieC_tbl')) {
      const asked = { nParm1: row['章节ID|d'], nParm2: row['星级|d'] / 10 };
      this._keeper.ask('2.162', { nQuerytype: TombAsk.CHAPTER, ...asked });
    }
  }

  private get _next(): number {
    return 1 + Math.max(0, ...(this._keeper.heard('2.154')?.infos ?? []).map(({ nIndex }) => nIndex));
  }
}
