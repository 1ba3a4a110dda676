/*
 * Opens each panel of gear with content worth looking at, one function by class name. Most use the
 * best piece or made-up entries, so they need a first hero and that piece in the bag or on him.
 */
import { timer } from '#engine';
import { CardPanel, CardTool, MyLogicData, SysRef } from '#game';
import { AwakeEquipTip } from './AwakeEquipTip';
import { EquipMarkDetails } from './EquipMarkDetails';
import { EquipMarkTip } from './EquipMarkTip';
import type { Gear } from './Gear';

const BEST = 110130;
const SLOTS = [0, 1, 2, 3];

/** In the bag, or on the hero who has put it on before. */
function best(): Gear {
  const worn = SLOTS.map((slot) => SysRef.cardEquipManager.getEquip(CardTool.getCards()[0].OnlyID, slot));
  // The bag comes first; once the gear page has dressed the hero, the piece is found in a slot
  // instead.
  const gear = MyLogicData.data.bag.getItemByBaseId(BEST) ?? worn.find((each) => each?.dwBaseId === BEST);
  if (!gear) throw new Error('The best gear is sold.');
  return gear as Gear;
}

export default {
  CardEquipManager: () => {
    const [hero] = CardTool.getCards();
    CardPanel.getMe().openCard(hero);
    SysRef.cardEquipManager.openMe();
    // As it looks with something on.
    timer.once(500, hero, () => CardPanel.getMe().reqTakeAll());
  },
  EquipMarkManager: () => {
    const gear = best();
    // Pending entries make the panel show old against new: type 1 goes from 6 to 9, type 2 goes
    // away, 4 and 5 are new.
    const markInfo = {
      i64ItemID: gear.i64ItemID!,
      entry_attr: [
        { type: 1, value: 6 },
        { type: 2, value: 3 },
      ],
      tmp_entry: [
        { type: 1, value: 9 },
        { type: 4, value: 5 },
        { type: 5, value: 2 },
      ],
    };
    // A copy, so the made-up entries don't stick to the real item.
    SysRef.equipMarkManager.openTip({ ...gear, markInfo });
  },
  EquiplistPanel: () => SysRef.equiplistPanel.open({ index: 0, equip: best(), cardid: CardTool.getCards()[0].CardID }),
  EquipMarkDetails: () => EquipMarkDetails.getMe().openByDict({ 1: 14, 2: 6, 3: 3 }),
  EquipMarkTip: () => EquipMarkTip.getMe().showEffect({ type: 1, value: 14 }),
  AwakeEquipTip: () => AwakeEquipTip.getMe().openTips(best()),
};
