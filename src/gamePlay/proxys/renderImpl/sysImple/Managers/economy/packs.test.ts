/*
 * Plays the shop against the tables: buys each pack on sale for money until its limit, pays for
 * each pass, and weighs what bundles claim against jade prices. The tests share `listed`, which
 * turns a text of items into sums. Each gathers its offenders in a list and expects it to be
 * empty, so that one run names them together, and a lower bound beside the list keeps a test from
 * passing because hardly anything was looked at.
 */
import { expect, test } from '#test';

/** What a text of items comes to, as far as the bag counts it. */
const listed = (items: string): readonly (readonly [item: number, count: number])[] => {
  // An item may stand in a text more than once, so its counts are added: "5_2|7_1|5_3" gives [[5,
  // 5], [7, 1]]. An empty text gives an empty list.
  const sums = new Map<number, number>();
  for (const [item, count] of items
    .split('|')
    .filter(Boolean)
    .map((entry) => entry.split('_').map(Number)))
    sums.set(item, (sums.get(item) ?? 0) + count);
  return [...sums];
};

/** Jade for a yuan. */
const YUAN = 10;
/** Points of the abyss pass: they go straight there, not into the bag. */
const ABYSS_POINTS = 701066;

test('every pack gives all that it shows, and is sold as often as it says', ({ player }) => {
  const currencies = new Set(player.table('mydb_ziyuanmeiju_tbl').map((row) => row['对应物品|d']));
  const plain = new Set(
    player.table('mydb_item_base_tbl_utf8').flatMap((row) => (row['type|d'] === 2 ? [row['id|d']] : [])),
  );
  const countOf = (item: number) => (item === ABYSS_POINTS ? player.done('pass17') : player.count(item));
  const wrong: string[] = [];
  let sold = 0;
  for (const pack of player.table('mydb_rmblibao_tbl')) {
    const id = pack['充值编号|d'];
    // The same player goes through the whole table, so a pack that needs another one first is
    // tried only if that one was bought in an earlier row.
    if (!player.sells(id) || pack['消耗资源购买|s']) continue;
    const goods = listed(pack['奖励道具|s']).filter(([item]) => plain.has(item) && !currencies.has(item));
    for (let times = 0; times < pack['可购买次数|d'] && player.sells(id); times++) {
      const before = goods.map(([item]) => countOf(item));
      player.paid(id);
      sold++;
      const gained = goods.map(([item], i) => countOf(item) - before[i]);
      // More than shown is fine, since a thing chosen from a pool can add to the same item.
      if (goods.some(([, count], i) => gained[i] < count)) wrong.push(`${id} ${pack['礼包名称|s']}: ${gained}`);
    }
    if (player.sells(id)) wrong.push(`${id} ${pack['礼包名称|s']} is sold too often`);
  }
  expect([sold > 200, wrong]).toEqual([true, []]);
});

test('every pass that was paid for opens its other side, and brings all that its offer shows', ({ player }) => {
  const wrong: string[] = [];
  const all = player.table('mydb_ZhanLing_tbl');
  const offers = new Set(all.map((row) => row['充值类型id|d']).filter(Boolean));
  const sorted = (items: string) => listed(items).toSorted(([a], [b]) => a - b);
  for (const recharge of offers) {
    const rows = all.filter((row) => row['充值类型id|d'] === recharge);
    const [{ '前端展示奖励|s': shown, '战令名称|s': name, '战令激活奖励|s': first }] = rows;
    // The rows of one recharge id form one pass: the activation reward is taken from the first of
    // them, the paid rewards from all.
    const given = [first, ...rows.map((row) => row['付费奖励|s'])].join('|');
    if (`${sorted(shown)}` !== `${sorted(given)}`) wrong.push(`${recharge} ${name} shows ${shown}, gives ${given}`);
    if (!player.sells(recharge)) continue;
    const [[item, count]] = listed(first);
    const before = player.count(item);
    player.paid(recharge);
    if (player.count(item) - before < count) wrong.push(`${recharge} ${name} doesn't begin with ${first}`);
    if (player.sells(recharge)) wrong.push(`${recharge} ${name} can be paid twice`);
  }
  expect([offers.size > 10, wrong]).toEqual([true, []]);
});

test('nothing claims to be worth more than its things cost in the jade shop', ({ player }) => {
  const prices = new Map([[701002, 1]]);
  // A price is for a single piece: 50 for a purchase of 5 makes 10.
  for (const row of player.table('mydb_ShopMall_tbl'))
    if (row['商店类型|d'] === 0 && row['货币类型|d'] === 2 && row['物品价格|d'])
      prices.set(row['物品|d'], row['物品价格|d'] / row['单次购买获得物品数量|d']);
  const claims: (readonly [name: string, jade: number, goods: string])[] = [
    ...player
      .table('mydb_qiyulibao_tbl')
      .map(
        (row) =>
          [row['礼包名称|s'], row['礼包价格|d'] * YUAN * (1 + row['返利比|d'] / 100), row['奖励道具|s']] as const,
      ),
    ...player
      .table('mydb_viplibao_tbl')
      .map(
        (row) => [row['礼包名称|s'], row['原价|d'] * (row['礼包类型|d'] === 1 ? 1 : YUAN), row['礼包奖励|s']] as const,
      ),
    ...player.table('mydb_fanpaizhigou_tbl').map((row) => {
      // Money is counted in hundredths of a yuan: 600 makes 60 jade, and at a discount of 3 the
      // claim is 10 * 60 / 3 = 200. Without such a price, the number after "_" is taken as jade.
      const fen = player.row('mydb_recharge_tbl', row['充值id|d'])?.['需要金额|d'];
      const price = fen ? (fen / 100) * YUAN : Number(row['价格|s'].split('_')[1]);
      return [row['道具id|s'], (10 * price) / row['折扣|d'], row['道具id|s']] as const;
    }),
  ];
  // A bundle with even one unpriced thing is left out, which is why `worth` can rely on finding
  // each price.
  const priced = claims.filter(([, , goods]) => listed(goods).every(([item]) => prices.has(item)));
  const worth = (goods: string) => listed(goods).reduce((sum, [item, count]) => sum + prices.get(item)! * count, 0);
  expect([priced.length > 40, priced.filter(([, jade, goods]) => jade > worth(goods) + 0.01)]).toEqual([true, []]);
});
