import type { Deed } from '#sample';
import { Pets, sample, shelfLocksOf } from '#sample';
import { WeaponBoxes } from './forge/WeaponBoxes';
import { Weapons } from './forge/Weapons';

const WORN = 6;
const OPENS = 43;
/** Its goods in the shop ask for boxes that are open. */
const SHELF = 19;
/** Of who begins at a higher level: keys, fire, and pieces for a few weapons. */
const GIFT = '209201_40|209202_20|640180_2000|170001_60|170005_30|170010_40|170013_35|170016_50|170002_9';

/** Opens boxes for pieces, and makes and raises weapons of them. */
export default sample((player) => {
  const armoury = new Weapons(player);
  const boxes = new WeaponBoxes(player, armoury);
  Pets.of(player).strengthenBy(() => ({ attrs: armoury.attrsOfPets }));
  shelfLocksOf(player)[SHELF] = (box) => !boxes.isOpen(box);
  return {
    opensWith: 133, // 神兵阁
    passes: () => armoury.tellPieces(),
    begin: (level) => {
      if (level >= OPENS) player.gain(GIFT);
    },
    login: () => {
      armoury.tell();
      boxes.results.tellAgain();
    },
    adds: () => ({ attrs: armoury.attrs }),
    eases: (kind) => armoury.easesBy(kind),
    newDay: (isNewWeek) => {
      if (isNewWeek) boxes.startWeek();
      armoury.progress(WORN, 1);
      armoury.tell();
    },
    did: (what, count) => {
      armoury.countDeed(what as Deed, count);
      armoury.tellPieces();
    },
    '3.195': (asked) => armoury.work(asked),
    '3.196': (asked) => boxes.open(asked),
    '3.197': (asked) => armoury.melt(asked),
  };
});
