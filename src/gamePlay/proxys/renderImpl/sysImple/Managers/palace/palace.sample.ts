import { sample } from '#sample';
import { Investment } from './Investment';

const DAY = 86400;
const JADE = 701002;
const REBIRTHS = 61;
const PERFORM = 1;
const [TIMES_A_DAY, COSTS_FROM, PRICE] = [337, 338, 339];
const Rebirth = { NO_HERO: 1, NOTHING: 2, TOO_DEAR: 3, LOCKED: 4, FIGHTS: 5, USED_UP: 6 } as const;
const Resolve = { NO_HERO: 1, NEVER: 2, LOCKED: 3, FIGHTS: 4 } as const;

/** Gives back what heroes have cost. */
export default sample((player) => {
  const invested = new Investment(player);
  const forms = new Map(player.table('mydb_cardobj_tbl').map((row) => [Number(row['英雄ID|d']), row]));
  const settings = new Map(
    player.table('mydb_quanju_tbl').map((row) => [Number(row['编号(必填，顺序)|d']), Number(row['值(必填)|d'])]),
  );
  const setting = (id: number): number => settings.get(id) ?? 0;
  const fights = (id: number): boolean =>
    player.teams.some(({ infos }) => infos.some(({ cardonlyid }) => cardonlyid === id));
  const today = (): number => Math.floor(player.now / DAY);
  const rebirths = { day: today(), count: 0 };
  const countRebirths = (more: number): void => {
    Object.assign(rebirths, { day: today(), count: doneToday() + more });
    player.send('2.2', { type: REBIRTHS, finalValue: rebirths.count, changed: more });
  };
  const doneToday = (): number => (rebirths.day === today() ? rebirths.count : 0);

  const refusalOfRebirth = (id: number): number => {
    const hero = player.heroes.get(id);
    if (!hero) return Rebirth.NO_HERO;
    if (hero.lev <= 1) return Rebirth.NOTHING;
    if (player.lockedHeroes.has(id)) return Rebirth.LOCKED;
    if (fights(id)) return Rebirth.FIGHTS;
    return doneToday() >= setting(TIMES_A_DAY) ? Rebirth.USED_UP : 0;
  };
  const refusalOfResolve = (id: number): number => {
    const hero = player.heroes.get(id);
    if (!hero) return Resolve.NO_HERO;
    if (!forms.get(hero.cardid)?.['拆分获得道具|s']) return Resolve.NEVER;
    if (player.lockedHeroes.has(id)) return Resolve.LOCKED;
    return fights(id) ? Resolve.FIGHTS : 0;
  };

  return {
    login: () => countRebirths(0),
    '3.129': ({ cardonlyid, operate }) => {
      const answer = (errorcode: number, items = ''): void =>
        player.send('3.129', { cardonlyid, operate, errorcode, itemlist: asList(items) });
      const refusal = refusalOfRebirth(cardonlyid);
      if (refusal) return answer(refusal);
      const hero = player.heroes.get(cardonlyid)!;
      const items = invested.growthOf(hero);
      if (operate !== PERFORM) return answer(0, items);
      const price = hero.lev < setting(COSTS_FROM) ? 0 : setting(PRICE);
      if (price && !player.pay(`${JADE}_${price}`)) return answer(Rebirth.TOO_DEAR);
      player.updateHero({ cardonlyid, lev: 1, insqua: 0 });
      player.gain(items);
      countRebirths(1);
      answer(0, items);
    },
    '3.187': ({ cardonlyid: ids }) => {
      const refusal = ids.map(refusalOfResolve).find(Boolean);
      if (refusal || new Set(ids).size < ids.length) return player.result('3.187', refusal ?? Resolve.NO_HERO);
      const items = ids.flatMap((id) => {
        const hero = player.heroes.get(id)!;
        return [forms.get(hero.cardid)!['拆分获得道具|s'], invested.growthOf(hero), invested.drumOf(hero)];
      });
      const given = items.filter(Boolean).join('|');
      player.removeHeroes(ids);
      player.gain(given);
      player.result('3.187', 0);
      player.send('28.43', { infos: asList(given) });
    },
  };
});

const asList = (items: string) =>
  items
    .split('|')
    .filter(Boolean)
    .map((item) => item.split('_').map(Number))
    .map(([itemid, itemcount]) => ({ itemid, itemcount }));
