import { Step } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/starKing/service/LordGrowth';
import type { Keeper } from '../Keeper';
import type { Track } from './Track';

/** 星君: called for the jobs that fight; each goes with one of them. */
export class StarLords implements Track {
  constructor(private readonly _keeper: Keeper) {}

  grow(): void {
    const { heroes, role, team } = this._keeper;
    const jobs = team.fighters.map((hero) => heroes.jobOf(hero));
    const jobOf = (starid: number): number =>
      role.rowWith('mydb_xinglingjichu_tbl_utf8', { '星灵id|d': starid })?.['属性加成职业|d'] ?? -1;
    for (const row of role.table('mydb_xinglingjichu_tbl_utf8'))
      if (!row['品质等级|d'] && jobs.includes(row['属性加成职业|d']))
        this._keeper.ask('3.201', { type: Step.CALL, starid: row['星灵id|d'] });
    for (const { starid } of this._all)
      for (const type of [Step.INTENSIFY, Step.AWAKEN, Step.PROMOTE]) this._keeper.repeat('3.201', { type, starid });
    for (const hero of team.fighters) {
      if (this._all.some(({ caid_id: id }) => id === hero.cardonlyid)) continue;
      const free = this._all.find(({ caid_id: id, starid }) => !id && jobOf(starid) === heroes.jobOf(hero));
      if (free) this._keeper.ask('3.201', { type: Step.WEAR, starid: free.starid, cardonlyid: hero.cardonlyid });
    }
  }

  private get _all() {
    return this._keeper.heard('3.202')?.infos ?? [];
  }
}
