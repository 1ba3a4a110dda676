/*
 * Checks which period money counts for when an order is settled on a later day than it was placed.
 * One test reads the rewards that came by mail, the other the notice sent on payment.
 */
import { expect, test, vi } from 'vitest';
import { postOf } from '#sample';
import { TestRealm } from '#test/TestRealm';
import pfAct from '../pfAct.sample';

const THIRTY = 2;

test('what was ordered while the server was new brings its rebates, though the money comes the day after', () => {
  const realm = new TestRealm([pfAct], { opensToday: true });
  const [role] = realm.join('甲守');
  realm.enter(role);
  realm.skipDay();
  const order = role.orders.place(THIRTY)!;
  // Ends the server's two new days, so what is due of the rebates can no longer be claimed and has
  // to come by mail.
  realm.skipDay();
  role.orders.settle(order);
  const items = postOf(role)
    .of(role)
    .flatMap((mail) => mail.items.map(({ itemcount, itemid }) => `${itemid}_${itemcount}`));
  // Those for 6 and 30 yuan.
  expect(items).toEqual(['209101_2', '207007_5', '209102_1', '207006_1']);
});

test('what was ordered just before midnight counts for the rebate of the day on which its money comes', () => {
  const realm = new TestRealm([pfAct]);
  const [role] = realm.join('甲守');
  const order = role.orders.place(THIRTY)!;
  realm.skipDay();
  const send = vi.spyOn(role, 'send');
  role.orders.settle(order);
  expect(send).toHaveBeenCalledWith('2.158', { rmb: 30 });
});
