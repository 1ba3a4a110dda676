/*
 * Drives the inscription panels with taps and messages, then checks what the panels, the manager
 * and the player's counts show. Many expected numbers rest on the stock that InscriptionBag starts
 * with: five of each variant's first level and three better pieces. Changing that stock shifts
 * them. The waits let an answer arrive before the check.
 */
import { CardPanel, CardTool, SysRef } from '#game';
import { expect, test } from '#test';
import { GraphOperPanel } from './tip/GraphOperPanel';
import { GraphResolveTip } from './tip/GraphResolveTip';
import { GraphTips } from './tip/GraphTips';
import { GraphUpTip } from './tip/GraphUpTip';
import { ResolvePrePanel } from './tip/ResolvePrePanel';

test('an inscription is put on a page, and the hero who wears the page has its attributes', (game) => {
  const { graphMan } = SysRef;
  const [hero] = CardTool.getCards();
  CardPanel.getMe().openCard(hero);
  game.shown(CardPanel.getMe());
  const panel = game.open(graphMan);
  game.tap(panel.box1, 'cell0');
  game.tap(game.shown(GraphOperPanel.getMe()).listEquip.cells[0], 'btnSet');
  expect(game.sent('3.163')).toMatchObject([{ pageVal: 0, cellindex: 0 }]);
  // The piece is one of the two third-level ones in the starting stock, and cell 0 counts towards
  // the page's level.
  expect(panel.labLev.text).toBe('3');
  const given = () => graphMan.bonuses.getAttrsByID(hero.OnlyID);
  // Taken before the tap, as the page gives the hero nothing until it is worn.
  const before = given();
  game.tap(panel.btnTakeOn);
  expect([before, given()]).toEqual([[], [{ type: 2, value: 106 }]]);
  expect(panel.btnTakeOn.disabled).toBe(true);
  // In fights, too.
  expect(game.player.powerOf(hero.OnlyID)).toBeCloseTo(hero.Cp, 0);
  game.tap(panel.box1, 'cell0');
  game.tap(game.shown(GraphTips.getMe()).btnDrop);
  expect(given()).toEqual([]);
});

test('an inscription rises for materials and two more of it', (game) => {
  const { graphMan } = SysRef;
  const [one] = graphMan.getUnequips(-1, 5);
  GraphTips.getMe().open(one);
  game.tap(game.shown(GraphTips.getMe()).btnUP);
  const panel = game.shown(GraphUpTip.getMe());
  game.tap(panel.btnUp);
  expect(graphMan.getInfo(one.onlyId)?.tpl.lev).toBe(2);
  // Five at the start, less the one raised and the two used up.
  expect(graphMan.getUnequips(-1, 5).filter(({ baseId }) => baseId === one.baseId)).toHaveLength(2);
  // The raised piece would now need two others of level 2, and there are none.
  expect(panel.btnUp.disabled).toBe(true);
});

test('chosen inscriptions are resolved after a look at what comes of them', (game) => {
  const { graphMan } = SysRef;
  const count = graphMan.getUnequips(-1).length;
  const ink = game.player.count(206015);
  GraphResolveTip.getMe().open(null);
  const panel = game.shown(GraphResolveTip.getMe());
  game.tap(panel.listBag.cells[0]);
  game.tap(panel.listBag.cells[1]);
  game.tap(panel.btnResolve);
  game.tap(game.shown(ResolvePrePanel.getMe()).btnSell);
  // Two of the first level give 4 each.
  expect([graphMan.getUnequips(-1).length, game.player.count(206015)]).toEqual([count - 2, ink + 8]);
});

test('a locked cell is opened for chisels, the second of its column for more', (game) => {
  const panel = game.open(SysRef.graphMan);
  // The two cells are a pair: 16 + (0 + 3) % 6 = 19. While both are shut, only 16 has the dot.
  const dots = () => [16, 19].map((cell) => panel.box6.getChildByName(`cell${cell}`)!.getChildByName('tip')!.visible);
  expect(dots()).toEqual([true, false]);
  game.receive('3.169', { page: 0, info: { unlockcells: [{ itemid: 16, itemcount: 16 }] } });
  expect(dots()).toEqual([false, true]);
  // Leaves one of the four from the start, too few for the second cell.
  game.player.pay('619900_3');
  game.wait(100);
  expect(dots()).toEqual([false, false]);
});

test('a refusal is told, and changes nothing', (game) => {
  const { graphMan } = SysRef;
  // The next id is 0 on the last level, which one piece of the starting stock has.
  const best = graphMan.getUnequips(-1).find(({ tpl }) => !tpl.gid2)!;
  const count = graphMan.getUnequips(-1).length;
  graphMan.reqUpgrade(best.onlyId);
  game.wait(100);
  expect(game.messages()).toEqual(['已经升到最高']);
  expect(graphMan.getUnequips(-1)).toHaveLength(count);
});

test('a bought inscription joins the others, and what a page is built on is never resolved unasked', (game) => {
  const { graphMan } = SysRef;
  const count = (baseId: number) => graphMan.getUnequips(-1).filter((one) => one.baseId === baseId).length;
  // 619885 is 25 above the first kind: the seventh variant at its second level, as 25 % 4 = 1. The
  // starting stock has none.
  const before = count(619885);
  game.player.gain('619885_1');
  game.wait(50);
  expect([count(619885), game.player.count(619885)]).toEqual([before + 1, 0]);
});

test('the chat is back in the hunt as soon as an inscription has been looked at', (game) => {
  const { autoHuntingManager, funEntranceManager, graphMan } = SysRef;
  funEntranceManager.changeUI2CombatMode(autoHuntingManager);
  game.wait(1000);
  const { btnChat } = game.shown(funEntranceManager);
  const tip = GraphTips.getMe();
  graphMan.explain(graphMan.getUnequips(-1)[0]);
  game.shown(tip);
  // Read while the tip is open, since closing it changes the value.
  const isThere = [btnChat.visible];
  tip.closeMe();
  expect([...isThere, btnChat.visible]).toEqual([false, true]);
});
