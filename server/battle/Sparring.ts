import { Memory } from '../game/Memory';
import type { Army } from './Army';
import { LIFE } from './attributeIds';
import { Battle } from './Battle';
import type { Muster } from './Muster';
import { Foe } from './Warrior';

const BOUTS = 20;
/** Battles with seeds close to each other would begin alike. */
const SCATTER = 2_654_435_761;
const ROUNDS = 15;
/** By how much the first bout corrects what was taken for even; others ever less. */
const STEP = 0.3;
const HALVES = 3;
/** In one of so many bouts heroes stand as they best would. */
const PLACED = 4;

/** Finds out in trial bouts how strong robots must be: power doesn't tell all that decides a battle. */
export class Sparring {
  private readonly _known = new Memory<number>();

  constructor(private readonly _muster: Muster) {}

  /**
   * By how much life, attack and defence of a robot's heroes must grow so that they are equals of the player's. Now and then these
   * stand as they best would: whoever places them well wins more often than others.
   */
  evenForce(player: Army, robot: Army, guess: number): number {
    // Who hasn't changed meets the same robots again.
    const key = JSON.stringify([fightingOf(player), fightingOf(robot), guess]);
    return this._known.get(key, () => this._tryOut(player, robot, guess));
  }

  private _tryOut(player: Army, robot: Army, guess: number): number {
    const placed = this._placed(player);
    let force = guess;
    for (let bout = 0; bout < BOUTS; bout++) {
      const isWon = this._isWon(bout % PLACED ? player : placed, robot, force, bout);
      force *= Math.exp(((isWon ? 1 : -1) * STEP) / (1 + bout / HALVES));
    }
    return force;
  }

  /** Those who bear most stand in front. */
  private _placed(army: Army): Army {
    const lives = new Map(
      this._muster.heroes(army, true).map(({ attributes, card }) => [card.cardpos, attributes[LIFE]]),
    );
    const fighters = army.fighters
      .toSorted((a, b) => (lives.get(b.place) ?? 0) - (lives.get(a.place) ?? 0))
      .map((fighter, place) => ({ ...fighter, place }));
    return { ...army, fighters };
  }

  private _isWon(player: Army, robot: Army, force: number, bout: number): boolean {
    const own = this._muster.heroes(player, true);
    const theirs = this._muster.heroes(robot, false, undefined, force);
    const warriors = [...own, ...theirs];
    for (const warrior of warriors) warrior.traits = [...warrior.traits, Foe.RIVAL];
    const { company } = this._muster.company([player, own], [robot, theirs]);
    return new Battle(warriors, ROUNDS, Math.imul(bout + 1, SCATTER) >>> 0, company).win;
  }
}

/** All of an army that decides a trial bout. */
const fightingOf = ({ array, calls, caster, companions, fighters, guard }: Army) => [
  fighters.map(({ bonus, hero: { cardid, insqua, juexue, lev, task }, place, power }) => [
    [cardid, insqua, juexue, lev, task, place, power],
    bonus,
  ]),
  [array, calls, caster?.arts, companions, guard],
];
