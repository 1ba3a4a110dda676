/*
 * Plays the server's part of the sale in the sample: it remembers which packs were bought, offers
 * those of skins not yet owned, and books the gift once one is paid.
 */
import { event, ownsSkin, sample } from '#sample';

const TYPE = 55;
const SALE = 134;

/** Whoever buys a skin on sale gets a gift on top. */
export default sample((player) => {
  const bought = new Set<number>();
  const sale = event(player, TYPE, SALE, {
    need: () => 1,
    count: (item) => Number(bought.has(Number(item['文字1|s']))),
    over: () => bought.clear(),
  });
  const itemOf = (recharge: number) => sale.items.find((each) => Number(each['文字1|s']) === recharge);
  return {
    sells: (recharge) => {
      const item = itemOf(recharge);
      // An unknown pack gives true, as this sale has no say in it; an owned skin gives false.
      if (!item || ownsSkin(player, item['文字2|s'])) return !item;
      return { until: sale.endtime, items: item['奖励物品（战）|s'] };
    },
    paid: (recharge) => {
      const item = itemOf(recharge);
      if (!item) return;
      // Comes before sale.add, so that count already gives 1 for this item.
      bought.add(recharge);
      sale.add(item, 0);
    },
  };
});
