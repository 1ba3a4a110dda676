/*
 * Answers the requests about charms in place of a server, for one player. The bag holds the
 * charms, the deeds change them and the diviners bring new ones; all three are made once per
 * player and share the same bag. Hooks such as keeps and heroGone respond to changes elsewhere in
 * the player's state, the numbered entries to messages. Whatever alters the bag has to be followed
 * by bag.tell, or the client goes on showing the old one.
 */
import type { Answers } from '#sample';
import { fullBagsOf, oneOfEach, sample } from '#sample';
import type { Hero } from './charms/CharmBag';
import { CharmBag } from './charms/CharmBag';
import { CharmDeeds, OPENS } from './charms/CharmDeeds';
import { CAPACITY, Diviners } from './charms/Diviners';

/** A shop's refusal of what the bag has no room for. */
const NO_ROOM = 13;
const EXTRA_POWER = 999;
/** Level that opens charms. */
const FUNCTION = 28;
/** What those have who begin beyond it. */
const FIRST = '160101_2|160102_1|160103_1|160201_1|160204_1|160901_12|160902_6|206014_60|701011_5000';

/** Heroes wear charms; these eat others, turn into rarer ones, and two may become one. */
export default sample((player): Answers => {
  const bag = new CharmBag(player);
  const deeds = new CharmDeeds(player, bag);
  const diviners = new Diviners(player, bag);
  const fullBags = fullBagsOf(player, 'buy');
  // The whole purchase has to fit: with 48 of 50 places taken, two pass and three are refused.
  for (const row of bag.rows)
    fullBags[row['索引|d']] = (count) => (bag.all.size + count > player.setting(CAPACITY) ? NO_ROOM : 0);
  const answer = (code: number): void => {
    // Only 0 means that something changed; a refusal sends its code alone.
    if (!code) bag.tell();
    // Results of all of them go by the number of worn charms.
    player.result('3.69' as '3.70', code);
  };
  const heroOf = (cardonlyid: number): Hero | undefined => player.heroes.get(cardonlyid);
  return {
    opensWith: FUNCTION,
    begin: (level) => {
      if (level >= OPENS) player.gain(FIRST);
    },
    dress: (each, level) => deeds.dressUp(each, level),
    login: () => {
      bag.tell();
      diviners.tell();
    },
    hasPlaceFor: (item) => !!bag.rowOf({ baseId: item, level: 1 }),
    keeps: (item, count) => {
      // Each piece becomes a charm of its own, and one gain makes at most 999 of them.
      bag.lay(Array.from({ length: Math.min(count, 999) }, () => bag.make(item)));
      bag.tell();
    },
    heroGone: (hero) => {
      // A hero without charms leaves the bag as it was, so nothing is sent.
      if (!bag.wornBy(hero).length) return;
      bag.lay(bag.wornBy(hero));
      bag.tell();
    },
    heroChanged: (hero) => bag.trim(hero),
    outgrown: (hero) => ({ items: oneOfEach(bag.inShutCells(hero).map(({ baseId }) => baseId)) }),
    adds: (hero) => {
      const worn = bag.wornBy(hero).flatMap((charm) => bag.rowOf(charm) ?? []);
      const extra = worn.reduce((sum, row) => sum + row['额外战力|d'], 0);
      const attrs = worn.flatMap((row) => [row['属性|s'], row['进阶属性|s']]);
      // The extra power of all worn charms is joined into one entry: 20 and 10 give 999_30. A sum
      // of 0 gives an empty text, which the filter drops.
      return { attrs: [...attrs, extra ? `${EXTRA_POWER}_${extra}` : ''].filter(Boolean).join('|') };
    },
    '3.70': ({ cardonlyid, cellIndex, onlyId }) => answer(deeds.wear(heroOf(cardonlyid), onlyId, cellIndex)),
    '3.71': ({ cardonlyid, onlyId }) => answer(deeds.takeOff(heroOf(cardonlyid), onlyId)),
    '3.72': ({ cardonlyid, fItem64Ids, tItem64Id }) => answer(deeds.devour(heroOf(cardonlyid), tItem64Id, fItem64Ids)),
    '3.193': ({ cardonlyid, onlyId }) => deeds.advance(cardonlyid, onlyId),
    '3.171': ({ fate1onlyid, fate2onlyid, index }) => deeds.fuse(index, [fate1onlyid, fate2onlyid]),
    '3.65': ({ itemids, itempos, opttype }) => {
      const thecode = diviners.ask(opttype, itempos, itemids);
      // Sent before the result and after refusals too, so a client with an outdated table gets the
      // current one.
      diviners.tell();
      player.send('3.66', { thecode, opttype });
    },
  };
});
