import type { Chance, Player } from '#sample';
import { draw } from '#sample';

const HERO = 7;
/** Whom a new player's line-up still lacks. */
const MISSING = 2;
/** Their first draws, of which so many in a row bring things instead of heroes at most. */
const FIRST_DRAWS = 30;
const MOST_THINGS = 2;

/** Who answers the bell: while players are new, it is no mere chance. */
export class BellLuck {
  /** Draws in a row that have brought no hero. */
  private _things = 0;

  constructor(private readonly _player: Player) {}

  draw(chances: readonly Chance[], draws: number): readonly Chance[] {
    const prizes: Chance[] = [];
    while (prizes.length < draws) prizes.push(draw(this._chancesNow(chances, prizes), Math.random()));
    this._things = this._thingsAfter(prizes);
    return prizes;
  }

  /**
   * The first two who answer a new player fill the line-up: nobody whom they know, and first a hero worth the whole entrance.
   * Nor does the bell stay without an answer for long while they are new.
   */
  private _chancesNow(all: readonly Chance[], before: readonly Chance[]): readonly Chance[] {
    const player = this._player;
    const place = player.done('summonTimes') + before.length;
    if (place >= FIRST_DRAWS || (place >= MISSING && this._thingsAfter(before) < MOST_THINGS)) return all;
    const signOf = (form: number) => player.row('mydb_cardobj_tbl', form)?.['英雄标识|d'];
    const formOf = (chance: Chance) => Number(this._thingOf(chance)?.['pic|s']);
    const known = new Set(
      [...Array.from(player.heroes.values(), ({ cardid }) => cardid), ...before.map(formOf)].map(signOf),
    );
    const isFit = (chance: Chance): boolean =>
      place >= MISSING ||
      ((place > 0 || this._thingOf(chance)!['quality|d'] > 0) && !known.has(signOf(formOf(chance))));
    const heroes = all.filter((chance) => this._isHero(chance) && isFit(chance));
    return heroes.length ? heroes : all;
  }

  private _thingsAfter(drawn: readonly Chance[]): number {
    const last = drawn.findLastIndex((chance) => this._isHero(chance));
    return last < 0 ? this._things + drawn.length : drawn.length - 1 - last;
  }

  private _isHero(chance: Chance): boolean {
    return this._thingOf(chance)?.['type|d'] === HERO;
  }

  private _thingOf({ item }: Chance) {
    return this._player.row('mydb_item_base_tbl_utf8', item);
  }
}
