/*
 * Plays the farm through its screens against the sample server and checks what the player ends up
 * with: goods, messages and the state of the plots. Where the screen would get in the way, a test
 * sends request 2.78 itself, with the parameters in the order that the server reads for that kind.
 * Time is moved by hand, so rests of hours and cards of a month pass at once.
 */
import { vi } from 'vitest';
import { CostMessageBox, GOLD, HERO_EXPERIENCE, MyLogicData, SysRef } from '#game';
import { PfApi } from '#src/pf/PfApi';
import type { Game } from '#test';
import { expect, test } from '#test';
import { AllSeedPanel } from './AllSeedPanel';
import { FarmCardPanel } from './FarmCardPanel';
import { FarmReqType } from './FarmReqType';
import { LandUpPanel } from './LandUpPanel';
import { SeedPanel } from './SeedPanel';

const DROPS = 688240;
const MONTHLY_GOODS = 68826003;
const FOR_EVER_GOODS = 68826004;
const CHEAPER_GOODS = 68826005;
/** Harvest of a seed with the tenth that techniques add: these players have them all. */
const RICE = 726;
/**
 * 2100 and a tenth of it; in the same way `RICE` is 660 and 66.
 */
const BEST_RADISH = 2310;
const HOUR = 3_600_000;
/**
 * From the first leaves on a plant needs 3 × 260 + 150 = 930 ms; the rest leaves room for what
 * comes before. Taps on the plot do nothing until then.
 */
const GROWING = 3000;

/**
 * `seed` is the place in the list, from 0, while seeds are numbered from 1: place 0 sows seed 1.
 */
const sow = (game: Game, plot: 'box0' | 'box1', seed: number): void => {
  const farm = game.shown(SysRef.farmManager);
  game.tap(farm[plot], 'click');
  game.tap(farm.listSeed.getCell(seed)!);
  game.tap(game.shown(SeedPanel.getMe()).btnSow);
  game.wait(GROWING);
};

test('a seed comes up, is harvested, and the earth rests before the next', (game) => {
  const { box0, boxSeed } = game.open(SysRef.farmManager);
  const before = game.player.count(GOLD);
  // Taken before the harvest, to show further down that it counts for its own chore and not for
  // this one.
  const rooms = game.player.done('home');
  sow(game, 'box0', 0);
  expect([box0.dataSource?.growupseed, boxSeed.visible, SeedPanel.getMe().isOpen]).toEqual([1, false, false]);
  game.tap(box0, 'click');
  expect([game.player.count(GOLD) - before, box0.dataSource?.growupseed]).toEqual([RICE, 0]);
  // Levels of buildings are another matter.
  expect([game.player.done('harvest'), game.player.done('home')]).toEqual([1, rooms]);
  // A tap would end the rest now, for jade.
  game.tap(box0, 'click');
  expect(game.shown(CostMessageBox.getMe()).labItem.text).toBe('33');
  CostMessageBox.getMe().closeMe();
  // Once the rest is over, the same tap offers seeds and no longer asks for jade.
  game.wait(6 * HOUR);
  game.tap(box0, 'click');
  expect(boxSeed.visible).toBe(true);
  // Whoever leaves while seeds are offered, and comes back a day later.
  SysRef.farmManager.closeMe();
  game.wait(24 * HOUR);
  expect(game.open(SysRef.farmManager).boxSeed.visible).toBe(false);
});

test('a seed can be harvested once it is up, whatever the server tells first', (game) => {
  // The state and the answer change places. The plant must still come up as the right seed, which
  // is why `LandCell` reads the plot from the farm and not from its own data.
  game.turnAnswers();
  const { box0 } = game.open(SysRef.farmManager);
  const before = game.player.count(GOLD);
  sow(game, 'box0', 0);
  game.tap(box0, 'click');
  expect(game.player.count(GOLD) - before).toBe(RICE);
});

test('what is asked for twice is sown and harvested once', (game) => {
  const ask = (querytype: number, more: object): void => SysRef.sendRpcNotice('2.78', { querytype, ...more });
  const before = game.player.count(GOLD);
  // Sent without waiting in between, as from a double tap. `parm2` claims quality 6 for a seed
  // that is still at 1.
  for (const _ of [1, 2]) ask(FarmReqType.SOW_SEED, { parm1: 1, parm2: 6, parm3: 1 });
  for (const _ of [1, 2]) ask(FarmReqType.GET_RWD, { parm1: 1 });
  game.wait(100);
  // Nobody raised the seed, whatever quality is asked for.
  expect(game.player.count(GOLD) - before).toBe(RICE);
  // One refusal for the second sowing and one for the second harvest.
  expect(game.messages()).toEqual(['地里的还没收，先收再种', '地里没有可收的']);
});

test('a raised seed keeps its quality until it is sown', (game) => {
  const farm = game.open(SysRef.farmManager);
  game.tap(farm.box0, 'click');
  game.tap(farm.listSeed.getCell(1)!);
  const panel = game.shown(SeedPanel.getMe());
  const price = panel.boxCost.nodes.icon;
  // The player has no drops yet, so the price is in jade; the picture must change once drops
  // arrive while the panel is open.
  const inJade = price.resID;
  game.player.gain(`${DROPS}_100`);
  game.wait(100);
  expect(price.resID).not.toBe(inJade);
  // An attempt may fail, so it is repeated until the button goes grey at the top quality. The
  // limit of 60 keeps a fault from looping for ever.
  for (let tries = 0; !panel.btnRefresh.disabled && tries < 60; tries++) game.tap(panel.btnRefresh);
  expect([SeedPanel.getMe().curQua, panel.boxCost.visible]).toEqual([6, false]);
  SeedPanel.getMe().closeMe();
  const before = game.player.count(HERO_EXPERIENCE);
  // The seed was raised from the first plot and is sown on the second: its quality belongs to the
  // seed, not to the plot.
  sow(game, 'box1', 1);
  game.tap(farm.box1, 'click');
  expect(game.player.count(HERO_EXPERIENCE) - before).toBe(BEST_RADISH);
  // Place 1 in the list is seed 2. Sowing has used its quality up, so it starts from 1 again.
  expect(SysRef.farmManager.farm.qualityOf(2)).toBe(1);
});

test('one tap sows all beds, the next harvests them', (game) => {
  const farm = game.open(SysRef.farmManager);
  game.tap(farm.btnAllSow);
  const choice = game.shown(AllSeedPanel.getMe());
  game.tap(choice.listSeed.getCell(0)!);
  game.tap(choice.listQua.getCell(2)!);
  const jade = MyLogicData.data.wealth.yb;
  game.tap(choice.btnSow);
  const beds = SysRef.farmManager.farm.lands.length;
  // Two jade for each bed at the quality chosen.
  expect([farm.btnAllSow.visible, jade - MyLogicData.data.wealth.yb]).toEqual([false, 2 * beds]);
  const before = game.player.count(GOLD);
  game.tap(farm.btnAll);
  game.closeRewards();
  expect(game.player.count(GOLD) - before).toBeGreaterThanOrEqual(1500 * beds);
  expect([farm.btnAllSow.visible, farm.btnAll.visible]).toEqual([true, false]);
});

test('with a card a chosen seed follows by itself', (game) => {
  const farm = game.open(SysRef.farmManager);
  game.tap(farm.btnPre);
  expect(game.messages()).toEqual(['激活药圃卡后可使用预播']);
  game.tap(farm.btnMonCard);
  game.shown(FarmCardPanel.getMe());
  game.player.paid(MONTHLY_GOODS);
  game.wait(500);
  game.closeRewards();
  expect([FarmCardPanel.getMe().isOpen, farm.boxCardRwd.visible, farm.labGot.text]).toEqual([false, true, '1/30']);
  sow(game, 'box0', 0);
  // Harvested first, so that the earth rests and the chosen seed has to wait. On a free plot it
  // would be sown at once.
  game.tap(farm.box0, 'click');
  game.tap(farm.btnPre);
  game.tap(farm.box0, 'click');
  game.tap(farm.listSeed.getCell(1)!);
  game.tap(game.shown(SeedPanel.getMe()).btnSow);
  game.tap(farm.btnEndPre);
  expect([farm.box0.dataSource?.prepireseed, farm.box0.dataSource?.growupseed]).toEqual([2, 0]);
  // Two seconds beyond the rest, time for the server to sow and tell of it.
  game.wait(6 * HOUR + 2000);
  expect([farm.box0.dataSource?.prepireseed, farm.box0.dataSource?.growupseed]).toEqual([0, 2]);
  // On a bed that was empty before, the earth rests as long.
  SysRef.sendRpcNotice('2.78', { querytype: FarmReqType.PRE_SEED, parm1: 2, parm2: 1 });
  game.wait(100);
  expect(farm.box1.dataSource?.growupseed).toBe(1);
  expect(SysRef.farmManager.farm.isCd(2)).toBe(true);
});

test('what grows while its owner sleeps counts for the day on which it was sown', (game) => {
  const GINSENG = 5;
  const ask = (querytype: number, more: object): void => SysRef.sendRpcNotice('2.78', { querytype, ...more });
  game.player.paid(MONTHLY_GOODS);
  ask(FarmReqType.SOW_SEED, { parm1: 1, parm2: 1, parm3: 5 });
  // The harvest starts the rest; without it the next seed would find the plot free.
  ask(FarmReqType.GET_RWD, { parm1: 5 });
  ask(FarmReqType.PRE_SEED, { parm1: 5, parm2: GINSENG, parm3: 1 });
  game.wait(100);
  const { farm } = SysRef.farmManager;
  // Choosing doesn't count yet: the count is still 0 while the seed waits.
  expect([farm.hasPre(5), farm.getCount(GINSENG)]).toEqual([GINSENG, 0]);
  game.sleep(24 * HOUR);
  // The seed is up, yet the new day's count is 0, because it was sown before midnight. Its rest
  // has passed as well.
  expect([farm.land(5)?.growupseed, farm.getCount(GINSENG), farm.isCd(5)]).toEqual([GINSENG, 0, false]);
});

test('a seed that needs a card isn’t sown when that has run out', (game) => {
  const GINSENG = 5;
  const ask = (querytype: number, more: object): void => SysRef.sendRpcNotice('2.78', { querytype, ...more });
  game.player.paid(MONTHLY_GOODS);
  ask(FarmReqType.SOW_SEED, { parm1: 1, parm2: 1, parm3: 5 });
  ask(FarmReqType.PRE_SEED, { parm1: 5, parm2: GINSENG, parm3: 1 });
  game.wait(100);
  const { farm } = SysRef.farmManager;
  expect(farm.hasPre(5)).toBe(GINSENG);
  // The first seed isn't harvested meanwhile.
  game.sleep(31 * 24 * HOUR);
  ask(FarmReqType.GET_RWD, { parm1: 5 });
  game.wait(100);
  // The choice is dropped with the harvest; it doesn't wait for another card.
  expect([farm.land(5)?.growupseed, farm.hasPre(5)]).toEqual([0, 0]);
});

test('who looks at a seed at midnight sees the new day’s count', (game) => {
  game.player.paid(MONTHLY_GOODS);
  SysRef.sendRpcNotice('2.78', { querytype: FarmReqType.SOW_SEED, parm1: 5, parm2: 1, parm3: 5 });
  game.wait(500);
  game.closeRewards();
  const seed = SysRef.farmManager.farm.seedsFor(4, 5, false).find(({ seedindex }) => seedindex === 5)!;
  SeedPanel.getMe().showMe(seed);
  const { labCount } = game.shown(SeedPanel.getMe());
  // Six a day, less the one just sown.
  expect(labCount.text).toBe('今日还可播种5次');
  // The panel stays open across midnight, so the new count has to reach it without being opened
  // again.
  game.wait(24 * HOUR);
  expect(labCount.text).toBe('今日还可播种6次');
});

test('who has a card sows ahead also while payment is closed', (game) => {
  const canPay = vi.spyOn(PfApi.getMe(), 'canPay').mockReturnValue(false);
  const farm = game.open(SysRef.farmManager);
  // Without a card and without a way to buy one, sowing ahead isn't offered.
  expect(farm.btnPre.visible).toBe(false);
  game.player.paid(MONTHLY_GOODS);
  game.wait(500);
  game.closeRewards();
  expect([farm.btnPre.visible, farm.btnMonCard.visible]).toEqual([true, false]);
  // The spy sits on a shared object and would otherwise stay there for later tests.
  canPay.mockRestore();
});

test('the day’s share of a card is claimed once', (game) => {
  game.player.paid(FOR_EVER_GOODS);
  game.wait(500);
  game.closeRewards();
  const farm = game.open(SysRef.farmManager);
  const before = game.player.count(DROPS);
  game.tap(farm.ctnCardRwd);
  game.wait(100);
  game.closeRewards();
  game.tap(farm.ctnCardRwd);
  // The drops of one day, although tapped twice; the second tap gets the message instead.
  expect([game.player.count(DROPS) - before, game.messages()]).toEqual([30, ['今日奖励已领取']]);
});

test('who has the monthly card gets the one for ever cheaper', (game) => {
  game.player.paid(MONTHLY_GOODS);
  game.wait(500);
  game.closeRewards();
  game.open(SysRef.farmManager);
  FarmCardPanel.getMe().openByIndex(1);
  const card = game.shown(FarmCardPanel.getMe());
  expect(card.btnGet.priceLabel).toBe(game.player.row('mydb_recharge_tbl', CHEAPER_GOODS)?.['名称|s']);
  game.sleep(31 * 24 * HOUR);
  // When the monthly card has run out the lower price goes with it, and the full one is on sale
  // again.
  expect([CHEAPER_GOODS, FOR_EVER_GOODS].map((goods) => game.player.sells(goods))).toEqual([false, true]);
});

test('better land shows on its plot', (game) => {
  // Enough gold for the second grade, so that the price doesn't stand in the way.
  game.player.gain(`${GOLD}_60000`);
  const farm = game.open(SysRef.farmManager);
  game.tap(farm.btnUp);
  game.tap(farm.box0, 'click');
  game.tap(game.shown(LandUpPanel.getMe()).btnDone);
  expect([farm.box0.dataSource?.fieldlandindex, LandUpPanel.getMe().isOpen]).toEqual([2, false]);
});

test('all plots are sown for the price that was told, whoever has rested since', (game) => {
  const ask = (querytype: number, more: object): void => SysRef.sendRpcNotice('2.78', { querytype, ...more });
  // The first plot is harvested an hour before the other four, so it is also ready an hour
  // earlier.
  for (const plots of [[1], [2, 3, 4, 5]]) {
    for (const plot of plots) {
      ask(FarmReqType.SOW_SEED, { parm1: 1, parm3: plot });
      ask(FarmReqType.GET_RWD, { parm1: plot });
    }
    game.wait(HOUR);
  }
  game.tap(game.open(SysRef.farmManager).btnAllSow);
  const panel = game.shown(AllSeedPanel.getMe());
  game.tap(panel.listSeed.getCell(0)!);
  game.tap(panel.listQua.getCell(5)!);
  expect(panel.labTip.text).toBe('没有可以播种的药田');
  // The first plot has now rested 1 + 1 + 4.1 = 6.1 hours, the others 5.1, and the rest takes six.
  game.wait(4.1 * HOUR);
  expect(panel.labTip.text).toBe('可种1块地');
  game.wait(HOUR);
  // The others have reached 6.1 hours too, but the panel keeps to the one plot for which it told
  // the price.
  expect(panel.labTip.text).toBe('可种1块地');
  game.tap(panel.btnSow);
  game.wait(100);
  // One, not five: the request names what was told and not whatever is free when it arrives.
  expect(SysRef.farmManager.farm.lands.filter(({ growupseed }) => growupseed)).toHaveLength(1);
});
