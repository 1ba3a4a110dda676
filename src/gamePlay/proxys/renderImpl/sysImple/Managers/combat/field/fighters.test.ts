/*
 * Fights battles between random sides with the server's own code, plays their records on a field
 * and compares both after each round. A spy on the server's round notes what it knows of each
 * fighter, and the loop over the field notes the same of the screen. Both go through `tell`, so
 * that they compare as plain strings keyed by the fighter's id.
 */
import { vi } from 'vitest';
import { CombatFieldBase, SysRef } from '#game';
import { Battle } from '#server/battle/Battle';
import { Fights } from '#server/battle/Fights';
import { readRules } from '#server/host/readSources';
import { expect, test } from '#test';

const BATTLES = 12;
/** What a side has through the battle; skills bring the same. */
const BLESSINGS = [1001, 1009, 1101, 1102, 1105, 1108];

class Field extends CombatFieldBase {
  constructor() {
    super();
    SysRef.combatChlgManager.registerChlgField(1, this);
  }
}

/** What the server reckons with. */
interface Reckoned {
  readonly _warriors: readonly {
    readonly card: { readonly tmpid: number };
    readonly life: number;
    readonly shield: number;
    readonly energy: number;
    readonly _held: ReadonlyMap<number, unknown>;
    readonly _news: readonly unknown[];
  }[];
}

/**
 * The fallen are all alike, whatever shield, energy or statuses are left on them. Statuses are
 * sorted because the two sides may hold them in different order.
 */
const tell = (life: number, shield: number, energy: number, statuses: Iterable<number | string>): string =>
  life > 0 ? `${life} ${shield} ${energy} ${[...statuses].map(Number).sort()}` : 'fallen';

test('after each round the screen shows what the server knows of each fighter', (game) => {
  const { book, codec, goods } = readRules();
  const rounds: Map<number, string>[] = [];
  const { prototype } = Battle as unknown as { prototype: { _playRound(this: Reckoned): object } };
  const { _playRound } = prototype;
  // The real round runs first, with the same `this`; what is noted is the state after it, so
  // `rounds[0]` belongs to round 1.
  vi.spyOn(prototype, '_playRound').mockImplementation(function (this: Reckoned) {
    const round = _playRound.call(this);
    // What pets bring as they come shows with the next round.
    const told = this._warriors.filter(({ _news }) => !_news.length);
    rounds.push(
      new Map(
        told.map(({ _held, card, energy, life, shield }) => [card.tmpid, tell(life, shield, energy, _held.keys())]),
      ),
    );
    return round;
  });
  const fights = new Fights(book, goods, codec);
  const heroes = book.table('mydb_cardobj_tbl').map((row) => row['英雄ID|d']);
  const pets = book.table('mydb_pet_tbl');
  const anyOf = <T>(all: readonly T[]): T => all[Math.floor(Math.random() * all.length)];
  const side = () => ({
    name: '',
    power: 1,
    statuses: [[anyOf(BLESSINGS), 1]] as const,
    fighters: Array.from({ length: 6 }, (_, place) => {
      const pet = { row: anyOf(pets), rates: { 1: 6000, 2: 6000, 3: 3000, 8: 9000 }, more: {}, cp: 10_000 };
      return { hero: { cardid: anyOf(heroes), lev: 60, insqua: 5 }, place, bonus: place % 2 ? { pet } : {} };
    }),
  });
  const field = new Field();
  const shown = () =>
    new Map(
      Object.values(field.stageDic).flatMap(({ cret }) =>
        cret ? [[cret.tmpID, tell(cret.curHP, cret.curShield, cret.curFury, Object.keys(cret.states))]] : [],
      ),
    );
  for (let i = 0; i < BATTLES; i++) {
    // Must be emptied before `fight`, which fills it anew through the spy.
    rounds.length = 0;
    game.receive('7.11', fights.fight(1001, side(), side()).record);
    game.shown(field);
    SysRef.combatInfoManager.speedRate = 6;
    let before = shown();
    // When the field's round moves on, `before` still holds the last look at the round that ended.
    // Going from 2 to 3 compares it with `rounds[1]`. Round 0 finds no entry and compares nothing.
    for (let round = field.round; field.combating; game.wait(16)) {
      // In the last one, some act in vain.
      if (field.round > round && round < rounds.length)
        for (const [id, known] of rounds[round - 1] ?? [])
          expect([i, round, id, before.get(id) ?? 'fallen']).toEqual([i, round, id, known]);
      round = field.round;
      before = shown();
    }
  }
});
