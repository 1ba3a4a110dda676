/*
 * Brings up windows that need another one first. An entry opens the exchange, waits for its
 * shelves, and returns the window opened from there, if there is one.
 */
import { EventWareTip, SysRef } from '#game';
import { pause } from '#test/walk/waiting';

const settle = (): Promise<void> => pause(800);

export default {
  EventWareTip: async () => {
    SysRef.limitedExchange.openMe();
    await settle();
    // It is closed while players can't pay.
    if (!SysRef.limitedExchange.isOpen) return;
    // The row exists only once the shelves have come, hence the wait above.
    EventWareTip.getMe().open(SysRef.limitedExchange.uiLoader!.view!.listItem.array[1]);
    return EventWareTip.getMe();
  },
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
