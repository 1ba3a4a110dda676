import { SysRef } from '#game';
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
