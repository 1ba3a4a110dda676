import { SysRef } from '#game';

const settle = (): Promise<void> => new Promise((done) => setTimeout(done, 800));

export default {
  // Their shelves come with a second answer.
  LimitedExchange: async () => {
    SysRef.limitedExchange.openMe();
    await settle();
  },
  AfkShopManager: async () => {
    const { exchange } = SysRef.newSerManager;
    exchange.openMe();
    await settle();
    exchange.shop.openMe();
    return exchange.shop;
  },
};
