/*
 * Checks the rule for announcements on plain numbers, then the banner of `upcomingManager` and the
 * folding list of `limitFunPanel` in a running game. The game tests feed in server messages or
 * manager calls, let time pass and read the labels. Units differ: `game.player.now` and `setVis`
 * count seconds, while `setBeginTimeByFunc` and `setSeasons` take ms, hence the factors of 1000.
 */
import type { ManagerBase } from '#game';
import { SysRef, UIStage } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { announcedUntil } from './upcomingRules';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;
const ESCORT = 101;
const LADDER = 87;
const GUILD_WAR = 65502060;
const LEVEL = 57;

test('an announcement shows before a start, or while it runs, also across the turn of the week', () => {
  const row = {
    type: 1,
    beforeTime: 2 * HOUR,
    duringTime: 3 * HOUR,
    startTimeFromWeek: [HOUR, 7 * DAY - HOUR],
    startTimeFromSeason: [DAY / 2],
  };
  // Monday is 0 here, so `now` counts from the start of the week.
  const at = (type: number, now: number, begins?: number, midnights: readonly number[] = [], end?: number) =>
    announcedUntil({ ...row, type }, now, 0, begins, { midnights, end });
  // The second is null because an end is exclusive: at hour 1 the start at hour 1 is no longer
  // ahead. In the fifth, last week's start at hour -1 still runs until hour 2. The last two cut a
  // run of three hours to one by the season's end.
  const all = [
    at(1, 0),
    at(1, HOUR),
    at(1, 7 * DAY - HOUR / 2),
    at(2, HOUR),
    at(2, HOUR / 2),
    at(1, 3 * DAY, 3 * DAY + HOUR),
    at(2, 3.5 * DAY, undefined, [0, 3 * DAY]),
    at(2, 3.5 * DAY, undefined, [3 * DAY], 3.5 * DAY + HOUR),
    at(2, 3.5 * DAY + HOUR, undefined, [3 * DAY], 3.5 * DAY + HOUR),
  ];
  expect(all.map((until) => until && until / HOUR)).toEqual([
    1,
    null,
    7 * 24 + 1,
    4,
    2,
    3 * 24 + 1,
    3 * 24 + 15,
    3 * 24 + 13,
    null,
  ]);
});

test('the city announces what begins next', (game) => {
  const { upcomingManager } = SysRef;
  const banner = game.shown(upcomingManager);
  upcomingManager.setBeginTimeByFunc(ESCORT, 1, (game.player.now + 20) * 1000);
  expect(banner.labName.text).toBe('护商');
  expect(banner.labContent.innerHTML).toContain('00:00:');
  // One second past the start set above, so the text must have changed from the countdown to the
  // start to that of the running function.
  game.wait(21_000);
  expect(banner.labContent.innerHTML).toContain('后收旗');
});

test('what begins while a long season is announced takes its place', (game) => {
  const { upcomingManager } = SysRef;
  const banner = game.shown(upcomingManager);
  upcomingManager.setBeginTimeByFunc(ESCORT, 1, game.player.now * 1000 + HOUR);
  upcomingManager.setSeasons(LADDER, [game.player.now * 1000 - DAY]);
  expect(banner.labContent.innerHTML).toMatch(/赛季未完|落子不悔/);
  // Brings the clock to the start set for the escort, which must now win over the season begun a
  // day ago.
  game.sleep(HOUR);
  game.wait(1000);
  expect(banner.labName.text).toBe('护商');
});

/** Names and times of the functions in the folded list. */
const listed = (): string[] =>
  SysRef.limitFunPanel.uiLoader!.view!.listFun.cells.map((cell) =>
    ['labName', 'labOpen', 'labState'].map((name) => Reflect.get(cell.getChildByName(name)!, 'text')).join(' '),
  );

test('functions that are open for a while fold out of a button, as soon as the player can open one', (game: Game) => {
  const { limitFunPanel, bagManager, investManager } = SysRef;
  const begin = (sender: ManagerBase, funID: number, time: number) => limitFunPanel.setVis(true, sender, funID, time);
  // Nothing is different on the convoys' road: else they would tell of themselves.
  game.receive('31.127');
  game.receive('2.2', { type: LEVEL, finalValue: 32, changed: -168 });
  begin(bagManager, ESCORT, game.player.now + 60);
  // This later call with 0 must not wipe the countdown of the call before: the list below still
  // expects some 50 seconds.
  begin(bagManager, ESCORT, 0);
  expect(limitFunPanel.isOpen).toBe(false);
  // The level is the only thing that changes between the closed panel above and the open one
  // below.
  game.receive('2.2', { type: LEVEL, finalValue: 33, changed: 1 });
  SysRef.levChange.closeMe();
  game.wait(1500);
  // What is offered at such a moment, one after another.
  for (let offers = 0; offers < 3; offers++) {
    UIStage.getMe().closeALLFloatUI();
    game.wait(500);
  }
  game.tap(game.shown(limitFunPanel).btnLimit);
  begin(investManager, GUILD_WAR, 0);
  // The three labels are joined by spaces, so an empty `labState` leaves the space at the end.
  expect(listed()).toEqual([expect.stringMatching(/^护商 00:00:5\d 后开启$/), '宗门战 进行中 ']);
  // A tap on a building beside the list only folds it.
  const { imgPalace } = SysRef.actEntranceManager.uiLoader!.view!;
  game.drag(imgPalace, imgPalace);
  const { boxFun } = game.shown(limitFunPanel);
  expect([boxFun.visible, SysRef.funEntranceManager.HomeMode, UIStage.getMe().hasFloatUI()]).toEqual([
    false,
    true,
    false,
  ]);
  // Each sender takes back the function it announced; with none left the panel has to close.
  limitFunPanel.setVis(false, bagManager, ESCORT, 0);
  limitFunPanel.setVis(false, investManager, GUILD_WAR, 0);
  expect(limitFunPanel.isOpen).toBe(false);
});
