import { SysRef } from '#game';
import { guildsOf } from '#sample';
import { expect, test } from '#test';

const HOUR = 3_600_000;

test('x', (game) => {
  const { player } = game;
  const guilds = guildsOf(player);
  const guild = guilds.found(player, '灯下客', '');
  for (const robot of player.robots.filter((each) => !guilds.of(each)).slice(0, 5)) guilds.admit(guild, robot);
  game.wait(1100);
  const gate = game.open(SysRef.threeRealmsPracticeMainManager);
  game.wait(100);
  console.log(gate.btnSignUp.label, gate.btnSignUp.disabled, gate.btnSignLab.innerHTML, gate.tiaoJian.innerHTML);
  game.tap(gate.btnSignUp);
  game.wait(100);
  console.log(game.messages(), gate.btnSignUp.label, gate.btnSignLab.innerHTML);
  game.wait(8 * HOUR + 6 * 60_000);
  console.log(gate.btnSignUp.label, gate.btnSignUp.disabled, gate.btnSignLab.innerHTML);
  game.tap(gate.btnSignUp);
  game.wait(500);
  const fmt = game.shown(SysRef.threeRealmsFormat);
  for (const i of [0, 1, 2]) {
    fmt.tabTeams.selectedIndex = i;
    game.tap(fmt.btnAuto);
  }
  game.tap(fmt.btnSave);
  game.wait(2000);
  console.log(game.messages());
  const map = game.shown(SysRef.threeRealmsMap);
  console.log(map.listTeam.array.map((t) => [t.cardName, t.hpValue, t.stamValue, t.status]), map.bisSaiLab.text, map.labTime.text);
  expect(1).toBe(1);
});
