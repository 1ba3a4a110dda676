import type { Player } from '#sample';
import type { MapMonsters, Prey } from './MapMonsters';
import type { MapPlace } from './MapPlace';
import { distance } from './MapPlace';

/** The role's id on the map. */
export const ME = 7;
/** Cells from which a role reaches its skill's target in time. */
export const LATE = 2;
/** Of `targetType`: aimed at the ground, where it reaches all who stand there or beside it. */
const GROUND = [5, 6];
const BEGINS = 1;
const ENDS = 2;

/** What the client asked for. */
interface Wish {
  readonly skillid: number;
  readonly target: number;
  readonly x: number;
  readonly y: number;
}

/** The skills of a role on the map: whom they reach, and when they can be used again. */
export class OwnSkills {
  readonly rows = this._player
    .table('mydb_skillinfo_tbl')
    .filter((row) => row['targetType|d'] > 0 && row['level|d'] === 1);
  /** When they can be used again. */
  private readonly _cold = new Map<number, number>();
  /** The one that it chants for, and the second in which that works. */
  private _chant: { readonly wish: Wish; readonly ends: number } | null = null;

  constructor(
    private readonly _player: Player,
    private readonly _monsters: MapMonsters,
    /** Of so much power. */
    private readonly _heal: (power: number) => void,
  ) {}

  cast(wish: Wish, from: MapPlace): void {
    const { now } = this._player;
    const row = this._rowOf(wish);
    if (!row || (this._cold.get(wish.skillid) ?? 0) > now || !this._reached(wish, from)) return;
    this.disturb();
    if (!row['chantTime|d']) {
      this._strike(wish, from);
      return;
    }
    this._chant = { wish, ends: now + Math.ceil(row['chantTime|d'] / 1000) };
    this._tellChant(BEGINS);
  }

  /** Time has passed. */
  pass(from: MapPlace): void {
    if (!this._chant || this._player.now < this._chant.ends) return;
    const { wish } = this._chant;
    this.disturb();
    this._strike(wish, from);
  }

  /** Whoever moves or falls chants no longer. */
  disturb(): void {
    if (this._chant) this._tellChant(ENDS);
    this._chant = null;
  }

  private _rowOf({ skillid }: Wish) {
    return this.rows.find((row) => row['id|d'] === skillid);
  }

  private _strike(wish: Wish, from: MapPlace): void {
    const row = this._rowOf(wish);
    const struck = this._reached(wish, from);
    if (!row || !struck) return;
    const { skillid, target, x: wDx, y: wDy } = wish;
    const cold = row['coldTime|d'];
    this._cold.set(skillid, this._player.now + Math.floor(cold / 1000));
    const arTargets = struck.map(({ id }) => id);
    this._player.send('121.7', { skillid, caster: ME, target, cold, wDx, wDy, arTargets });
    for (const prey of struck) this._monsters.strike(prey, row['power|d']);
    if (row['isPositive|d']) this._heal(row['power|d']);
  }

  /** Those whom it strikes; null when it can't be cast so. */
  private _reached(wish: Wish, from: MapPlace): readonly Prey[] | null {
    const row = this._rowOf(wish)!;
    if (row['isPositive|d']) return wish.target === ME ? [] : null;
    const range = row['castDistanceMax|d'] + LATE;
    if (GROUND.includes(row['targetType|d']))
      return distance(wish, from) > range ? null : this._monsters.around(wish, from.map);
    const prey = this._monsters.find(wish.target, from.map);
    return prey && distance(prey, from) <= range ? [prey] : null;
  }

  private _tellChant(btType: number): void {
    const { skillid: dwSkillID, target } = this._chant!.wish;
    const chant = { dwChanter: ME, dwTarget: target || ME, btType, dwSkillID, dwSkillLev: 1 };
    this._player.send('121.9', chant);
  }
}
