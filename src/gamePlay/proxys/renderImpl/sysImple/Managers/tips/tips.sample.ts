/*
 * Plays the server's part for `3.39`, the choice from boxes. It checks everything before `pay`, so
 * a refusal costs the player nothing, then sends the result and after it the gains.
 */
import { noRoomFor, numbers, sample } from '#sample';

const NOT_HERE = 1;

export default sample((player) => ({
  '3.39': ({ dwBaseID, items }) => {
    // One box goes for each thing chosen, so the sum of the counts is the price in boxes.
    const count = items.reduce((sum, { itemcount }) => sum + Number(itemcount), 0);
    const row = player.row('mydb_OptionsBox_tbl', dwBaseID);
    const options = numbers(row?.['道具奖励|s']);
    const isOffered = items.every(({ itemcount, itemid }) => options[itemid]?.[0] && Number(itemcount) > 0);
    if (!isOffered || player.count(dwBaseID) < count) return player.result('3.39', NOT_HERE);
    // An `itemid` is a place in the box's row, not the id of an item. An option `[id, 2]` taken
    // three times becomes `id_6`.
    const chosen = items
      .map(({ itemcount, itemid }) => `${options[itemid][0]}_${options[itemid][1] * Number(itemcount)}`)
      .join('|');
    // The last argument is 1 when paying uses up the boxes, and 0 when some stay in the bag.
    const refusal = noRoomFor(player, chosen, player.count(dwBaseID) === count ? 1 : 0);
    if (refusal) return player.result('3.39', refusal);
    player.pay(`${dwBaseID}_${count}`);
    const infos = player.gain(chosen);
    player.result('3.39', 0);
    player.send('28.43', { infos });
  },
}));
