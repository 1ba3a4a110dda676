/*
 * Plays records in which someone stands up again and compares the life that the screen shows at
 * the end with what the server reckoned. Many battles are fought first, then for each sign one
 * whose record contains it is picked and played to its end.
 */
import type { Answer } from '#game';
import { CombatFieldBase, SysRef } from '#game';
import { Fights } from '#server/battle/Fights';
import { readRules } from '#server/host/readSources';
import { expect, test } from '#test';

class Field extends CombatFieldBase {
  constructor() {
    super();
    SysRef.combatChlgManager.registerChlgField(1, this);
  }
}

/** Some stand up again, others help them to or burn whom they meet. */
const heroes = [300505, 303005, 500305, 500905, 100105, 400805];

/** How records tell of those who stand up after a blow, and of those whom a status had killed. */
const risen = ['"relive":1', '"changetype":0,"statusid":1111'];

test('heroes whose skills work by themselves end as the record says', (game) => {
  const { book, codec, goods } = readRules();
  const side = (lev: number) => ({
    name: '',
    power: 1,
    fighters: heroes.map((cardid, place) => ({ hero: { cardid, lev, insqua: 5 }, place })),
  });
  const fights = new Fights(book, goods, codec);
  const tells = ({ newrounds }: Answer<'7.11'>, sign: string): boolean =>
    JSON.stringify(newrounds ?? {}).includes(sign);
  // Whether someone rises differs from battle to battle; with this many, each sign should turn up
  // at least once.
  const all = Array.from({ length: 80 }, () => fights.fight(1001, side(62), side(60)));
  const field = new Field();
  for (const sign of risen) {
    const fought = all.find(({ record }) => tells(record, sign))!;
    game.receive('7.11', fought.record);
    game.shown(field);
    const lives = (): number[] => heroes.map((_, i) => Math.round(field.getCombatStage(i + 1)?.cret?.curHP ?? 0));
    // Read before each wait, so it keeps the last state from while the battle was still on.
    let shown = lives();
    while (field.combating) {
      shown = lives();
      game.wait(100);
    }
    // The server gives lives as shares of the whole; places count from 0 there and from 1 on the
    // field.
    const told = heroes.map((_, i) => Math.round(fought.lives.get(i)! * Number(fought.record.carobjs![i].maxhp)));
    expect(shown).toEqual(told);
  }
});
