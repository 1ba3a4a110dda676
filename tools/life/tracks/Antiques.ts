import type { pbCollectionInfo_WX } from '#netData';
import { ChipOper } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/chip/ChipOper';
import type { Keeper } from '../Keeper';
import type { Track } from './Track';

type Antique = pbCollectionInfo_WX;

/** 古玩: dug out, put on, and raised with others of the same name; clay stands for those that are missing. */
export class Antiques implements Track {
  constructor(private readonly _keeper: Keeper) {}

  grow(): void {
    for (const { cardonlyid } of this._keeper.team.fighters) this._keeper.ask('3.183', { cardonlyid });
    const worn = this._all.filter(({ cardonlyid }) => cardonlyid).sort((a, b) => a.level - b.level);
    for (const { onlyid } of worn) while (this._enhance(onlyid));
  }

  private get _all(): Antique[] {
    return this._keeper.heard('3.178')?.iteminfos ?? [];
  }

  private _enhance(id: Antique['onlyid']): boolean {
    const all = this._all;
    const antique = all.find(({ onlyid }) => onlyid === id);
    if (!antique) return false;
    const level = this._keeper.role.rowWith('mydb_gudongshengji_tbl', {
      '古董ID|d': antique.baseid,
      '强化等级|d': antique.level,
    });
    const needed = Number(level?.['消耗古董|s'].split('_')[1] ?? 0);
    const resolveids = all
      .filter((each) => !each.cardonlyid && !each.level && this._nameOf(each) === this._nameOf(antique))
      .slice(0, needed)
      .map(({ onlyid }) => onlyid);
    return this._keeper.ask('3.179', {
      opttype: ChipOper.ENHANCE,
      collectiononlyid: id,
      resolveids,
      param1: needed - resolveids.length,
    });
  }

  private _nameOf({ baseid }: Antique): string | undefined {
    return this._keeper.role.row('mydb_gudongshuxing_tbl', baseid)?.['古董名称|s'];
  }
}
