/*
 * Plays the main tasks through the strip on the screen and checks the chain in their table. The
 * first test claims one task, the second follows the links without tapping anything, and the last
 * makes every goal count as reached, so that one tap runs to the end of the chain.
 */
import { vi } from 'vitest';
import { GameAction, ItemGetPanel, SysRef, TplTable, UIStage } from '#game';
import { guildsOf } from '#sample';
import { expect, test } from '#test';
import { MainTaskTpl } from './MainTaskTpl';

const CHEST = 207005;
const rows = () => TplTable.getTbl(MainTaskTpl).getFlattenList();

test('one main task follows the other, and each pays once', (game) => {
  const strip = game.shown(SysRef.mainTaskManager);
  expect([strip.labGoal.text, strip.labCount.text, strip.labGet.visible]).toEqual(['巡泽通过1关', '0/1', false]);
  game.player.did('stagePass');
  game.wait(1200);
  expect(strip.labGet.visible).toBe(true);
  const before = game.player.count(CHEST);
  game.tap(strip);
  game.shown(ItemGetPanel.getMe());
  game.closeRewards();
  // A second claim, sent past the strip after the tap has paid: the chests counted below must
  // still have grown by just 1.
  SysRef.sendRpcNotice('9.3', { taskid: 63140001 });
  game.wait(200);
  expect([game.player.count(CHEST) - before, strip.labGoal.text, strip.labGet.visible]).toEqual([
    1,
    '累计鸣钟1次',
    false,
  ]);
  // A notice with a gift comes first.
  const place = SysRef.actEntranceManager.uiLoader!.view!.boxMainTask.parent!;
  for (let i = 0; i < 30 && !place.visible; i++) game.wait(1000);
  game.tap(strip);
  game.shown(SysRef.summonManager);
});

test('the chain of main tasks leads somewhere at every step, to the last stage', ({ player }) => {
  const chain: MainTaskTpl[] = [];
  // Starts at the row without a predecessor and follows `nextTask` until no row is found.
  for (
    let row = rows().find(({ lastTask }) => !lastTask);
    row;
    row = TplTable.getTbl(MainTaskTpl).getTplInfo(row.nextTask)!
  )
    chain.push(row);
  // A row that no link leads to would leave the chain shorter than the table.
  expect(chain.length).toBe(rows().length);
  expect(chain.at(-1)?.condition).toBe(player.table('mydb_maoxianfuben_tbl').length);
  // An action above 1000 is checked by what remains after taking 1000 off, so 1005 would be looked
  // up as 5.
  const lost = chain.filter(({ gameactionID }) => gameactionID > 1000 && !GameAction.leadsTo(gameactionID - 1000));
  expect(lost.map(({ id, gameactionID }) => `${id}: ${gameactionID}`)).toEqual([]);
});

test('what was done long ago is paid with one tap, and after the last task the strip is gone', (game) => {
  const { player } = game;
  const strip = game.shown(SysRef.mainTaskManager);
  // Goals read through `done` now all stand at 10000. The guild goal doesn't go through it, hence
  // the admission below.
  vi.spyOn(player, 'done').mockReturnValue(10_000);
  const guilds = guildsOf(player);
  guilds.admit([...guilds.all.values()][0], player);
  player.did('stagePass');
  game.wait(1200);
  // So many deeds bring other windows, too.
  for (let i = 0; i < 9 && UIStage.getMe().hasFloatUI(); i++) UIStage.getMe().closeUIInStack();
  const before = player.count(CHEST);
  game.tap(strip);
  game.wait(600);
  const due = rows().flatMap(({ rwd }) => rwd.filter(({ dwBaseId }) => dwBaseId === CHEST));
  const sum = due.reduce((all, { dwCount }) => all + dwCount, 0);
  expect([player.count(CHEST) - before, strip.visible]).toEqual([sum, false]);
});
