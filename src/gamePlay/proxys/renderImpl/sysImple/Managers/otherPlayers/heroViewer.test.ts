/*
 * Checks what opens from another player's page: the hero viewer, the tips for what a hero wears,
 * the friendly duel and the report. Many of the tests ask for a player by id with reqTargetInfo,
 * which opens PartnerPanel, and tap on from there. Asking for the player's own id shows their
 * heroes as others see them, so that both views can be compared. Where a special hero is needed, a
 * hand-made one goes straight to showCard, fatesOf or runesOf.
 */
import { vi } from 'vitest';
import { localStore } from '#engine';
import { CardPanel, CardTool, MyLogicData, SysRef } from '#game';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { SimAPI } from '#src/simAPI/SimAPI';
import { expect, test } from '#test';
import { lineUp } from '#test/lineUp';
import { FightRetPanel } from './FightRetPanel';
import { PartnerPanel } from './PartnerPanel';
import { ReportPanel } from './ReportPanel';
import { fatesOf, runesOf } from './viewedThings';

test('a tap on the hero of another player shows it, with what it wears', (game) => {
  SysRef.othersManager.reqTargetInfo(1_800_001);
  const { listHero } = game.shown(PartnerPanel.getMe());
  game.tap(listHero.cells[0]);
  const viewer = game.shown(SysRef.cardInfo);
  // Reads the list anew at each call, so it serves both before and after the tap on btnAttr.
  const types = (): number[] => viewer.listAttr.array.map(({ type }) => type);
  expect(types()).toEqual([...types()].sort((a, b) => a - b));
  // The tap on btnAttr has to lead to more entries than this. Cells are counted in both states,
  // since each entry needs one of its own.
  const short = types().length;
  expect(viewer.listAttr.cells).toHaveLength(short);
  game.tap(viewer.btnAttr);
  expect(types().length).toBeGreaterThan(short);
  expect(viewer.listAttr.cells).toHaveLength(types().length);
  expect([viewer.listEquip.array.length, viewer.listBadge.array.length]).toEqual([4, 4]);
});

test('others read the power that its owner reads', (game) => {
  SysRef.othersManager.reqTargetInfo(game.player.id);
  game.tap(game.shown(PartnerPanel.getMe()).listHero.cells[0]);
  const { labCP } = game.shown(SysRef.cardInfo);
  // The id leads from the sample's record to the owner's card. Its Cp is rounded and grouped like
  // the label: 12345.6 would read 12,346.
  const [{ cardonlyid }] = game.player.fighters;
  expect(labCP.text).toBe(Math.round(CardTool.getCard(cardonlyid)!.Cp).toLocaleString('en-US'));
});

test('a tap explains what the hero of another player wears, with all that counts for its suit', (game) => {
  const { badgeManager, badgeTip, cardInfo, fateManager, fateTips } = SysRef;
  const hero = CardTool.getCards().find(({ Star }) => Star >= 13)!;
  game.player.updateHero({ cardonlyid: hero.OnlyID, lev: 100 });
  // The hero is lined up alone, so that the first cell of listHero further down is this one.
  lineUp(game.player, [hero.OnlyID]);
  game.wait(300);
  CardPanel.getMe().openCard(hero);
  game.tap(game.open(badgeManager).btnWearBest);
  game.tap(game.open(fateManager).btnWearBest);
  game.wait(300);
  CardPanel.getMe().closeMe();
  SysRef.othersManager.reqTargetInfo(game.player.id);
  game.tap(game.shown(PartnerPanel.getMe()).listHero.cells[0]);
  const { boxBadge, boxFate, listBadge, listFate, pContain } = game.shown(cardInfo);
  // The boxes share one scrolled container, so each is scrolled to before a cell in it is tapped.
  pContain.vScrollBar.value = boxFate.y;
  game.tap(listFate.cells[0]);
  expect(game.shown(fateTips).listAttr.array.length).toBeGreaterThan(0);
  fateTips.closeMe();
  pContain.vScrollBar.value = boxBadge.y;
  game.tap(listBadge.cells[0]);
  // A suit of four, whole.
  const [two, four] = game.shown(badgeTip).listSuit.array;
  expect([two.color, four.color]).toEqual(['#3BBF98', '#3BBF98']);
});

test('a hero of no player brings its attributes and charms along', (game) => {
  // Type 1 stands twice in attrs, with 2 and 5, and has to come out once as 7. The list is also
  // put in order of type, so the 8 that stands first here ends up last.
  const tpl = { ...CardTool.getCards()[0].Tpl, name: '木人', attrs: '8_1|1_2|3_3|2_4|1_5', fate: '160001_3_2', cp: 77 };
  // Without an onlyId and a display, the row is the only source: its cp is the 77 on the label.
  SysRef.cardInfo.showCard({ tpl: tpl as never });
  const { boxSuperSkill, labCP, listAttr } = game.shown(SysRef.cardInfo);
  expect(listAttr.array.map(({ type, value }) => [type, value])).toEqual([
    [1, 7],
    [2, 4],
    [3, 3],
    [8, 1],
  ]);
  expect([labCP.text, boxSuperSkill.visible]).toEqual(['77', false]);
  // The single fate in the row fills the first of four slots; the other three are marked with
  // isNull.
  expect(fatesOf({ tpl: tpl as never }).map((slot) => 'isNull' in slot)).toEqual([false, true, true, true]);
});

test('the runes of others are as far as their owners have brought them', (game) => {
  game.wait(0);
  const rune = { baseid: 130101, pos: 1, lev: 7, exp: 0, onlyid: 5, dattrs: [] };
  const { Tpl: tpl } = CardTool.getCards()[0];
  // The rune has pos 1, so it belongs in the second slot and the first one is empty. toMatchObject
  // also compares the length of an array, so no empty slots may follow the last rune.
  const slots = runesOf({ tpl: tpl as never, display: { cardid: tpl.id, amulets: [rune] } as never });
  expect(slots).toMatchObject([{ isNull: true }, { dwBaseId: 130101, lev: 7 }]);
});

test('a friendly duel is watched, and its result goes by itself', (game) => {
  game.receive('29.22');
  SysRef.othersManager.reqTargetInfo(1_800_050);
  game.tap(game.shown(PartnerPanel.getMe()).btnDuel);
  SysRef.fightField.checkFinishChlg(true);
  expect(game.shown(FightRetPanel.getMe()).labMyName.text).toBe(MyLogicData.name);
  // Nothing is tapped here: within 5.5 seconds both the result and the field have to close by
  // themselves.
  game.wait(5500);
  expect([FightRetPanel.getMe().isOpen, SysRef.fightField.isOpen]).toEqual([false, false]);
});

test('who is reported needs a reason, and the next report waits', (game) => {
  SysRef.othersManager.reqTargetInfo(1_800_001);
  game.tap(game.shown(PartnerPanel.getMe()).btnReport);
  const { btnConfirm, cb1, inputDetail } = game.shown(ReportPanel.getMe());
  // Three taps on the button bring the three messages below, in this order: without a reason, with
  // 21 characters, and with 20, which is the most that is allowed.
  game.tap(btnConfirm);
  game.tap(cb1);
  game.type(inputDetail, '字'.repeat(21));
  game.tap(btnConfirm);
  game.type(inputDetail, '字'.repeat(20));
  game.tap(btnConfirm);
  expect(game.messages()).toEqual(['请先选择举报原因', '补充说明最多20个字', '举报已收到，感谢你守护雾泽的清净']);
  expect(btnConfirm.disabled).toBe(true);
  // What is stored is the server second at which the wait of 600 seconds ends.
  expect(Number(localStore.get(`${MyLogicData.roleOnlyId}report`))).toBe(MyLogicData.data.srvSysSec + 600);
  // The next one is about somebody else.
  ReportPanel.getMe().closeMe();
  ReportPanel.getMe().showPanel({ name: '苇白', vip: 0, level: 1, cp: 0 });
  expect([cb1.selected, inputDetail.text]).toEqual([false, '']);
});

test('a report that never arrives is not taken for one, and can be made again', (game) => {
  // Points the request at a path where it fails, so that the callback for failures runs.
  GameArgs.args = { ...GameArgs.args, urlGetInform: '/api/away' };
  // Keeps the failure that this test wants from being passed on.
  vi.spyOn(SimAPI, 'reportFailure').mockReturnValue();
  SysRef.othersManager.reqTargetInfo(1_800_001);
  game.tap(game.shown(PartnerPanel.getMe()).btnReport);
  const { btnConfirm, cb1 } = game.shown(ReportPanel.getMe());
  game.tap(cb1);
  game.tap(btnConfirm);
  game.wait(1000);
  expect(game.messages().at(-1)).toBe('举报没有送到，请再试一次');
  // The button is free and the stored end is gone, so the wait doesn't come back with a new panel
  // either.
  expect([btnConfirm.disabled, localStore.get(`${MyLogicData.roleOnlyId}report`)]).toEqual([false, null]);
  expect(game.warnings()).toEqual([expect.stringContaining('/api/away')]);
});
