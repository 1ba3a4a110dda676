import { event, sample } from '#sample';

const SIGN_WINDOW = 61;
const SIGN = 142;
const WINDOW = 4;
const SALE = 141;

/** The eight days open one after another, and each day of the sale has packs of its own. */
export default sample((player) => {
  /** The last of the eight on which the player was here: those after it have gifts for nobody. */
  let came = 0;
  const signs = event(player, SIGN_WINDOW, SIGN, {
    count: () => came,
    over: () => {
      came = 0;
    },
  });
  const sale = event(player, WINDOW, SALE);
  const today = () => sale.items[sale.day - 1];
  const packsOf = (row: (typeof sale.items)[number] | undefined): number[] =>
    (row?.['文字1|s'] ?? '').split('|').map(Number);
  return {
    did: (what) => {
      if (what === 'login') came = signs.day;
    },
    sells: (id) => packsOf(today()).includes(id) || !sale.items.some((row) => packsOf(row).includes(id)),
  };
});
