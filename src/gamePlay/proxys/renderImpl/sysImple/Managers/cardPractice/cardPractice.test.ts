import { vi } from 'vitest';
import { ActivityType, ChlgFailPanel, ChlgRwdPanel, HERO_EXPERIENCE, MessageBox, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { CardPracChaPanel } from './CardPracChaPanel';
import { CardPracFmtPanel } from './CardPracFmtPanel';
import { CardPracTpl } from './CardPracTpl';

const open = (game: Game) => {
  SysRef.newCardFrame.jumpToBottomView(ActivityType.NEW_CARD, 1);
  return game.shown(SysRef.cardPrac);
};

test('lent heroes clear a stage, and the way opens to the next one', (game) => {
  const panel = open(game);
  game.tap(panel.box1);
  expect(game.messages()).toEqual(['请先通关前面的关卡']);
  game.tap(panel.box0);
  game.tap(game.shown(CardPracChaPanel.getMe()).btnCha);
  const editor = game.shown(CardPracFmtPanel.getMe());
  // Who has to stay can't go.
  game.tap(editor.box2);
  expect(game.messages()).toEqual(['试炼英雄不能再下阵了']);
  game.tap(editor.btnAuto);
  expect(CardPracFmtPanel.getMe().nowHeroNum).toBe(6);
  const before = game.player.count(701013);
  game.tap(editor.btnSave);
  game.wait(3000);
  expect(game.sent('28.108')[0].setinfos).toHaveLength(6);
  SysRef.combatChlgManager.checkFinishChlg();
  game.wait(500);
  expect(game.player.count(701013) - before).toBe(6000);
  ChlgRwdPanel.getMe().closeMe();
  game.wait(1000);
  expect(game.shown(SysRef.cardPrac).box1.dataSource).toMatchObject({ canCha: true, clear: false });
});

test('whoever leaves the line-up of a stage with other arts doesn’t fight it', (game) => {
  open(game);
  const editor = CardPracFmtPanel.getMe();
  editor.open(1);
  const { btnClose, zhujue } = game.shown(editor);
  game.tap(zhujue);
  game.tap(game.shown(SysRef.zhujueBuzhen).listMyDow.cells[0].getChildByName('add')!);
  SysRef.zhujueBuzhen.closeMe();
  game.tap(btnClose);
  // There is room for more arts.
  game.confirm();
  expect([editor.isOpen, MessageBox.getMe().isOpen, game.sent('28.108')]).toEqual([false, false, []]);
});

test('the server lends only what the stage has, and only on its day', (game) => {
  const ask = (nIndex: number, ...heroes: (readonly [number, number])[]) => {
    const setinfos = heroes.map(([itemid, itemcount]) => ({ itemid, itemcount }));
    SysRef.sendRpcNotice('28.108', { nIndex, setinfos, zhenfatype: 0 });
    game.wait(100);
  };
  open(game);
  ask(7, [201007, 1]);
  ask(1);
  ask(1, [601111, 0]);
  ask(1, [101106, 1], [101106, 2]);
  ask(1, [100506, 1]);
  ask(1, [101106, 9]);
  expect(SysRef.combatChlgManager.curField).toBeNull();
  expect(SysRef.cardPrac.chapter).toBe(1);
});

test('a stage that is asked for twice gives its first reward once', (game) => {
  open(game);
  const before = game.player.count(HERO_EXPERIENCE);
  const forms = [101106, 100506, 100106, 100306, 100906, 101206];
  for (let i = 0; i < 2; i++) {
    forms.reverse();
    const setinfos = forms.map((itemid, itemcount) => ({ itemid, itemcount }));
    SysRef.sendRpcNotice('28.108', { nIndex: 1, setinfos, zhenfatype: 0 });
    game.wait(100);
  }
  SysRef.combatChlgManager.checkFinishChlg();
  game.wait(500);
  expect(game.player.count(HERO_EXPERIENCE) - before).toBe(6000);
});

/** Every battle ends like that. */
function decide({ player }: Game, win: boolean): void {
  const battle = player.battle.bind(player);
  vi.spyOn(player, 'battle').mockImplementation((terms) => {
    const outcome = battle(terms);
    return { ...outcome, record: { ...outcome.record, win } };
  });
}

test('whoever comes back from the last stage of a chapter can open its chest', (game) => {
  decide(game, true);
  const { listRwd } = open(game);
  for (let nIndex = 1; nIndex <= 6; nIndex++) {
    const { preCard } = CardPracTpl.queryByIndex(nIndex)!;
    const setinfos = preCard.map(([itemid, , , itemcount]) => ({ itemid, itemcount }));
    SysRef.sendRpcNotice('28.108', { nIndex, setinfos, zhenfatype: 0 });
    game.shown(SysRef.cardPracField);
    SysRef.cardPracField.checkFinishChlg(true);
    game.shown(ChlgRwdPanel.getMe());
    ChlgRwdPanel.getMe().closeMe();
    game.shown(SysRef.cardPrac);
  }
  game.tap(listRwd.cells[0], 'btnRwd');
  expect(listRwd.array[0]).toMatchObject({ hasGet: true });
});

test('after a defeat the lent heroes try again, or others do', (game) => {
  decide(game, false);
  open(game);
  const editor = CardPracFmtPanel.getMe();
  editor.open(1);
  game.tap(game.shown(editor).btnSave);
  const lose = () => {
    game.wait(3000);
    SysRef.cardPracField.checkFinishChlg();
    return game.shown(ChlgFailPanel.getMe());
  };
  game.tap(lose().btnAgain);
  game.tap(lose().btnFormat);
  game.tap(game.shown(editor).btnSave);
  const [first, ...again] = game.sent('28.108');
  expect(again).toEqual([first, first]);
  game.tap(lose().btnDone);
  game.shown(SysRef.cardPrac);
});
