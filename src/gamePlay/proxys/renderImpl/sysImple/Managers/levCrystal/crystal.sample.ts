/*
 * Plays the server's part for the level crystal. The places and the growth are made once for a
 * player and share what they know, as growth is built on the places. Requests of 58.1 are carried
 * out by one of the two, then answered with a result and with the whole state in 58.2. The same
 * state goes out at login, while 58.3 asks what a hero would give back and is answered by 58.4.
 */
import type { stDisplayInfo } from '#netData';
import { asList, sample, summed } from '#sample';
import { CrystalAsk } from './CrystalAsk';
import { CrystalGrowth } from './resonance/CrystalGrowth';
import { CrystalPlaces } from './resonance/CrystalPlaces';
import { CrystalRefusal } from './resonance/CrystalRefusal';

/** The level crystal: five heroes hold it up, those in its places have its level. */
export default sample((player) => {
  const places = new CrystalPlaces(player);
  const growth = new CrystalGrowth(player, places);
  const tell = (): void => {
    const { blessing, brewsince } = growth;
    const { all } = places;
    player.send('58.2', { level: player.crystalLevel, blessing, opened: all.length, places: all, brewsince });
  };
  return {
    opensWith: 47, // 共鸣水晶
    begin: (level) => growth.begin(level),
    login: tell,
    heroChanged: ({ cardonlyid }) => {
      const place = places.find(cardonlyid);
      // A place holds a copy of its hero's level, which has to be renewed here. If the hero can't
      // be found, the old level stays.
      if (place) place.lev = player.heroes.get(cardonlyid)?.lev ?? place.lev;
      else places.follow();
    },
    heroGone: ({ cardonlyid }) => {
      const place = places.find(cardonlyid);
      if (!place) {
        places.follow(cardonlyid);
        return;
      }
      // Just the hero and its level are reset. The place stays open, and no wait is set on it.
      Object.assign(place, { hero: 0, lev: 0 });
      tell();
    },
    shows: () => ({
      simpleinfo: {
        crystalattrlev: player.crystalLevel,
        crystalattrper: growth.blessing,
      } as stDisplayInfo['simpleinfo'],
    }),
    adds: () => ({ attrs: growth.attrs }),
    lifts: (hero) => places.lift(hero),
    '58.3': ({ hero: id }) => {
      const hero = player.heroes.get(id);
      if (!hero) return;
      const { cardid, insqua, lev, task } = hero;
      // Works on a copy that names the hero's recorded values as its own, so the question leaves
      // the hero itself as it is.
      const shed = player.outgrownBy({ ...hero, own: { cardid, insqua, lev, task } });
      // The item lists are joined before they are summed: '637440_4' and '637440_5' become
      // '637440_4|637440_5'. Deputies are sent as a number, the pet as the first one found, or 0.
      player.send('58.4', {
        hero: id,
        items: asList(summed(shed.map(({ items = '' }) => items).join('|'))),
        deputies: shed.flatMap(({ deputies = [] }) => deputies).length,
        pet: shed.find(({ pet }) => pet)?.pet ?? 0,
      });
    },
    '58.1': ({ hero, place, type }) => {
      // Functions and not results, so that just the one asked for runs.
      const outcomes: Readonly<Record<number, () => number>> = {
        [CrystalAsk.RAISE]: () => growth.raise(),
        [CrystalAsk.OPEN]: () => places.open(),
        [CrystalAsk.PUT]: () => places.put(place, hero),
        [CrystalAsk.TAKE]: () => places.take(place),
        [CrystalAsk.COOL]: () => places.cool(place),
        [CrystalAsk.BLESS]: () => growth.bless(),
        [CrystalAsk.COLLECT]: () => growth.collect(),
      };
      // A type that isn't in the table gives undefined and is refused as CLOSED. An outcome of 0
      // passes through, as ?? replaces just null and undefined.
      player.result('58.1', outcomes[type]?.() ?? CrystalRefusal.CLOSED, { parm1: type });
      // Sent after a refusal too, so the client ends up with the server's state either way.
      tell();
    },
  };
});
