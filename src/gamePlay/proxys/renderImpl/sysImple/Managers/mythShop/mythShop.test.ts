/*
 * Plays through the shop as a player would, by taps on the panel, and checks both the requests
 * sent and what the panel then shows. The tests cover single purchases, buying all with a filter,
 * free and paid refreshes, lacking coins, the red dot and the spoken line. One test reads only the
 * tables and compares discounted prices with usual ones. Several tests empty the sent requests or
 * messages first, so that the later check sees just what follows.
 */
import { GOLD, ItemGetPanel, JADE, MyLogicData, RDBinder, RDType, SysRef } from '#game';
import { expect, test } from '#test';
import { MythGoodsFilter } from './MythGoodsFilter';

const GEAR = 1;
const KINDS = 0b10;
/** Jade for 328 yuan. */
const LARGE = 6;

test('the shop button leads to the peddler, who sells each thing once', (game) => {
  game.player.gain('701001_500000|701002_5000');
  game.tap(game.shown(SysRef.funEntranceManager).btnShop);
  const { listGoods } = game.shown(SysRef.mythShopManager);
  game.tap(listGoods.cells[0], 'btn');
  game.tap(game.shown(SysRef.goodTips).btnBuy);
  expect(game.sent('4.39')).toEqual([{ nType: 2, i64Id: listGoods.array[0].insData.i64Id }]);
  game.tap(game.shown(ItemGetPanel.getMe()).btnSure);
  expect(listGoods.array[0].bought).toBe(1);
  game.messages();
  game.tap(listGoods.cells[0], 'btn');
  expect(game.messages()).toEqual(['已售罄']);
});

test('buying all leaves out what the filter says, and the server remembers it', (game) => {
  const { mythShopManager } = SysRef;
  const shop = game.open(mythShopManager);
  game.player.gain(`${GOLD}_1000000`);
  game.tap(shop.btnBuyAll);
  const filter = game.shown(MythGoodsFilter.getMe());
  game.tap(filter.cEquip);
  game.tap(filter.btnCancel);
  // Cancelling still sends the filter, with an empty list of goods, so the choice is kept although
  // nothing is bought.
  expect([game.sent('4.39').at(-1)?.goldgoods, mythShopManager.buyFilter]).toEqual([[], KINDS]);
  // The filter's bits count from 0 and `goodsType` from 1, so bit 1, which is 0b10, leaves out
  // goods of type 2.
  const wanted = shop.listGoods.array.filter(({ tpl }) => tpl.costType === 1 && tpl.goodsType !== GEAR + 1);
  const before = MyLogicData.data.wealth.getNumByType(1);
  game.tap(shop.btnBuyAll);
  game.tap(filter.btnConfirm);
  expect(shop.listGoods.array.filter(({ bought }) => bought).length).toBe(wanted.length);
  const cost = wanted.reduce((sum, { tpl }) => sum + tpl.costNum, 0);
  expect(before - MyLogicData.data.wealth.getNumByType(1)).toBe(cost);
  // Once all is sold there is nothing to choose from.
  game.closeRewards();
  game.tap(shop.btnBuyAll);
  // The filter still leaves out gear, so this tap takes that back and the confirm buys what
  // remained.
  game.tap(filter.cEquip);
  game.tap(filter.btnConfirm);
  game.closeRewards();
  game.messages();
  game.tap(shop.btnBuyAll);
  expect([game.messages(), MythGoodsFilter.getMe().isOpen]).toEqual([['没有要用灵贝买的货了'], false]);
});

test('free refreshes come back one by one, and jade pays for more as far as VIP levels allow', (game) => {
  const shop = game.open(SysRef.mythShopManager);
  // Four taps use up the four free refreshes, and the button that costs jade takes the place of
  // the free one.
  for (let i = 0; i < 4; i++) game.tap(shop.btnRefresh);
  expect([shop.btnRefresh.visible, shop.btnRefreshByYB.label]).toEqual([false, '50鸣玉']);
  game.messages();
  game.tap(shop.btnRefreshByYB);
  expect([shop.btnRefreshByYB.gray, game.messages()]).toEqual([true, ['今日付费刷新已达VIP等级上限']]);
  game.wait(4 * 3_600_000);
  SysRef.mythShopManager.closeMe();
  expect(game.open(SysRef.mythShopManager).btnRefresh.label).toBe('免费刷新：1/4');
});

test('the peddler himself says that gold or jade is lacking', (game) => {
  // These payments raise the VIP level. Without them the paid refresh would stop at the VIP limit,
  // as in the test above, and never reach the check for jade.
  for (let i = 0; i < 5; i++) game.player.paid(LARGE);
  game.wait(2000);
  game.closeRewards();
  const shop = game.open(SysRef.mythShopManager);
  for (let i = 0; i < 4; i++) game.tap(shop.btnRefresh);
  // Pays away exactly what is held, so both coins stand at zero.
  for (const coin of [GOLD, JADE]) game.player.pay(`${coin}_${game.player.count(coin)}`);
  game.messages();
  game.tap(shop.btnBuyAll);
  game.tap(game.shown(MythGoodsFilter.getMe()).btnConfirm);
  expect(game.sent('4.39').at(-1)?.goldgoods).not.toEqual([]);
  game.tap(shop.btnRefreshByYB);
  expect(game.messages().slice(-2)).toEqual(['资源不足', '鸣玉不足']);
});

test('the dot comes with the last free refresh, also while the shop is closed', (game) => {
  const isLit = () => RDBinder.isOn(RDType.MYTH_SHOP);
  expect(isLit()).toBe(true);
  game.tap(game.open(SysRef.mythShopManager).btnRefresh);
  SysRef.shopManager.closeMe();
  // One refresh leaves 3 of 4, and that already puts the dot out: it is lit for a full stock, not
  // for any free refresh.
  expect(isLit()).toBe(false);
  game.wait(4 * 3_600_000 + 2000);
  expect(isLit()).toBe(true);
  // A server that names no time for the next one isn't asked again and again.
  game.sent('4.38');
  game.receive('4.38', { nType: 2, parm1: 0, parm2: 0 });
  game.wait(500);
  expect(game.sent('4.38')).toEqual([]);
});

const DIGITS = '零一二三四五六七八九';

test('a discount holds beside what the same thing costs without one', ({ player }) => {
  const stands = player.table('mydb_shenmishangdian_tbl').map((row) => {
    const [item, count] = row['物品和数量|s'].split('_').map(Number);
    // "七五折" loses its last character and gives 7 and 5, so 75 / 100 = 0.75. "八折" gives 8 with 0
    // for the second digit, so 0.8. A text without digits gives 0, which counts as no discount.
    const [tenths = 0, hundredths = 0] = [...row['商品折扣|s']].slice(0, -1).map((digit) => DIGITS.indexOf(digit));
    const share = (10 * tenths + hundredths) / 100;
    return { name: row['物品名称|s'], key: `${item}_${row['货币类型|d']}`, each: row['货币数量|d'] / count, share };
  });
  const store = player
    .table('mydb_ShopMall_tbl')
    .filter((row) => row['商店类型|d'] === 0 && !row['兑换所需道具及数量|s'])
    .map((row) => ({
      key: `${row['物品|d']}_${row['货币类型|d']}`,
      each: row['物品价格|d'] / row['单次购买获得物品数量|d'],
      share: 0,
    }));
  // Keeps the dearest undiscounted price for one piece, by item and coin, from the store and the
  // stand together.
  const usual = new Map<string, number>();
  for (const { each, key, share } of [...store, ...stands])
    if (!share) usual.set(key, Math.max(usual.get(key) ?? 0, each));
  const compared = stands.filter(({ key, share }) => share && usual.has(key));
  // Without this the test would also pass if no discounted thing had a usual price to compare
  // with.
  expect(compared.length).toBeGreaterThan(0);
  // The extra 0.01 allows for rounded prices: at a usual 100 and a share of 0.75, up to 76 passes.
  const wrong = compared.filter(({ each, key, share }) => each > usual.get(key)! * (share + 0.01));
  expect(wrong).toEqual([]);
});

test('the peddler never shows an empty bubble, however often players come', (game) => {
  for (let visit = 0; visit < 3; visit++) {
    const { imgWords, labWords } = game.open(SysRef.mythShopManager);
    const said = new Set<string>();
    // The line has 14 letters. After 1000 ms of silence and 100 ms of growing, the first comes at
    // once and the other 13 take 650 ms, so it is whole at about 1750 ms and stays until about
    // 3750. The loop ends before that, and the panel closes with a timer still pending.
    for (let waited = 0; waited < 3500; waited += 20) {
      game.wait(20);
      // `scaleX` ends at -1 because the bubble is mirrored, so `scaleY` tells when it is fully
      // grown.
      if (imgWords.scaleY === 1) said.add(labWords.text);
    }
    expect([said.has(''), said.has('这批货一换走，就寻不回来了。')]).toEqual([false, true]);
    SysRef.mythShopManager.closeMe();
    game.wait(visit * 600_000);
  }
});
