/*
 * Picks the guests of a tavern, modelled on the player's own heroes: the model sets star and
 * level, and the table of gear sets equipment and power.
 */
import type { Guest, Player } from '#sample';
import { heroForms, rankAt } from '#sample';
import { takeOne } from '#src/game/orv/render/sysTools/utils/oneOf';
import { equipped } from './guestGear';
import { LEAST_LEVEL } from './marchRules';

/** A hero who waits in a tavern, the row of `mydb_Arsenal_tbl` that tells its gear, and its power with that. */
export type TavernGuest = Guest & { readonly row: number; readonly power: number };

/**
 * Serves twice: as the number of guests, and as the index of the fourth hero.
 */
const GUESTS = 3;
const USUAL_STAR = 5;

/** Heroes about as strong as the player's fourth. */
export function guestsFor(player: Player, newId: () => number): ReadonlyMap<number, TavernGuest> {
  const forms = heroForms(player);
  const heroes = [...player.heroes.values()].sort((a, b) => b.lev - a.lev);
  // With fewer than four heroes the one of lowest level is the model; with none, star 5 and level
  // 30 apply.
  const model = heroes[GUESTS] ?? heroes.at(-1);
  const star = forms.find((form) => form['英雄ID|d'] === model?.cardid)?.['星级|d'] ?? USUAL_STAR;
  const pool = forms.filter((form) => form['星级|d'] === star);
  const lev = Math.max(LEAST_LEVEL, model?.lev ?? 0);
  const guests = new Map<number, TavernGuest>();
  // Ends early when the pool runs out, so there may be fewer than three guests.
  while (guests.size < GUESTS && pool.length) {
    const form = takeOne(pool);
    const { '职业|d': job, '英雄ID|d': cardid } = form;
    const gear = player.rowWith('mydb_Arsenal_tbl', { '英雄职业|d': job, '英雄星级|d': star });
    const cardonlyid = newId();
    const owner = player.robots[guests.size]?.id ?? 0;
    const hero = { cardonlyid, cardid, lev, insqua: rankAt(lev) };
    // Without a matching row of gear the guest comes bare, with row and power 0.
    const guest = gear ? equipped(player, hero, gear, form) : hero;
    guests.set(cardonlyid, { ...guest, owner, row: gear?.['主键|d'] ?? 0, power: gear?.['战力|d'] ?? 0 });
  }
  return guests;
}
