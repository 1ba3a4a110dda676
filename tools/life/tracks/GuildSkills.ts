import type { Keeper } from '../Keeper';
import type { Track } from './Track';

const CONTRIBUTION = 701005; // 宗门贡献
const BASIC = 0;
const DUELS = 1;
/** Skills for duels take what is left. */
const PLENTY = 8000;
const ORDERS = [1, 2, 3, 4, 5, 6, 7];

/** 宗门技能: for the jobs that fight, by turns. */
export class GuildSkills implements Track {
  constructor(private readonly _keeper: Keeper) {}

  grow(): void {
    const { heroes, team } = this._keeper;
    const jobs = [...new Set(team.fighters.map((hero) => heroes.jobOf(hero)))];
    while (jobs.filter((jobtype) => this._keeper.ask('6.114', { clanskilltype: BASIC, jobtype })).length);
    if (this._keeper.count(CONTRIBUTION) < PLENTY) return;
    for (const jobtype of jobs)
      for (const skillid of ORDERS) this._keeper.ask('6.114', { clanskilltype: DUELS, jobtype, skillid });
  }
}
