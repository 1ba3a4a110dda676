import { sample } from '#sample';

export default sample((player) => ({
  '3.39': ({ dwBaseID, items }) => {
    const count = items.reduce((sum, { itemcount }) => sum + Number(itemcount), 0);
    const row = player.row('mydb_OptionsBox_tbl', dwBaseID);
    const options = (row?.['道具奖励|s'] ?? '').split('|').map((option) => option.split('_').map(Number));
    const isOffered = items.every(({ itemcount, itemid }) => options[itemid]?.[0] && Number(itemcount) > 0);
    if (!isOffered || !player.pay(`${dwBaseID}_${count}`)) return player.result('3.39', 1);
    const chosen = items.map(({ itemcount, itemid }) => [options[itemid][0], options[itemid][1] * Number(itemcount)]);
    const infos = player.gain(chosen.map((item) => item.join('_')).join('|'));
    player.result('3.39', 0);
    player.send('28.43', { infos });
  },
}));
