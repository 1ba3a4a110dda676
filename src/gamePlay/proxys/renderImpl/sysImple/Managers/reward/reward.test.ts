import type { PassRow } from '#game';
import {
  BottomViewScaleButton,
  ChlgRwdPanel,
  ItemGetPanel,
  JADE,
  MessageBox,
  RDBinder,
  RewardBuy,
  RewardBuyTip,
  RewardNonActivityBaseManager,
  RewardType,
  SysRef,
} from '#game';
import { postOf } from '#sample';
import type { Game } from '#test';
import { expect, test } from '#test';

const DAY = 24 * 3_600_000;
const DAILY = 701019;
const WAR = 701020;
const DAILY_PASS = 63120011;
const ENTRANCE = 1100;
const open = (game: Game) => game.open(SysRef.rewardManager);
const score = (game: Game, points: number) => {
  game.player.gain(`${DAILY}_${points}`);
  game.wait(100);
};
const states = (rows: readonly PassRow[], count: number) =>
  rows.slice(0, count).map(({ canGet, freeGot, rmbGot }) => [canGet, freeGot, rmbGot].map(Number).join(''));

test('a pass is climbed, its paid side bought, and every gift claimed once', (game) => {
  const pass = open(game);
  const { listTask } = pass;
  game.tap(pass.btnTen);
  expect([game.sent('13.62'), game.messages()]).toEqual([[], ['没有可以领取的奖励']]);
  score(game, 250);
  expect(states(listTask.array, 3)).toEqual(['100', '100', '000']);
  game.tap(listTask.getCell(0)!, 'listFreeRwd');
  expect(states(listTask.array, 3)).toEqual(['110', '100', '000']);
  game.closeRewards();

  game.tap(pass.btnAct);
  game.tap(game.shown(RewardBuy.getMe()).btnBuy);
  game.tap(game.shown(SysRef.testRecharge).btnConfirm);
  game.wait(2000);
  expect([pass.btnAct.disabled, pass.btnAct.priceLabel]).toEqual([true, '已购买']);
  // Each payment brings a little something.
  game.closeRewards();

  game.tap(pass.btnTen);
  expect(game.sent('13.62')).toEqual([{ type: 1, order: [1, 2] }]);
  expect(states(listTask.array, 3)).toEqual(['111', '111', '000']);
  const before = game.player.count(JADE);
  SysRef.sendRpcNotice('13.62', { type: 1, order: [1, 2, 3, 3, 99] });
  SysRef.sendRpcNotice('13.38', { type: 1, order: 1 });
  game.wait(1000);
  expect([game.player.count(JADE), states(listTask.array, 3)]).toEqual([before, ['111', '111', '000']]);
});

test('an open offer sees that it was taken', (game) => {
  game.tap(open(game).btnAct);
  const { btnBuy } = game.shown(RewardBuy.getMe());
  expect(btnBuy.disabled).toBe(false);
  game.player.paid(DAILY_PASS);
  game.wait(100);
  expect(btnBuy.disabled).toBe(true);
});

test('an offer left open sells the round that runs', (game) => {
  game.tap(open(game).btnAct);
  const offer = RewardBuy.getMe();
  game.sleep(30 * DAY);
  expect([offer.isOpen, offer.info?.rechargeid]).toEqual([true, DAILY_PASS + 1]);
  // A payment that began before the end.
  game.player.paid(DAILY_PASS);
  game.wait(100);
  expect(SysRef.rewardManager.getBackInfoNpay(1)).toBe(true);
});

test('points cost jade, five times a day', (game) => {
  const buy = () => {
    game.tap(open(game).btnBuy);
    game.tap(game.shown(RewardBuyTip.getMe()).btnSure);
    game.wait(200);
    game.closeRewards();
  };
  const before = game.player.count(JADE);
  for (let i = 0; i < 6; i++) buy();
  expect([game.player.count(JADE), game.player.count(DAILY)]).toEqual([before - 500, 500]);
  expect(game.messages()).toContain('今日购买次数已用完');
  // Nobody is asked for jade once more today, or sent for more.
  game.player.pay(`${JADE}_${before - 501}`);
  game.wait(100);
  game.messages();
  game.tap(open(game).btnBuy);
  game.wait(200);
  expect([game.messages(), RewardBuyTip.getMe().isOpen]).toEqual([['今日购买次数已用完'], false]);
  expect(SysRef.rechargeManager.isOpen).toBe(false);
  game.wait(24 * 3_600_000);
  game.player.pay(`${JADE}_${game.player.count(JADE)}`);
  buy();
  expect(game.messages()).toContain('鸣玉不足');
  game.shown(SysRef.rechargeManager);
  // Also a pass of another feature says it once.
  SysRef.sendRpcNotice('13.61', { nType: RewardType.ABYSM });
  game.wait(100);
  expect(game.messages()).toHaveLength(1);
});

test('red dots lead to what can be claimed', (game) => {
  const lit = (dot: number) => RDBinder.hasSender(SysRef.rewardManager, dot);
  const dots = () => [ENTRANCE, 316, 317].map(lit);
  expect(dots()).toEqual([false, false, false]);
  score(game, 100);
  expect(dots()).toEqual([true, true, false]);
  expect(
    game.shown(SysRef.actEntranceManager).boxLT1.getChildByName('btnWelfare', BottomViewScaleButton)!.redImg.visible,
  ).toBe(true);
  game.player.gain(`${WAR}_120`);
  game.wait(100);
  expect(dots()).toEqual([true, true, true]);
  SysRef.sendRpcNotice('13.62', { type: 1, order: [1] });
  SysRef.sendRpcNotice('13.62', { type: 2, order: [1] });
  game.wait(1000);
  expect(dots()).toEqual([false, false, false]);
});

test('the next round begins after a month, and what was left unclaimed arrives', (game) => {
  score(game, 100);
  game.player.paid(DAILY_PASS);
  const [free] = SysRef.rewardManager.getListArrByType(1)[0].tpl.free;
  const { title: pass } = SysRef.rewardManager.getListArrByType(1)[0].tpl;
  game.sleep(30 * DAY);
  const [first] = SysRef.rewardManager.getListArrByType(1);
  expect(first).toMatchObject({ canGet: false, freeGot: false, pay: false, tpl: { grade: 2 } });
  const mails = postOf(game.player).of(game.player);
  const brought = mails.filter(({ text }) => text.includes(`《${pass}》`)).flatMap(({ items }) => items);
  const gift = brought.find(({ itemid }) => itemid === free.dwBaseId);
  // Other things that ended on that day may add theirs.
  expect(Number(gift?.itemcount)).toBeGreaterThanOrEqual(free.dwCount);
});

test('results of battles and sweeps name the points of the war pass that they bring', (game) => {
  const { dailyInsManager } = SysRef;
  const pointsIn = (list: { readonly array: readonly { dwBaseId: number; dwCount: unknown }[] }) => {
    game.wait(2000);
    return list.array.filter(({ dwBaseId }) => dwBaseId === WAR).map(({ dwCount }) => Number(dwCount));
  };
  game.tap(game.open(dailyInsManager).btnChlg);
  game.wait(3000);
  SysRef.combatChlgManager.checkFinishChlg();
  expect(pointsIn(game.shown(ChlgRwdPanel.getMe()).listRwd)).toEqual([4]);
  ChlgRwdPanel.getMe().closeMe();
  game.tap(game.open(dailyInsManager).btnFree);
  expect(pointsIn(game.shown(ItemGetPanel.getMe()).listItem)).toEqual([8]);
});

test('an event brings a pass of its own with one line', (game) => {
  const TYPE = 10;
  const KIND = 20;
  const { jinDanKaoShang: pass, RdType: DOT } = SysRef.goldEggManager;
  game.receive('28.4', { infos: [{ mainid: TYPE }] });
  const first = pass.getTplArrByTypeAndGrade(KIND, 1)[0].con;
  game.player.did(`pass${KIND}`, first);
  game.wait(100);
  expect([pass.score, pass.getIsShow(), RDBinder.hasSender(pass, DOT)]).toEqual([first, true, true]);
  const panel = game.open(pass);
  game.tap(panel.btnTen);
  expect(game.sent('13.62')).toEqual([{ type: KIND, order: [1] }]);
  expect([panel.listCusGoods.array[0].freeGot, RDBinder.hasSender(pass, DOT)]).toEqual([true, false]);
  game.player.did(`pass${KIND}`, 10_000);
  game.wait(100);
  expect(RDBinder.hasSender(pass, DOT)).toBe(true);
  game.receive('28.4', { infos: [] });
  expect(RDBinder.hasSender(pass, DOT)).toBe(false);
  expect(pass.getIsShow(false, false, false, true)).toBe(false);
  expect(game.messages()).toContain('砸蛋次数尚未开启');
  // Nor does it keep the event's icon in the city.
  expect(pass.bottomViewInfo.get(pass.openSubKey)?._bottomView?.mainIconData.btnVis).toBe(false);
});

test('a pass without an event lists only what it names, and neighbours without a name count as none', () => {
  class Ranks extends RewardNonActivityBaseManager {
    protected override getIsPush({ order }: { readonly order: number }): boolean {
      return order !== 2;
    }
    protected override getLabPointsLab({ order }: { readonly order: number }): string {
      return `第${order}位`;
    }
  }
  const pass = new Ranks(29);
  const rows = pass.getListArrByType(29).slice(0, 3);
  expect(rows.map(({ labPointsLab, nextTpl, preTpl }) => [preTpl?.order, labPointsLab, nextTpl?.order])).toEqual([
    [undefined, '第1位', undefined],
    [undefined, '第3位', 4],
    [3, '第4位', 5],
  ]);
  expect(pass.getListInfoByType(29, rows[1].tpl.con)?.tpl.order).toBe(3);
});

test('the way between two rows belongs half to each', (game) => {
  const { listTask } = open(game);
  const bars = () => [listTask.getCell(0)!.nodes.imgDownProg.scaleY, listTask.getCell(1)!.nodes.imgUpProg.scaleY];
  const seen = [125, 25, 25].map((more) => {
    score(game, more);
    return bars();
  });
  expect(seen).toEqual([
    [0.5, 0],
    [1, 0],
    [1, 0.5],
  ]);
});

test('who buys a pass of the ladder in its last days is warned', (game) => {
  const GOD = 3;
  const buyWith = (rest: number) => {
    game.receive('13.39', { info: [{ type: GOD, step: 1, ntime: game.player.now + rest }] });
    SysRef.rewardManager.openMeByZhanLingType(GOD);
    game.tap(game.shown(SysRef.rewardManager).btnAct);
    game.wait(200);
    const warning = MessageBox.getMe().isOpen ? game.shown(MessageBox.getMe()).htmlMsg.innerHTML : '';
    if (warning) game.confirm();
    expect(game.shown(RewardBuy.getMe()).visible).toBe(true);
    RewardBuy.getMe().closeMe();
    return warning;
  };
  const day = DAY / 1000;
  expect(buyWith(6 * day)).toBe('');
  expect(buyWith(5 * day)).toContain('还剩4天');
  expect(buyWith(day / 2)).toContain('今天结束');
});

test('points of the war pass are told, also for what tells of no gains itself', (game) => {
  game.player.did('convoy');
  game.wait(500);
  expect(game.messages()).toEqual(['获得征战令分×2']);
});
