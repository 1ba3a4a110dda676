/*
 * Plays a battle in which one side has a main character, a guardian and companions, and measures
 * on the battle's clock what a player gets to see. Every 16 ms it adds up how long each name and
 * each sum of damage is shown, and notes where the main character stands. The limits are checked
 * once the loop has ended.
 */
import { CombatFieldBase, SysRef } from '#game';
import { Fights } from '#server/battle/Fights';
import { readRules } from '#server/host/readSources';
import { SimAPI } from '#src/simAPI/SimAPI';
import { expect, test } from '#test';

class Field extends CombatFieldBase {
  constructor() {
    super();
    SysRef.combatChlgManager.registerChlgField(1, this);
  }
}

/** An art of each: three of the main character, for whole rows and for some, then those of a guardian and of companions. */
const ARTS = [66402104, 66402106, 66402107];
const GUARD = 63026002;
const COMPANIONS = [66130010, 66130040, 66130050];

test('who helps from behind stays there, and the names and sums of their arts can be read', (game) => {
  const { book, codec, goods } = readRules();
  const side = {
    name: '',
    power: 1,
    fighters: [0, 1, 2, 3, 4, 5].map((place) => ({ hero: { cardid: 100105, lev: 60, insqua: 5 }, place })),
  };
  const own = {
    ...side,
    caster: { look: 1, arts: ARTS.map((id, i) => ({ id: i + 1, slot: i + 1, skill: [id, 1] as const })) },
    guard: { id: 63026001, skill: [GUARD, 1] as const },
    companions: COMPANIONS.map((id, i) => ({ id: i + 1, skill: [id, 1] as const })),
  };
  const field = new Field();
  game.receive('7.11', new Fights(book, goods, codec).fight(1001, own, side).record);
  const view = game.shown(field);
  SysRef.combatInfoManager.speedRate = 1;
  /** Ms for which each name was on the screen. */
  const read = new Map<string, number>();
  // Distances from the place where the figure began; a set that holds only 0 means that it never
  // left.
  const ways = new Set<number>();
  /** Ms for which the sum of each art stood still, in their order. */
  const sums: number[] = [];
  let sum = '';
  // `last` is taken before each wait, so the difference is what the battle's clock really went on
  // by.
  for (let last = SimAPI.combatTimer.now; field.combating && field.round < 5; last = SimAPI.combatTimer.now) {
    game.wait(16);
    for (const [box, name] of [
      [view.boxMyCast, view.imgMyCastName],
      [view.boxBeautyCast, view.imgBeautySkill],
    ] as const)
      if (box.visible && box.alpha > 0.5)
        read.set(name.skin, (read.get(name.skin) ?? 0) + SimAPI.combatTimer.now - last);
    const now = view.boxMySkillDmg.visible ? view.labMySkillDmg.text : '';
    // An empty text before means a new art, which gets its own entry. A sum that changes starts
    // again from 0, so only the final one counts: 100 for 32 ms, then 250 for 480 ms, leaves 480.
    if (now && !sum) sums.push(0);
    if (now && now === sum) sums[sums.length - 1] += SimAPI.combatTimer.now - last;
    else if (now) sums[sums.length - 1] = 0;
    sum = now;
    ways.add(view.myZhuJue.root.x - view.myZhuJue.origRootX);
  }
  for (const id of [...ARTS, GUARD, ...COMPANIONS])
    expect([id, (read.get(`icon/word_${id}.png`) ?? 0) > 500]).toEqual([id, true]);
  // The count matters, as the least of an empty list is Infinity and would pass.
  expect([sums.length > 3, Math.min(...sums) > 400]).toEqual([true, true]);
  expect([...ways]).toEqual([0]);
});
