/*
 * Follows arts from the chooser into the saved line-up and into battle. The tests tap and drag in
 * the panels through the game fixture, then read the outcome from the chooser, the saved team or
 * the fight record. Both helpers rest on an order: open must come before buttonOf, which looks for
 * the art in the list of the opened panel.
 */
import { GameAction, MessageBox, MessageBoxCostA, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';

const BELL = 101;
const LANTERN = 102;
const MIST = 103;
const COMBO = 201;
/**
 * Lowest card position of an art in battle: the three slots stand at -1, -2 and -3.
 */
const ARTS = -3;
const open = (game: Game) => {
  GameAction.doAction(GameAction.eActionID.zhujueDaoFaBuZhen);
  return game.shown(SysRef.zhujueBuzhen);
};
/**
 * Finds the cell by the art's place in the data, so cells and data must run in the same order. An
 * art that is not listed gives index -1 and no cell.
 */
const buttonOf = (panel: ReturnType<typeof open>, sign: number, name: string) =>
  panel.listMyDow.cells[panel.listMyDow.array.findIndex((art) => art.sign === sign)].getChildByName(name)!;

test('arts are placed, carried to other slots and saved with the line-up, and come into battle', (game) => {
  const panel = open(game);
  for (const sign of [BELL, LANTERN, MIST]) game.tap(buttonOf(panel, sign, 'add'));
  const placed = () => panel.listAddDow.array.map(({ id }) => id);
  expect(placed()).toEqual([BELL, LANTERN, MIST]);
  const [first, , third] = panel.listAddDow.cells;
  // Dropping the first art on the third swaps the two and leaves the middle one alone.
  game.drag(first, third);
  expect(placed()).toEqual([MIST, LANTERN, BELL]);
  game.tap(buttonOf(panel, LANTERN, 'del'));
  // A removed art leaves 0 in its slot; the one behind it does not move up.
  expect(placed()).toEqual([MIST, 0, BELL]);
  SysRef.zhujueBuzhen.closeMe();
  // The saved team is looked at only after the line-up's own save button, as the chooser has no
  // part in sending it.
  game.tap(game.shown(SysRef.cardFormatManager).btnSave);
  expect(game.player.teams[0].godweapons).toEqual({ pos1: MIST, pos2: 0, pos3: BELL });

  const { carobjs, leftGodweapon, newrounds, ...record } = game.player.fight(1001);
  // Negative positions pick the arts out of all fighters. The empty middle slot brings none, hence
  // -1 and -3 without -2.
  const arts = carobjs!.filter(({ cardpos }) => cardpos! >= ARTS && cardpos! < 0);
  expect(arts.map(({ cardid, cardpos }) => [cardid, cardpos])).toEqual([
    [MIST, -1],
    [BELL, -3],
  ]);
  expect([leftGodweapon?.pos3?.index, record.leftGodweaponFeature]).toEqual([BELL, game.player.look]);
});

test('an art that wants company asks first, and once a day if players like', (game) => {
  game.receive('3.27', { infos: [{ index: COMBO, lev: 0, star: 0 }] as never[] });
  const panel = open(game);
  game.tap(buttonOf(panel, COMBO, 'add'));
  const question = game.shown(MessageBoxCostA.getMe());
  // While the question is open the art must not be placed yet.
  expect(SysRef.zhujueBuzhen.getIsAdd(COMBO)).toBe(false);
  // Ticked before confirming, so that the second add below goes through with no question to
  // confirm.
  question.checkTips.selected = true;
  game.tap(question.btnConfirm);
  expect(SysRef.zhujueBuzhen.getIsAdd(COMBO)).toBe(true);
  game.tap(buttonOf(panel, COMBO, 'del'));
  game.tap(buttonOf(panel, COMBO, 'add'));
  expect(SysRef.zhujueBuzhen.getIsAdd(COMBO)).toBe(true);
});

test('another team keeps its art until there is a place for it here', (game) => {
  open(game);
  SysRef.zhujueBuzhen.closeMe();
  game.receive('3.27', { infos: [{ index: 104, lev: 0, star: 0 }] as never[] });
  const taken: number[] = [];
  // Reports art 104 as held by team 2. Its takeDaofa only notes the sign, which shows whether and
  // when the art is taken over.
  const editor = {
    getSaveDaoFa: () => [{ id: 104, teamId: 2, state: 4, reson: '' }],
    takeDaofa: (sign: number) => void taken.push(sign),
    freshSaveDaoFa: () => {},
  };
  // All three slots are filled, so the first tap on 104 finds no place.
  SysRef.zhujueBuzhen.openWithInfo(editor, { pos1: BELL, pos2: LANTERN, pos3: MIST });
  const panel = game.shown(SysRef.zhujueBuzhen);
  game.tap(buttonOf(panel, 104, 'add'));
  // Full slots bring the message alone: no question is asked and the other team keeps its art.
  expect([MessageBox.getMe().isOpen, game.messages(), taken]).toEqual([false, ['没有空余的道法位'], []]);
  game.tap(buttonOf(panel, MIST, 'del'));
  game.tap(buttonOf(panel, 104, 'add'));
  // With MIST out there is a place, and the art changes teams once the question is confirmed.
  game.confirm();
  expect([taken, SysRef.zhujueBuzhen.getIsAdd(104)]).toEqual([[104], true]);
});

test('without an editor there is nothing to choose for', () => {
  // Closing the line-up leaves the chooser without an editor, so openMe has to refuse.
  SysRef.cardFormatManager.closeMe();
  expect(SysRef.zhujueBuzhen.openMe()).toBe(false);
});

test('an art is cast as the worn look changes it', (game) => {
  const { player } = game;
  const MOONLIT = 4;
  // The skill of BELL in its usual form, then the one that look 4 brings in its place.
  const skills = [66402101, 66402301];
  player.updateTeam(0, { godweapons: { pos1: 0, pos2: 0, pos3: BELL } });
  const cast = (): boolean[] => {
    // Every second battle comes packed.
    const { rounds = [] } = player.fight(1030).newrounds ?? player.fight(1030).newrounds ?? {};
    const actions = rounds.flatMap((round) => round!.allaction!.actions!);
    return skills.map((skill) => actions.some(({ castskills }) => castskills?.skillid === skill));
  };
  expect(cast()).toEqual([true, false]);
  // The item comes first, then 3.124 activates the look and 3.125 wears it; the skill changes only
  // for a worn look.
  player.gain('664031_1');
  SysRef.sendRpcNotice('3.124', { nId: MOONLIT });
  SysRef.sendRpcNotice('3.125', { nId: MOONLIT });
  game.wait(100);
  expect(cast()).toEqual([false, true]);
});

test('the server refuses arts that are not learned, and the same one twice', (game) => {
  const [{ infos }] = game.player.teams;
  // Returns the first slot as the server has it after the request, so a refusal shows as the
  // earlier value.
  const save = (godweaponindex: object) => {
    SysRef.sendRpcNotice('7.2', { ftype: 0, cardids: infos, godweaponindex, guardianspiritid: -1 } as never);
    game.wait(100);
    return game.player.teams[0].godweapons?.pos1;
  };
  expect(save({ pos1: BELL, pos2: LANTERN })).toBe(BELL);
  // BELL stays from the first save: neither an unknown sign nor LANTERN in two slots may replace
  // it.
  expect(save({ pos1: 999_999 })).toBe(BELL);
  expect(save({ pos1: LANTERN, pos2: LANTERN })).toBe(BELL);
});
