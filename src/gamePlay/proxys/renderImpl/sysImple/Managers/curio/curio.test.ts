/*
 * Plays both hunts in a simulated game: it taps the buttons, lets time pass, then checks what was
 * asked of the server and what the panels show. The waits follow the timing of a dig, whose
 * request goes out when the effect ends or after 3000 ms at the latest. Messages passed to
 * `receive` stand for the server where a test needs a particular answer.
 */
import { vi } from 'vitest';
import type { PointerInput } from '#engine';
import { CostMessageBox, HERO_EXPERIENCE, ItemGetPanel, SysRef } from '#game';
import { expect, test } from '#test';
import { CurioRwdPanel, progressOn } from './CurioRwdPanel';
import { DRAGON, TOMB } from './digPrice';

const DIG_TOKEN = TOMB.token;

test('the tomb is dug once for free, then for tokens, and goals are claimed once', (game) => {
  game.player.gain(`${DIG_TOKEN}_40`);
  const tomb = game.open(SysRef.curioTreaManager);
  const tokens = game.player.count(DIG_TOKEN);
  expect(tomb.labTipFree.visible).toBe(true);
  game.tap(tomb.btn1);
  // A second click while the first dig is running; only one request may come of it.
  tomb.btn1.emit('click', {} as PointerInput);
  game.wait(3500);
  expect(game.sent('3.181')).toEqual([{ type: 1, times: 1 }]);
  expect([game.player.count(DIG_TOKEN), tomb.labTipFree.visible]).toEqual([tokens, false]);
  expect(game.shown(ItemGetPanel.getMe()).listItem.array).toHaveLength(1);
  game.closeRewards();
  game.tap(tomb.btn10);
  game.wait(4500);
  expect(game.player.count(DIG_TOKEN)).toBe(tokens - 10);
  expect(game.shown(ItemGetPanel.getMe()).listItem.array).toHaveLength(10);
  game.closeRewards();
  // One free dig and ten paid ones make 11, set against the first unclaimed goal, 5.
  expect(tomb.labPro.text).toBe('11/5');
  game.tap(tomb.imgItem);
  const track = game.shown(CurioRwdPanel.getMe());
  game.tap(track.listItem.getCell(0)!, 'btnGet');
  game.wait(100);
  expect(track.listItem.array.map(({ hasGet }) => hasGet)).toEqual([true, false, false, false, false, false]);
  expect(tomb.labPro.text).toBe('11/15');
  // The dragon tells of his at midnight, too.
  game.receive('3.180', { type: DRAGON.kind });
  // A message of the other kind is dropped before the open track is filled again.
  expect(track.listItem.array[0].type).toBe(TOMB.kind);
});

test('jade brings what the question says it buys, and the digs', (game) => {
  game.player.gain('701002_9000');
  // Without tokens the ten digs can only be paid in jade, so the question comes up.
  game.player.pay(`${DIG_TOKEN}_${game.player.count(DIG_TOKEN)}`);
  const tomb = game.open(SysRef.curioTreaManager);
  const before = game.player.count(HERO_EXPERIENCE);
  game.tap(tomb.btn10);
  game.tap(game.shown(CostMessageBox.getMe()).btnConfirm);
  game.wait(4500);
  expect(game.player.count(HERO_EXPERIENCE) - before).toBe(10_000);
  expect(game.shown(ItemGetPanel.getMe()).listItem.array).toHaveLength(10);
});

test('until the answer is there, no other dig is asked for', (game) => {
  const { curioTreaManager } = SysRef;
  game.player.gain(`${DIG_TOKEN}_40`);
  const tomb = game.open(curioTreaManager);
  // With the request swallowed no answer comes, and the dig stays pending for 3000 ms after it was
  // asked.
  const ask = vi.spyOn(curioTreaManager, 'sendRpcNotice').mockImplementation(() => {});
  for (let taps = 0; taps < 5; taps++) {
    game.tap(tomb.btn1);
    game.wait(500);
  }
  expect(ask).toHaveBeenCalledTimes(1);
  expect(game.messages()).toContain('正在寻宝，请稍候');
});

test('a dig that is refused can be tried again at once', (game) => {
  const tomb = game.open(SysRef.curioTreaManager);
  Object.assign(game.player, { answer: () => true });
  // Refusals are listened for under both numbers.
  for (const subcmd of [180, 181]) {
    game.tap(tomb.btn1);
    game.wait(3100);
    game.receive('2.6', { maincmd: 3, subcmd, code: 1 });
    game.tap(tomb.btn1);
    expect(game.messages()).not.toContain('正在寻宝，请稍候');
    // Outlasts the second dig: up to 3000 ms until it is asked for, and 3000 more until the wait
    // is given up.
    game.wait(7000);
  }
});

test('who digs again from a result told after a new login sees what comes', (game) => {
  game.player.gain(`${DIG_TOKEN}_40`);
  const items = [{ itemid: DIG_TOKEN, itemcount: 1 }];
  // `parm4: 1` marks a result told again, which is shown although the tomb is closed.
  game.receive('2.6', { maincmd: 3, subcmd: 180, code: 9, parm1: 1, parm4: 1, parm5: 7, items });
  const shown = game.shown(ItemGetPanel.getMe());
  game.tap(shown.btnAgain);
  game.wait(500);
  expect([game.sent('3.181').length, ItemGetPanel.getMe().isOpen]).toEqual([1, true]);
});

test('the bar runs straight from goal to goal', () => {
  const rows = [{ count: 5 }, { count: 15 }];
  // 10 digs are halfway from 5 to 15, so the bar stands one half step of 50 beyond the first goal.
  expect([0, 5, 10].map((digs) => progressOn(rows, digs, 50, 100))).toEqual([0, 50, 100]);
});

test('the gold dragon keeps its own count, and wakes for incense or jade', (game) => {
  const { curioTreaManager, goldDragonPanel } = SysRef;
  const dragon = game.open(goldDragonPanel);
  const incense = () => game.player.count(DRAGON.token);
  const call = (ten = false) => {
    game.tap(ten ? dragon.btn10 : dragon.btn1);
    game.wait(4000);
    game.closeRewards();
    game.wait(600);
  };
  const before = incense();
  call();
  call(true);
  // The first call was free, so 11 draws cost 10 incense, and the tomb's count stays at 0.
  expect([before - incense(), dragon.labPro.text, curioTreaManager.lapCount]).toEqual([10, '11/5', 0]);
  expect(game.sent('3.181')).toEqual([
    { type: 2, times: 1 },
    { type: 2, times: 10 },
  ]);
});
