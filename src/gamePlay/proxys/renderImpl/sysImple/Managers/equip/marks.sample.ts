/*
 * Answers requests about awakening, marks and entries as the server would. MarkForge carries out
 * each operation and gives a code, GearMarks holds the results, and both share one store per
 * player. Logging in sends all marks; attributes are worked out from the same store.
 */
import type { Item } from '#sample';
import { sample } from '#sample';
import { EquipMarkOper } from './EquipMarkOper';
import { GearMarks } from './marks/GearMarks';
import { MarkForge, Part } from './marks/MarkForge';
import { MarkRet } from './marks/MarkRet';

/** The functions for the parts of the forge. */
const Forge = { AWAKENING: 220, MARKS: 221, ENTRIES: 222 } as const;

/** Gear awakens; then it takes the mark of a camp and entries. */
export default sample((player) => {
  const marks = new GearMarks(player);
  const forge = new MarkForge(player, marks);
  return {
    needs: {
      '2.214': ({ object, operate }) => {
        // Awakening and its reversal depend on the operation alone; for the rest the object
        // decides between marks and entries.
        if (operate === EquipMarkOper.AWAKEN || operate === EquipMarkOper.REVERT) return Forge.AWAKENING;
        return object === Part.MARK ? Forge.MARKS : Forge.ENTRIES;
      },
    },
    begin: () => player.gain('206004_200|210009_60'),
    shows: () => ({ equipmarks: marks.all.filter(({ i64ItemID }) => player.wearerOf(i64ItemID)) }),
    login: () => player.send('2.215', { info: marks.all }),
    adds: (hero) => ({ attrs: marks.attrsOf(hero) }),
    '2.214': (asked) => {
      const { itemonlyid, object, operate } = asked;
      if (operate === EquipMarkOper.AWAKEN) {
        const { code, id } = forge.awaken(asked);
        // The answer names the id that awakening gave, not the one asked for, and the marks are
        // read by it.
        player.send('2.214', { ...marks.of(id), errcode: code, operate, object, itemonlyid: id });
        return;
      }
      const item = player.item(itemonlyid);
      const outcomes: Readonly<Record<number, (piece: Item) => number>> = {
        [EquipMarkOper.REVERT]: (piece) => forge.revert(piece),
        [EquipMarkOper.FIRST]: (piece) => forge.engrave(piece, object, false),
        [EquipMarkOper.AGAIN]: (piece) => forge.engrave(piece, object, true),
        [EquipMarkOper.KEEP]: () => forge.decide(itemonlyid, true),
        [EquipMarkOper.DROP]: () => forge.decide(itemonlyid, false),
      };
      // A missing item or unknown operation gives WRONG. A code of 0 passes, as ?? only replaces
      // null and undefined.
      const errcode = (item && outcomes[operate]?.(item)) ?? MarkRet.WRONG;
      // Marks are read after the operation has run, so the answer carries the new state.
      player.send('2.214', { ...marks.of(itemonlyid), errcode, operate, object, itemonlyid });
    },
  };
});
