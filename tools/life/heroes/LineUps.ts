import { activeArraysOf } from '#server/heroes/arrays';
import { artsOf } from '#server/heroes/arts';
import type { Keeper } from '../Keeper';
import type { Hero } from './Roster';

export const MAIN = 0;
/** The group of line-ups that climb the trial tower's upper floors together: up to three. */
const TOWER = 4;
const TEAMS = 3;

const placed = (heroes: readonly Hero[]) => heroes.map(({ cardonlyid }, postype) => ({ cardonlyid, postype }));

/** Heroes stand in line, in a battle array, with arts and a guardian behind them. */
export class LineUps {
  /** Other places, since the last victory. */
  private _tried: readonly Hero[] = [];
  /** The battle array that was tried last; before the first defeat the one that was activated last. */
  private _array = 0;

  constructor(private readonly _keeper: Keeper) {}

  /** The main one. */
  arrange(): void {
    const { team } = this._keeper;
    team.choose();
    this.save(MAIN, team.fighters);
  }

  /** After a defeat two of them change places, in any of the arrays. */
  changePlaces(): void {
    const fighters = [...this._keeper.team.fighters];
    const [one, other] = [0, 1].map((half) => Math.floor(((half + Math.random()) * fighters.length) / 2));
    [fighters[one], fighters[other]] = [fighters[other], fighters[one]];
    this._tried = fighters;
    this._array = this._arrays[Math.floor(Math.random() * this._arrays.length)] ?? 0;
    this.save(MAIN, fighters);
  }

  /** After a victory they stay where they are. */
  keepPlaces(): void {
    if (this._tried.length) this._keeper.team.order = this._tried.map((hero) => this._keeper.heroes.signOf(hero));
    this._tried = [];
  }

  /** That of a mode, by its type. */
  save(ftype: number, heroes: readonly Hero[]): void {
    const { learned, slots } = artsOf(this._keeper.role);
    const [pos1 = 0, pos2 = 0, pos3 = 0] = [...learned.keys()].slice(0, slots());
    this._keeper.ask('7.2', {
      ftype,
      cardids: placed(heroes),
      zhenfatype: this._array || Math.max(0, ...this._arrays),
      godweaponindex: { pos1, pos2, pos3 },
      guardianspiritid: this._guardian,
    });
  }

  /** Those of the tower. */
  saveTower(others: readonly Hero[][]): void {
    const teams = [this._keeper.team.fighters, ...others, []].slice(0, TEAMS).map((heroes) => ({
      cardids: placed(heroes),
      zhenfatype: this._array || Math.max(0, ...this._arrays),
      guardianspiritid: this._guardian,
    }));
    this._keeper.ask('7.20', { specialtype: TOWER, teams });
  }

  private get _arrays(): readonly number[] {
    return [...activeArraysOf(this._keeper.role)].filter(Boolean);
  }

  /** The one with the most stars of those who are awake. */
  private get _guardian(): number {
    const awake = (this._keeper.heard('6.133')?.datas ?? []).filter(({ bguardianspirit }) => bguardianspirit);
    const [best] = awake.sort((a, b) => b.guardianspiritstar - a.guardianspiritstar);
    return best?.guardianspiritid ?? -1;
  }
}
