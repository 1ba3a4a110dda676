/*
 * Plays an arena battle to its end with debug on, gathers the alerts of the host, and expects
 * none.
 */
import { host } from '#engine';
import { SysRef } from '#game';
import { Framework } from '#src/kelto/framework/Framework';
import { expect, test } from '#test';

test('with `debug` on, a whole battle calls for no developer', (game) => {
  const alerts: string[] = [];
  host.alert = (text) => void alerts.push(text);
  Framework.getMe().isDebug = true;
  const { arenaManager, combatChlgManager } = SysRef;
  const isOn = (): boolean => !!combatChlgManager.curField?.combating;
  arenaManager.skip = false;
  game.tap(game.open(arenaManager).btnFight);
  game.wait(3000);
  expect(isOn()).toBe(true);
  // The limit of 300 steps makes a battle that never ends fail below instead of looping forever.
  for (let second = 0; isOn() && second < 300; second++) game.wait(1000);
  expect([isOn(), alerts]).toEqual([false, []]);
});
