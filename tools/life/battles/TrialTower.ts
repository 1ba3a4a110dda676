import { TowerAsk } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/practice/TowerAsk';
import type { Hero } from '../heroes/Roster';
import type { Keeper } from '../Keeper';

/** From there on a second team fights. */
const TWO_TEAMS = 150;
const TRIES = 30;
const DEFEATS = 2;
const SWEEPS = 4;

/** 试炼塔: up to the floor that throws the team back twice, then the sweeps of the day. */
export class TrialTower {
  /** `prepare` dresses and raises the second team. */
  constructor(
    private readonly _keeper: Keeper,
    private readonly _prepare: (second: readonly Hero[]) => void,
  ) {}

  play(): void {
    if (this._floor > TWO_TEAMS) this._prepare(this._second);
    let defeats = 0;
    for (let i = 0; i < TRIES && defeats < DEFEATS; i++) {
      const win = this._keeper.fight('16.24', { querytype: TowerAsk.CHALLENGE, parm1: this._floor });
      if (win === null) break;
      if (!win) defeats++;
    }
    for (let i = 0; i < SWEEPS; i++) this._keeper.ask('16.24', { querytype: TowerAsk.SWEEP, parm1: this._floor - 1 });
  }

  /** The next one. */
  private get _floor(): number {
    return this._keeper.role.done('towerFloor') + 1;
  }

  private get _second(): Hero[] {
    const { heroes, team } = this._keeper;
    const first = new Set(team.fighters.map((hero) => heroes.signOf(hero)));
    return team.sixOf((hero) => !first.has(heroes.signOf(hero)));
  }
}
