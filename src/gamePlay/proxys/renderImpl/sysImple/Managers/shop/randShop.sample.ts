import { sample } from '#sample';
import { RandShopCmd } from './RandShopCmd';
import { ShelfRefusal, ShopShelves } from './shelves/ShopShelves';

/** Fills shops by chance, and sells out of their slots. */
export default sample((player) => {
  const shelves = new ShopShelves(player);
  return {
    login: () => shelves.tellAll(),
    passes: () => shelves.pass(),
    did: (what) => {
      if (what === 'roleLevel') shelves.tellAll();
    },
    newDay: (isNewWeek) => shelves.startDay(isNewWeek),
    '2.52': ({ buynum, itemindex, querytype, shoptype }) => {
      const shop = shelves.open(shoptype);
      const answer = (thecode: number, more = {}) => player.send('2.53', { thecode, querytype, shoptype, ...more });
      if (shop && querytype === RandShopCmd.OPER_REFRESH) {
        const code = shelves.refill(shop);
        if (!code) shelves.tell(shop);
        answer(code);
      } else if (shop && querytype === RandShopCmd.OPER_BUY) {
        const code = shelves.sell(shop, itemindex, buynum);
        if (code) return answer(code);
        player.did('randShopBuy', buynum);
        answer(0, { itemupdate: shelves.slotsOf(shop)[itemindex] });
      } else answer(ShelfRefusal.CLOSED);
    },
  };
});
