/*
 * Measures how much a hero's worn things and other bonuses slow down a change of its level. One
 * hero is fitted out through the real pages, then the lists in the shared HeroBonuses are swapped
 * between empty and full ones. The least time of each side counts, and the result is their ratio.
 */
import { CardPanel, CardTool, HeroBonuses, SysRef, WornPage } from '#game';
import { single } from '#src/kelto/framework/single';
import { Client } from '#test/Client';
import { Story } from '#test/Story';

const HEROES = 300;
const ROUNDS = 60;
const TOP = 1011;

/** A hero that has all tracks gains a level among three hundred, against the same without any track. */
export default async function benchLevelUp(): Promise<{ name: string; ratio: number; goal: number }[]> {
  const game = new Story(await Client.start());
  const missing = HEROES - CardTool.getCards().length;
  game.player.gain(`101105_${missing}`);
  game.wait(1000);
  const hero = CardTool.getCards().find(({ Sign, Star }) => Sign === TOP && Star >= 13)!;
  game.player.updateHero({ cardonlyid: hero.OnlyID, lev: 100, insqua: 6 });
  game.wait(300);
  const pages = Object.keys(SysRef).flatMap((name) => {
    const page = (SysRef as unknown as Record<string, unknown>)[name];
    return page instanceof WornPage ? [page] : [];
  });
  CardPanel.getMe().openCard(hero);
  for (const page of pages.filter((each) => each.fits(hero))) {
    const { btnWearBest } = game.open(page);
    if (btnWearBest.visible) game.tap(btnWearBest);
    game.wait(200);
  }
  const bonuses = single(HeroBonuses);
  const all = { ...bonuses };
  const none = Object.fromEntries(Object.keys(all).map((key) => [key, []]));
  let lev = 100;
  const raise = (): number => {
    // The level only swings between 100 and 101, so it never climbs, however many rounds are run.
    lev = lev === 100 ? 101 : 100;
    const start = performance.now();
    game.player.updateHero({ cardonlyid: hero.OnlyID, lev });
    game.wait(16);
    if (!hero.Cp) throw new Error('The hero has no power');
    return performance.now() - start;
  };
  // The insertion order, none before all, is what the destructuring of the values relies on at the
  // end.
  const least = new Map([none, all].map((tracks) => [tracks, Number.POSITIVE_INFINITY]));
  for (let round = 0; round < ROUNDS; round++)
    for (const [tracks, time] of least) {
      Object.assign(bonuses, tracks);
      hero.initAttr();
      // This first change after the swap is not counted. With the second one the level is back at
      // 100.
      raise();
      least.set(tracks, Math.min(time, raise()));
    }
  game.end();
  const [plain = 1, full = 1] = least.values();
  return [{ name: 'a level-up among 300 heroes with all tracks against none', ratio: full / plain, goal: 1.5 }];
}
