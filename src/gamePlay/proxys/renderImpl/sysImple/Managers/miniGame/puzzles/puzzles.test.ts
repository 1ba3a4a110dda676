/*
 * Plays the riddles through their panels, with taps, pointer moves and waits, and checks what the
 * player gains and which messages go out. The cases cover a run of four riddles with a gift, a
 * replay that runs out of time, a lantern left in flight, wiping dust, and a lost line. Waits
 * after a solved riddle must outlast the 700 ms in which its answer stays in view, since the
 * result opens only then.
 */
import { pointer } from '#engine';
import { JADE, SysRef } from '#game';
import { expect, test } from '#test';
import { GameOverManager } from './GameOverManager';
import { MiniGame1 } from './MiniGame1';
import { MiniGame3 } from './MiniGame3';
import { MiniGame4 } from './MiniGame4';
import { Minigame2 } from './Minigame2';
import { MinigameRwdPanel } from './MinigameRwdPanel';

test('riddles follow one another, and some bring a gift besides', (game) => {
  game.player.did('stagePass', 8);
  game.receive('7.16', { curroundindex: 9 });
  const before = game.player.count(JADE);
  game.tap(game.open(SysRef.miniGame).btnPlay);
  const goOn = (): void => {
    game.wait(800);
    game.tap(game.shown(GameOverManager.getMe()).btnGo);
  };
  const { imgBg, imgRes } = game.shown(MiniGame4.getMe());
  // What is tapped stands in the middle of its picture.
  const middle = imgRes.localToLocal(imgRes.width / 2, imgRes.height / 2, imgBg);
  // The target must sit in the middle of the ground, measured in the ground's own coordinates.
  expect([middle.x, middle.y]).toEqual([imgBg.width / 2, imgBg.height / 2]);
  for (const _ of [1, 2, 3, 4]) game.tap(imgRes);
  goOn();
  game.tap(game.shown(MiniGame1.getMe()).imgRes);
  goOn();
  const choice = game.shown(MiniGame3.getMe());
  // A wrong pair first: it brings a message and leaves the riddle open for the right pair.
  for (const box of [choice.box0, choice.box1]) game.tap(box);
  expect(game.messages()).toContain('里头有一样不对');
  for (const box of [choice.box0, choice.box2]) game.tap(box);
  goOn();
  for (const _ of [1, 2, 3]) game.tap(game.shown(MiniGame4.getMe()).imgRes);
  game.wait(900);
  // Four solved riddles move the stage from 1 to 5.
  expect([SysRef.miniGame.stageId, game.player.count(JADE) - before]).toEqual([5, 24]);
  GameOverManager.getMe().closeMe();
  MinigameRwdPanel.getMe().openMe();
  game.tap(game.shown(MinigameRwdPanel.getMe()).listRwds.getCell(0)!, 'get');
  game.wait(100);
  game.closeRewards();
  // The gift adds 104 - 24 = 80 jade, and can't be claimed twice.
  expect([game.player.count(JADE) - before, SysRef.miniGame.canGet(4)]).toEqual([104, false]);
});

test('a riddle played again gives nothing, and time ends it', (game) => {
  game.receive('7.16', { curroundindex: 9 });
  // With index 2, riddle 1 lies behind the player, so this is a replay.
  game.receive('28.162', { index: 2 });
  SysRef.miniGame.play(1);
  game.shown(MiniGame4.getMe());
  game.wait(21_000);
  expect([game.shown(GameOverManager.getMe()).btnGo.label, game.sent('28.161')]).toEqual(['再猜一次', []]);
});

test('who leaves while a lantern flies finds the next one in the middle', (game) => {
  const { imgNow } = game.open(SysRef.miniGame);
  const place = (): readonly number[] => [imgNow.x, imgNow.y, imgNow.scaleX];
  const middle = place();
  game.receive('28.162', { index: 3 });
  // Short enough to catch the lantern still on its way.
  game.wait(300);
  expect(place()).not.toEqual(middle);
  SysRef.miniGame.closeMe();
  game.open(SysRef.miniGame);
  expect(place()).toEqual(middle);
});

test('dust is wiped off by whoever keeps rubbing', (game) => {
  Minigame2.getMe().showMe(5);
  const { imgHuzi } = game.shown(Minigame2.getMe());
  const { x, y } = imgHuzi.localToGlobal(0, 0);
  pointer.down(x + 5, y + 5);
  // Rows lie 40 apart and a wipe reaches 46, so a puff's centre between two rows is at most 20
  // from one of them. The loop ends early if the panel closes.
  for (let row = 10; row < imgHuzi.height && Minigame2.getMe().isOpen; row += 40)
    for (let at = 10; at < imgHuzi.width; at += 30) pointer.move(x + at, y + row);
  pointer.up(x + 5, y + 5);
  game.wait(800);
  expect(game.shown(GameOverManager.getMe()).btnBack.visible).toBe(true);
});

test('the next riddle follows while the line is lost, and both count', (game) => {
  game.player.did('stagePass', 8);
  game.receive('7.16', { curroundindex: 9 });
  const { btnPlay, labLit } = game.open(SysRef.miniGame);
  game.tap(btnPlay);
  game.loseLine(true);
  game.player.send('28.29');
  for (const _ of [1, 2, 3, 4]) game.tap(game.shown(MiniGame4.getMe()).imgRes);
  game.wait(800);
  expect(labLit.text).toMatch(/^已亮 1\//);
  game.tap(game.shown(GameOverManager.getMe()).btnGo);
  game.tap(game.shown(MiniGame1.getMe()).imgRes);
  game.wait(60_000);
  // Each riddle is sent once and in order, though both were solved after the line was lost.
  expect(game.sent('28.161').map(({ nindex }) => nindex)).toEqual([1, 2]);
  expect(SysRef.miniGame.stageId).toBe(3);
});
