import { SysRef } from '#game';
import { PfApi } from '#src/pf/PfApi';
import { expect, test } from '#test';

test('what was earned on a dead line is claimed once it is back', (game) => {
  game.loseLine(true);
  game.player.send('28.29');
  game.wait(1000);
  SysRef.earned.send('28.161', { nindex: 1, optype: 1 });
  game.wait(1000);
  expect(game.sent('28.161')).toEqual([]);
  for (let i = 0; i < 60; i++) game.wait(1000);
  expect(game.sent('28.161').length).toBe(1);
});

test('a video is paid for also when the page began anew before the line was back', async (game) => {
  const gold = () => game.player.count(701001);
  // Videos bring gold that is sold out.
  SysRef.sendRpcNotice('28.41', { index: 1 });
  game.wait(100);
  game.loseLine(true);
  game.player.send('28.29');
  game.wait(1000);
  const before = gold();
  SysRef.earned.send('2.240', { adid: 3, subid: 1 });
  PfApi.getMe().reloadGame();
  await game.restart();
  game.wait(1000);
  const gained = gold() - before;
  expect(gained).toBeGreaterThan(0);
  PfApi.getMe().reloadGame();
  await game.restart();
  game.wait(1000);
  expect(gold() - before).toBe(gained);
});
