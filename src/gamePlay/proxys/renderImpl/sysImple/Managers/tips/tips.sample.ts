import { sample } from '#sample';

/** Boxes of heroes, with what each lets the player choose. */
const boxes: Readonly<Record<number, readonly number[]>> = {
  208101: [511004, 512002, 513007, 514005, 515004, 516004],
  208102: [511001, 512001, 513008, 514002, 515001, 516001],
  208103: [511003, 512003, 513005, 514001, 515006, 516003],
};

export default sample((player) => ({
  '3.39': ({ dwBaseID, items }) => {
    const count = items.reduce((sum, { itemcount }) => sum + Number(itemcount), 0);
    const options = boxes[dwBaseID] ?? [];
    const isOffered = items.every(({ itemcount, itemid }) => options[itemid] && Number(itemcount) > 0);
    if (!isOffered || !player.pay(`${dwBaseID}_${count}`)) return player.result('3.39', 1);
    const infos = player.gain(items.map(({ itemcount, itemid }) => `${options[itemid]}_${itemcount}`).join('|'));
    player.result('3.39', 0);
    player.send('28.43', { infos });
  },
}));
