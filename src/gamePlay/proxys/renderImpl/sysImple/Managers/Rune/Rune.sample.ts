/*
 * Answers as the server does for runes: requests by their number, and events in the life of a
 * player's heroes. Most of the work is done by RuneBag, which knows what is held and worn, and by
 * RuneForge, which merges, rolls and raises. The code here passes the requests on and sends back
 * what they return.
 */
import type { Answers, Player } from '#sample';
import { asList, oneOf, oneOfEach, sample } from '#sample';
import { RuneBag, WISHES } from './bag/RuneBag';
import { RuneForge } from './bag/RuneForge';

const BOX = 130904;
const WISH_PRICE = 147; // 符文许愿兑换的价格
const WISH = 148; // 符文许愿兑换得到的符文
/** The best that a box holds. */
const RARE = 3;
/** The level from which on players hold runes. */
const OPENS = 40;

/** What they hold at first. */
const FIRST =
  '130101_6|130202_3|130203_2|130301_2|130302_1|130401_2|130501_3|800011_1|130901_8|130902_3|210011_60|634300_2|634301_5|634302_2|59_60';

/** Boxes of wet ink. */
function fillBoxes(player: Player): void {
  // Stored as a function, so that each call draws anew, and under its own key, so that entries for
  // other boxes stay.
  player.shared<Record<number, () => string>>('boxes', () => ({}))[BOX] = () => {
    // Runes up to quality RARE, without those that only serve as experience. The draw is written
    // as id_count, with a count of 1.
    const kinds = player
      .table('mydb_fuwenshuxing_tbl')
      .filter((row) => row['符文品质|d'] <= RARE && !row['是否经验仙玉|d']);
    return `${oneOf(kinds)['符文ID|d']}_1`;
  };
}

/** Heroes wear runes, which are forged, rolled again, fed and broken through. */
export default sample((player): Answers => {
  const bag = new RuneBag(player);
  // Works on the same bag, so that a rune merged or eaten in the forge is gone for the heroes,
  // too.
  const forge = new RuneForge(player, bag);
  fillBoxes(player);
  return {
    begin: (level) => {
      // Beginning at level 39 brings nothing of FIRST, at 40 all of it.
      if (level >= OPENS) player.gain(FIRST);
    },
    dress: ({ cardonlyid }) => bag.dress(cardonlyid),
    login: () => bag.tell(),
    // An item counts as a rune when the table has a row with its id.
    hasPlaceFor: (item) => !!player.row('mydb_fuwenshuxing_tbl', item),
    keeps: (item, count) => bag.add(item, count),
    heroChanged: (hero) => bag.leaveShutPlaces(hero),
    outgrown: (hero) => ({ items: oneOfEach(bag.inShutPlaces(hero).map(({ baseid }) => baseid)) }),
    heroGone: (hero) => bag.lay(bag.wornBy(hero)),
    adds: (hero) => bag.strengthOf(hero),
    '3.60': ({ amuletonlyid, cardonlyid, pos }) =>
      player.send('3.61', { thecode: bag.putOn(amuletonlyid, player.heroes.get(cardonlyid), pos), amuletonlyid }),
    '3.77': ({ amuletonlyid, cardonlyid }) =>
      player.send('3.78', { thecode: bag.takeOff(amuletonlyid, player.heroes.get(cardonlyid)) }),
    '3.83': ({ amulets }) => {
      const [code, items = ''] = forge.forge(amulets);
      player.result('3.84', code, { items: asList(items) });
    },
    '3.85': () => {
      // The rune is awarded only if the price could be taken; otherwise nothing happens here.
      if (player.pay(`${WISHES}_${player.setting(WISH_PRICE)}`)) player.award(`${player.setting(WISH)}_1`);
    },
    '3.87': (asked) => forge.reroll(asked),
    '3.144': (asked) => forge.grow('3.145', asked, (rune, food) => bag.smith.breakThrough(rune, food)),
    '3.146': (asked) => forge.grow('3.147', asked, (rune, food) => bag.smith.feed(rune, food)),
    '3.148': (asked) => forge.grow('3.149', asked, (rune) => bag.smith.rise(rune)),
    '3.150': (asked) => forge.grow('3.151', asked, (rune) => bag.smith.choose(rune, asked.skillindex)),
  };
});
