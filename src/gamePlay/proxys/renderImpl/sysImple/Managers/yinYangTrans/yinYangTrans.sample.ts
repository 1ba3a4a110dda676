import type { stSingleCardInfo } from '#netData';
import { event, isKept, sample } from '#sample';

const WINDOWS = [2, 4];
const TAB = 62;
const [DEMONS, GODS] = [4, 5];
const HERO = 7;
const Refusal = { NO_HERO: 1, NOTHING: 2, TOO_FEW: 3, FIGHTS: 5, LIFTED: 11, CLOSED: 12, LOCKED: 13 } as const;

/** Makes another hero out of one; both wait until the player has decided. */
export default sample((player) => {
  let pending: { readonly source: number; readonly item: number; readonly newcard: stSingleCardInfo } | null = null;
  const runs = WINDOWS.map((window) => event(player, window, TAB, { over: () => over(window) }));
  /** Where the other window still has it, the result waits there; else its source is free again. */
  const over = (window: number): void => {
    if (!pending || runs.some(({ id }, i) => id && WINDOWS[i] !== window)) return;
    const srccardonlyid = pending.source;
    pending = null;
    player.send('28.83', { srccardonlyid, isfromcancel: true });
  };

  const formOf = (hero: stSingleCardInfo | undefined) => hero && player.row('mydb_cardobj_tbl', hero.cardid);
  /** Heroes that players can have, by the items that bring them. */
  const results = player
    .table('mydb_item_base_tbl_utf8')
    .filter((row) => row['type|d'] === HERO)
    .flatMap((row) => {
      const form = player.row('mydb_cardobj_tbl', Number(row['pic|s']));
      return form && [DEMONS, GODS].includes(form['阵营|d']) ? { item: row['id|d'], form } : [];
    });

  const refusalOf = (id: number): number => {
    if (!runs.some((run) => run.id)) return Refusal.CLOSED;
    if (!player.heroes.has(id)) return Refusal.NO_HERO;
    if (isKept(player, id)) return Refusal.LOCKED;
    if (player.isLifted(id)) return Refusal.LIFTED;
    return player.teams.some(({ infos }) => infos.some(({ cardonlyid }) => cardonlyid === id)) ? Refusal.FIGHTS : 0;
  };

  const change = (source: number): number => {
    const refusal = refusalOf(source);
    if (refusal) return refusal;
    const hero = player.heroes.get(source)!;
    const form = formOf(hero)!;
    const price = player
      .table('mydb_yinyangzhuanhuan_tbl')
      .find((row) => row['阵营|d'] === form['阵营|d'] && row['星级|d'] === form['星级|d']);
    const others = results.filter(
      (each) =>
        each.form['品质|d'] === form['品质|d'] &&
        each.form['星级|d'] === form['星级|d'] &&
        each.form['英雄标识|d'] !== form['英雄标识|d'],
    );
    if (pending || !price || !others.length) return Refusal.NOTHING;
    if (!player.pay(price['消耗道具|s'])) return Refusal.TOO_FEW;
    const { form: made, item } = others[Math.floor(Math.random() * others.length)];
    const { insqua, lev } = hero;
    pending = { source, item, newcard: { cardid: made['英雄ID|d'], cardonlyid: 0, insqua, lev } as stSingleCardInfo };
    return 0;
  };

  /** The old hero goes, and all that it wore or had learned stays with the player. */
  const keep = (): number => {
    const done = pending;
    if (!done) return Refusal.NOTHING;
    const { item, newcard, source } = done;
    pending = null;
    const refusal = refusalOf(source);
    if (refusal) {
      pending = done;
      return refusal;
    }
    player.removeHeroes([source]);
    const before = new Set(player.heroes.keys());
    player.gain(`${item}_1`);
    const cardonlyid = [...player.heroes.keys()].find((id) => !before.has(id));
    if (cardonlyid) player.updateHero({ cardonlyid, lev: newcard.lev, insqua: newcard.insqua });
    return 0;
  };

  return {
    holds: (cardonlyid) => pending?.source === cardonlyid,
    login: () => {
      if (pending) player.send('28.83', { newcard: pending.newcard, srccardonlyid: pending.source });
    },
    '28.81': ({ cardonlyid, iscancel, issave }) => {
      if (iscancel) {
        pending = null;
        player.send('28.82', { thecode: 0 });
      } else if (issave) {
        const cardonlyiddel = pending?.source ?? 0;
        player.send('28.82', { thecode: keep(), cardonlyiddel });
      } else {
        const thecode = change(cardonlyid);
        player.send('28.82', thecode ? { thecode } : { thecode, newcard: pending!.newcard });
      }
    },
  };
});
