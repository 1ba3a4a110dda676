import type { Keeper } from '../Keeper';
import type { Track } from './Track';

const PLACES = [0, 1];

/** 绝学: everybody who fights learns two, the rarest that can be had, and raises them. */
export class Skills implements Track {
  constructor(private readonly _keeper: Keeper) {}

  grow(): void {
    const { role, team } = this._keeper;
    const kinds = role
      .rowsWith('mydb_juexue_tbl', { '技能等级|d': 1 })
      .toSorted((a, b) => b['技能品质|d'] - a['技能品质|d'])
      .map((row) => row['技能ID|d']);
    for (const { cardonlyid } of team.fighters)
      for (const pos of PLACES) {
        if (!role.heroes.get(cardonlyid)?.juexue?.[pos]?.itemid)
          kinds.some((itemid) => this._keeper.ask('3.97', { cardonlyid, itemid, pos }));
        this._keeper.repeat('3.99', { cardonlyid, pos });
      }
  }
}
