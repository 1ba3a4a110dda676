import { ActivityMainTpl, ActivitySubTpl, ActivityType, NewSerType, SysRef } from '#game';
import { postOf } from '#sample';
import { expect, test } from '#test';

const DAILY = 2;
/** Events whose tasks begin anew each day. */
const events = [67022002, 67006002, 67208003, 67206002, 67388002];

test('what the day’s tasks of events left unclaimed comes in one mail, once', (game) => {
  const { player } = game;
  const due = new Map<number, number>();
  for (const event of events) {
    const task = ActivitySubTpl.queryByMainID(event).find(
      ({ insideId, param4Desc }) => insideId === DAILY && param4Desc !== 'login',
    )!;
    player.did(task.param4Desc as 'login', task.param1);
    const [item, count] = task.rwd0.split('_').map(Number);
    due.set(item, Math.max(count, due.get(item) ?? 0));
  }
  game.wait(24 * 3_600_000);
  const letters = () =>
    postOf(player)
      .of(player)
      .filter(({ from }) => from);
  const [letter] = letters();
  expect(letter.from).toEqual(expect.arrayContaining(events.map((event) => ActivityMainTpl.queryByID(event)!.name)));
  for (const [item, count] of due) {
    const held = letter.items.find(({ itemid }) => itemid === item);
    expect(Number(held?.itemcount)).toBeGreaterThanOrEqual(count);
  }
  expect(letters()).toHaveLength(1);
});

test('what was done yesterday lights no dot today', (game) => {
  const isLit = () => SysRef.worldBossManager.getSubTip(ActivityType.WORLD_BOSS, NewSerType.WORLDBOSS_TASK);
  game.player.did('dailyTrial', 3);
  game.wait(100);
  const before = isLit();
  game.wait(24 * 3_600_000);
  expect([before, isLit()]).toEqual([true, false]);
});
