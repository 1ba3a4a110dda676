/*
 * Checks for several kinds of draw that prizes drawn while the line is down are shown after a
 * change of device, and shown only that once. One test is made for each entry of `draws`.
 */
import { ItemGetPanel, SysRef } from '#game';
import { expect, test } from '#test';

const TICKETS = '670160_10|670020_10|209201_10|701163_10';
const PET = 190201;
/** Jade for 328 yuan. */
const PAID = 6;
/**
 * Each entry only sends its request; they are functions so that the draw happens after the line is
 * lost.
 */
const draws: Readonly<Record<string, () => void>> = {
  eggs: () => SysRef.sendRpcNotice('13.57', { type: 1 }),
  pets: () => SysRef.sendRpcNotice('28.243', { operate: 0, param: 10 }),
  'the mill': () => SysRef.sendRpcNotice('28.178', { queryType: 2 }),
  'the dragon': () => SysRef.sendRpcNotice('28.197', { operate: 0, maintype: 2 }),
  weapons: () => SysRef.sendRpcNotice('3.196', { index: 1, parm: 170001, number: 10 }),
};

for (const [name, draw] of Object.entries(draws))
  test(`who loses the line and the page after a draw sees once what it brought: ${name}`, async (game) => {
    // Tickets, the payment and the chosen pet are settled while the line still holds, so that only
    // the draw itself falls into the gap.
    game.player.gain(TICKETS);
    game.player.paid(PAID);
    SysRef.sendRpcNotice('28.243', { operate: 1, param: PET });
    game.wait(1000);
    game.loseLine();
    draw();
    game.wait(200);
    await game.changeDevice();
    game.wait(2000);
    const gains = ItemGetPanel.getMe();
    expect(game.shown(gains).listItem.array.length).toBeGreaterThan(0);
    gains.closeMe();
    game.loseLine();
    // After a second loss, another request and five seconds must not bring the same prizes back.
    SysRef.sendRpcNotice('28.11', { mainid: 2 });
    game.wait(5000);
    expect(gains.isOpen).toBe(false);
  });
