/*
 * Plays the box through its window and by bare requests against the sample server. The tests
 * follow one box from payment to the gifts in the bag, then look at what can upset the daily
 * count: midnight, the order of answers and the end of the event. Most steps are followed by a
 * wait, because an answer has to arrive before the next step can build on it.
 */
import { JADE, MessageBox, OddsPanel, RDBinder, RDType, SysRef } from '#game';
import { postOf } from '#sample';
import { expect, test } from '#test';
import { barOf } from './FengshenBoxManager';
import { FengshenBoxRwdPanel } from './FengshenBoxRwdPanel';

const STAR = 701172;

test('stars of a payment raise the box; it is opened, drawn again and taken', (game) => {
  const { fengshenBoxManager: manager } = SysRef;
  const panel = game.open(manager);
  game.wait(200);
  game.tap(panel.btnUp);
  expect(game.messages()).toEqual(['封神星不足']);
  game.tap(panel.btnOdds);
  expect(game.shown(OddsPanel.getMe()).listOdds.array.length).toBeGreaterThan(3);
  OddsPanel.getMe().closeMe();
  game.player.paid(1);
  game.wait(200);
  game.closeRewards();
  game.tap(panel.shop1);
  game.wait(200);
  game.closeRewards();
  SysRef.sendRpcNotice('28.12', { mainid: 64670002, subid: 1 });
  game.wait(200);
  expect([game.player.count(STAR), manager.packs[0].hasGet]).toEqual([3, true]);
  game.tap(panel.btnUp);
  game.confirm();
  game.wait(200);
  // The raise has used up all 3 stars of the pack.
  expect([panel.nameGift.text, panel.labCnt.text]).toEqual(['会响的匣子', '0']);

  game.tap(panel.btnOne);
  game.confirm();
  game.wait(5000);
  const gifts = game.shown(FengshenBoxRwdPanel.getMe());
  const jade = game.player.count(JADE);
  game.tap(gifts.btnUp);
  game.confirm();
  game.wait(5000);
  expect(jade - game.player.count(JADE)).toBe(50);
  const [{ dwBaseId, dwCount }] = gifts.listRwd.array as { dwBaseId: number; dwCount: number }[];
  // Counted just before taking, so that the difference is the first gift alone.
  const before = game.player.count(dwBaseId);
  game.tap(gifts.btnOne);
  game.wait(200);
  expect(game.player.count(dwBaseId) - before).toBe(dwCount);
  // Taking the gifts closes their panel and drops the box to its first quality, hence the first
  // name again.
  expect([FengshenBoxRwdPanel.getMe().isOpen, panel.nameGift.text]).toEqual([false, '蒙尘的匣子']);
});

test('the dot tells of boxes before anybody looks, and goes out with the last one', (game) => {
  const isLit = () => RDBinder.isOn(RDType.FENGSHEN_BOX);
  game.wait(500);
  expect(isLit()).toBe(true);
  // Three rounds use up the day. Each must take before the next opens, since a box whose gifts
  // wait refuses another.
  for (let i = 0; i < 3; i++)
    for (const request of ['28.213', '28.215'] as const) {
      SysRef.sendRpcNotice(request);
      game.wait(500);
    }
  expect(isLit()).toBe(false);
});

test('a box that was opened yesterday and is taken today leaves all of today’s', (game) => {
  const ask = (...requests: readonly ('28.213' | '28.215')[]) => {
    for (const request of requests) {
      SysRef.sendRpcNotice(request);
      game.wait(500);
    }
  };
  // Leaves one box taken and a second one still waiting when midnight passes.
  ask('28.213', '28.215', '28.213');
  game.wait(24 * 3_600_000);
  ask('28.215');
  const panel = game.open(SysRef.fengshenBoxManager);
  // The box taken above was opened yesterday, so it isn't counted and three are left for today.
  for (let i = 0; i < 3; i++) {
    expect(panel.btnOne.disabled).toBe(false);
    ask('28.213', '28.215');
  }
  expect(panel.btnOne.disabled).toBe(true);
});

test('open gifts close with the window at midnight: nobody pays for others that would not show', (game) => {
  const panel = game.open(SysRef.fengshenBoxManager);
  game.tap(panel.btnOne);
  game.confirm();
  game.wait(5000);
  // Brings up the question about paying for another draw, which stays unanswered over midnight.
  game.tap(game.shown(FengshenBoxRwdPanel.getMe()).btnUp);
  game.shown(MessageBox.getMe());
  game.wait(24 * 3_600_000);
  expect([FengshenBoxRwdPanel.getMe().isOpen, MessageBox.getMe().isOpen]).toEqual([false, false]);
});

test('a box that was taken counts once, whatever the server tells first', (game) => {
  // A take is answered by two messages, 28.216 and 28.219; the count must come out the same in
  // either order.
  game.turnAnswers();
  const { btnOne } = game.open(SysRef.fengshenBoxManager);
  // Reads the button before each round: open three times, then disabled after the third.
  const before = [0, 1, 2].map(() => {
    const { disabled } = btnOne;
    for (const request of ['28.213', '28.215'] as const) {
      SysRef.sendRpcNotice(request);
      game.wait(500);
    }
    return disabled;
  });
  expect([...before, btnOne.disabled]).toEqual([false, false, false, true]);
});

test('gifts of an open box come by mail when the event ends', (game) => {
  SysRef.sendRpcNotice('28.213');
  game.wait(500);
  game.sleep(8 * 24 * 3_600_000);
  const letters = postOf(game.player).of(game.player);
  expect(letters.filter(({ from }) => from?.includes('封神宝匣'))).toHaveLength(1);
  const panel = game.open(SysRef.fengshenBoxManager);
  game.wait(500);
  expect(panel.btnOne.label).toBe('开启宝箱');
});

test('the bar reaches a pack exactly when it is paid for', () => {
  const needs = [6, 30, 98];
  // Packs lie 200 apart on the bar, with even steps between them: 18 is halfway from 6 to 30 and
  // gives 300. Beyond the last pack it stays at 600.
  expect([0, 6, 18, 30, 98, 500].map((paid) => barOf(paid, needs))).toEqual([0, 200, 300, 400, 600, 600]);
});
