/*
 * Checks that ownOf tells others enough about a hero to arrive at its owner's power. The hero is
 * measured plain, after growing in many ways, and after autoSet, and the gains are compared on
 * both sides.
 */
import { Card, CardTool, SysRef } from '#game';
import { ownOf } from '#sample';
import { expect, test } from '#test';

test('others see a hero as strong as its owner does, whatever it has grown in', (game) => {
  const id = 900_001;
  const deputy = 900_002;
  game.player.updateHero({ cardonlyid: deputy, cardid: 100314, lev: 120, insqua: 5 });
  game.player.updateHero({ cardonlyid: id, cardid: 100316, lev: 200, insqua: 6 });
  game.wait(100);
  const hero = CardTool.getCard(id)!;
  // Builds a new card at each call, so it reflects all updates up to then.
  const shownCp = (): number => {
    const { CardID: cardid, Insqua: cardqualev, Level: cardlev } = hero;
    const disInfo = { cardid, cardonlyid: 0, cardlev, cardqualev, ...ownOf(game.player, id) };
    return new Card({ cardid, disInfo }).Cp;
  };
  const plain = hero.Cp;
  const shownPlain = shownCp();
  const [skill] = hero.showSkills.slice(1);
  game.player.updateHero({
    cardonlyid: id,
    sisterInfos: [{ itemid: 0, itemcount: deputy }],
    breakskills: [{ itemid: skill.dwBaseId, itemcount: 6 }],
    juexue: [{ itemid: 300100, itemcount: 5 }],
    danyao: [{ itemid: 1, itemcount: 3 }],
    daoyun: { itemid: hero.DaoyunSkillId, itemcount: 4 },
    fates: [{ onlyId: 77, baseId: 160301, level: 8, expVal: 7600, pos: 0, cellIndex: 0 }],
  });
  game.wait(100);
  // Also keeps the division below from dividing by 0. There, 1 means equal gains, with less than
  // 0.05 to either side.
  expect(hero.Cp).toBeGreaterThan(plain);
  // Percentages also count for what only its owner is told of.
  expect((shownCp() - shownPlain) / (hero.Cp - plain)).toBeCloseTo(1, 1);
  expect(game.player.powerOf(id)).toBeCloseTo(hero.Cp, 0);
  const bare = hero.Cp;
  const shownBare = shownCp();
  SysRef.chipManager.autoSet(hero);
  game.wait(300);
  expect(hero.Cp - bare).toBeGreaterThan(1000);
  // A precision of -2 allows the two gains to differ by less than 50.
  expect(shownCp() - shownBare).toBeCloseTo(hero.Cp - bare, -2);
});
