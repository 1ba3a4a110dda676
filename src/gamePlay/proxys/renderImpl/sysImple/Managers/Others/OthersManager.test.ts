/*
 * Runs the shared services against a simulated game: the popup of gained currencies, the messages
 * after a lost line, labels bound to a currency, and replays of battles. The waits let messages
 * and logins arrive before the state is checked.
 */
import type { Sprite } from '#engine';
import { Label } from '#engine';
import { ItemGetPanel, OthersManager, PLAIN_TICKET, SysRef, WealthType } from '#game';
import { expect, test } from '#test';

// Paying must not open the popup although the switch is on. The gains of 30 and 20 add up to one
// entry of 50, while 701005 isn't listed. Once it was shown, a further gain stays silent.
test('currencies that a claim brings come in one popup', (game) => {
  OthersManager.AddWealthShow = true;
  game.player.pay('701001_1');
  game.wait(100);
  expect(ItemGetPanel.getMe().isOpen).toBe(false);
  game.player.gain('701001_30|701001_20|701005_5');
  const { listItem } = game.shown(ItemGetPanel.getMe());
  expect(listItem.array).toMatchObject([{ dwBaseId: 701001, dwCount: 50 }]);
  game.closeRewards();
  game.player.gain('701001_1');
  game.wait(100);
  expect(ItemGetPanel.getMe().isOpen).toBe(false);
  // Whoever claims as the line breaks hears no more of it.
  OthersManager.AddWealthShow = true;
  // The login that follows turns the switch off, so neither the gain during the break nor the one
  // after it opens a popup.
  game.loseLine();
  game.player.gain('701001_1');
  game.wait(10_000);
  game.player.gain('701001_1');
  game.wait(100);
  expect(ItemGetPanel.getMe().isOpen).toBe(false);
});

// `up` loses the request and `down` its answer, which gives two different messages. The last case
// expects none, because a floating window already shows the outcome.
test('who tapped for something as the line broke hears whether it may be done, where nothing else shows it', (game) => {
  const heard = (lost: 'up' | 'down', button: Sprite): string[] => {
    game.loseLine(false, lost);
    game.tap(button);
    game.wait(10_000);
    return game.messages().filter((text) => text.startsWith('断线前'));
  };
  const bell = () => game.open(SysRef.summonManager).btn1;
  const gold = () => game.open(SysRef.goldManager).listGold.cells[0].nodes.btnGet;
  game.player.gain(`${PLAIN_TICKET}_2`);
  // The cases run in this order on one game, so each starts from what the one before it left.
  expect([heard('up', bell()), heard('down', gold()), heard('down', bell())]).toEqual([
    ['断线前的操作可能没有完成，请看一看'],
    ['断线前的操作有了结果，请看一看'],
    [],
  ]);
});

test('a label follows its currency once, until it is released', (game) => {
  const { othersManager } = SysRef;
  const label = new Label();
  let calls = 0;
  // Makes a new callback each time, so a repeated binding can't be recognised by comparing
  // callbacks.
  const bind = () => othersManager.bindWealth(WealthType.CONTRIBUTE, label, null, () => void calls++);
  bind();
  bind();
  expect(calls).toBe(1);
  game.player.gain('701005_40');
  game.wait(100);
  // One call came from binding and one from the gain.
  expect([label.text, calls]).toEqual(['40', 2]);
  // The login after it tells all currencies at once.
  game.loseLine();
  game.player.gain('701005_40');
  game.wait(10_000);
  expect(label.text).toBe('80');
  othersManager.releaseWealth(WealthType.CONTRIBUTE);
  game.player.gain('701005_40');
  game.wait(100);
  // The player now has 120, but the released label keeps its last text.
  expect(label.text).toBe('80');
});

test('a stored battle is played again, and waits for no result', (game) => {
  const { combatChlgManager, othersManager } = SysRef;
  game.receive('7.11', game.player.fight(1060));
  game.wait(500);
  // The record of the live battle serves as the stored one, so both runs use the same data.
  const fightresult = combatChlgManager.curField!.origChlgInfo;
  expect(combatChlgManager.curField!.isReplay).toBe(false);
  othersManager.playAniByInsId({ fightresult });
  game.wait(500);
  expect(combatChlgManager.curField!.isReplay).toBe(true);
});
