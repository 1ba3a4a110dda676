import type { Person, Player } from '#sample';
import { heroForms, isDeputy } from '#sample';

const HEROES = 6;
/** Ids of forms are their hero's sign times this, and their star. */
const FORM = 100;

const campOf = (player: Player, cardid: number): number => player.row('mydb_cardobj_tbl', cardid)?.['阵营|d'] ?? -1;

export const isOfCamp = (player: Player, camp: number, cardonlyid: number): boolean =>
  campOf(player, player.heroes.get(cardonlyid)?.cardid ?? 0) === camp;

/** The strongest heroes of a camp who can stand side by side, by `cardonlyid`. */
export function strongestOf(
  player: Player,
  camp: number,
): { readonly heroes: readonly number[]; readonly power: number } {
  const taken = new Set<number>();
  const best = [...player.heroes.values()]
    .filter(({ cardid, cardonlyid }) => campOf(player, cardid) === camp && !isDeputy(player, cardonlyid))
    .map((hero) => ({ hero, power: player.powerOf(hero.cardonlyid) }))
    .sort((a, b) => b.power - a.power)
    .filter(({ hero: { LianJieOnlyid: linked, cardid } }) => {
      const marks = [Math.floor(cardid / FORM), ...(linked ? [-Number(linked)] : [])];
      const isFree = !marks.some((mark) => taken.has(mark));
      if (isFree) for (const mark of marks) taken.add(mark);
      return isFree;
    })
    .slice(0, HEROES);
  return { heroes: best.map(({ hero }) => hero.cardonlyid), power: best.reduce((sum, { power }) => sum + power, 0) };
}

/** Whoever fights for a camp comes with its heroes: robots, too. They stay as strong as they are. */
export function robotOfCamp(player: Player, robot: Person, camp: number): Person {
  const forms = heroForms(player).filter((row) => row['阵营|d'] === camp);
  const signs = [...new Set(forms.map((row) => row['英雄标识|d']))];
  const fighters = robot.fighters.map((fighter, i) => {
    const sign = signs[(Number(robot.id) + i) % signs.length];
    const own = forms.filter((row) => row['英雄标识|d'] === sign);
    const star = fighter.cardid % FORM;
    const form = own.findLast((row) => row['星级|d'] <= star) ?? own[0];
    return { ...fighter, cardid: form['英雄ID|d'] };
  });
  return { ...robot, fighters };
}
