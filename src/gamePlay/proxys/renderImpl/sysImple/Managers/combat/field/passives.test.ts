import type { Answer } from '#game';
import { CombatFieldBase, SysRef } from '#game';
import { Fights } from '#server/game/Fights';
import { readRules } from '#server/host/readSources';
import { expect, test } from '#test';

class Field extends CombatFieldBase {
  constructor() {
    super();
    SysRef.combatChlgManager.registerChlgField(1, this);
  }
}

/** Some stand up again, others help them to. */
const heroes = [300505, 303005, 500305, 500905, 100105, 400805];

test('heroes whose skills work by themselves end as the record says', (game) => {
  const { book, codec, goods } = readRules();
  const side = (lev: number) => ({
    name: '',
    power: 1,
    fighters: heroes.map((cardid, place) => ({ hero: { cardid, lev, insqua: 5 }, place })),
  });
  const fights = new Fights(book, goods, codec);
  const risenIn = ({ newrounds }: Answer<'7.11'>): boolean => JSON.stringify(newrounds ?? {}).includes('"relive":1');
  const all = Array.from({ length: 40 }, () => fights.fight(1001, side(62), side(60)));
  const fought = all.find(({ record }) => risenIn(record))!;
  const field = new Field();
  game.receive('7.11', fought.record);
  game.shown(field);
  const lives = (): number[] => heroes.map((_, i) => Math.round(field.getCombatStage(i + 1)?.cret?.curHP ?? 0));
  let shown = lives();
  while (field.combating) {
    shown = lives();
    game.wait(100);
  }
  const told = heroes.map((_, i) => Math.round(fought.lives.get(i)! * Number(fought.record.carobjs![i].maxhp)));
  expect(shown).toEqual(told);
});
