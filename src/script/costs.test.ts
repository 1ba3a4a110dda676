import { beforeEach, expect, it, vi } from 'vitest';
import { create, Label, loader, Picture, RichText, resetEngine, Sprite, stage } from '#engine';
import { OrvRender } from '../game/orv/render/OrvRender';
import { RenderProxy } from '../game/orv/render/RenderProxy';
import { CountComp } from '../game/orv/render/sysTools/comp/CountComp';
import { NetUtils } from '../game/orv/render/sysTools/utils/NetUtils';
import { loadTables } from '../game/orv/render/sysTools/utils/tables.fixture';
import { Data } from '../gamePlay/proxys/logicImpl/materias/Data';
import { WealthType } from '../gamePlay/proxys/logicImpl/types/WealthType';
import { ItemTips } from '../gamePlay/proxys/renderImpl/sysImple/Managers/tips/ItemTips';
import { resetSingles } from '../kelto/framework/single';
import { CoinIcon } from './CoinIcon';
import { CostHtml } from './CostHtml';
import { CostHtmlSingle } from './CostHtmlSingle';
import { CostShow } from './costMarkup';
import type { CostItem } from './readCost';

beforeEach(() => {
  resetEngine();
  resetSingles();
  loader.fetcher = () => () => {};
  OrvRender.proxy = new RenderProxy();
  OrvRender.logicData = new Data();
  loadTables({
    mydb_ziyuanmeiju_tbl: [
      { 'ID|d': WealthType.GOLD, '资源说明|s': 'coins', '对应物品|d': 701 },
      { 'ID|d': 5, '资源说明|s': 'honour', '对应物品|d': 0 },
    ],
    mydb_item_base_tbl_utf8: [
      { 'id|d': 701, 'nameRaw|s': 'gold', 'icon|s': 'coin' },
      { 'id|d': 900, 'nameRaw|s': 'pear', 'icon|s': 'pear' },
    ],
  });
});

function own(type: number, amount: number): void {
  OrvRender.logicData!.wealth.sv(type, amount);
  OrvRender.proxy!.commandHandler('updateBagWealth', null, `${type}`);
}

const addIcon = (parent: Sprite, name = 'icon'): CoinIcon => {
  return parent.addChild(create(Picture, { name })).addComponent(CoinIcon);
};

/** Texts with their colours: "5#D52A29 /10#ffffff". */
const read = (html: RichText): string =>
  [...html.innerHTML.matchAll(/color:(#\w+)[^>]*>([^<]*)</g)].map(([, color, text]) => text + color).join(' ');

/** With a second cost, a ground and a button. */
function cost(): CostHtml {
  const box = new CostHtml();
  box.addChild(create(Sprite, { name: 'costBg', width: 100 }));
  for (const i of ['', '1']) {
    addIcon(box, `icon${i}`);
    box.addChild(create(RichText, { name: `html${i}`, x: 30 }));
  }
  box.addChild(create(Sprite, { name: 'btnTip', x: 5, width: 1, mouseEnabled: true }));
  return stage.addChild(box);
}

it.each<[Parameters<CostHtml['setCost']>, string]>([
  [[5, 10], '5#D52A29 /10#ffffff'],
  [[10, 10], '10#e0e0e0 /10#ffffff'],
  [[10, 10, { colorEnoughHave: '#111111' }], '10#111111 /10#ffffff'],
  [[-1, 10], '10#D52A29'],
  [[20, 10, { show: CostShow.NEED }], '10#e0e0e0'],
])('a cost of %j', (amounts, expected) => {
  const box = cost();
  box.setCost(...amounts);
  expect(read(box.nodes.html)).toBe(expected);
});

it('two costs stand side by side, and their ground fits them', () => {
  const box = cost();
  const [html, html1, icon1] = ['html', 'html1', 'icon1'].map((name) => box.getChildByName(name, Sprite)!);
  const ground = box.nodes.costBg!;
  box.setCost(5, 0, { second: { have: 3, cost: 4 } });
  expect([html.visible, icon1.x, html1.x]).toEqual([false, 77, 102]);
  box.setCost(123, 456, { second: { have: 789, cost: 1234 } });
  const end = html1.x + (html1 as RichText).textWidth;
  expect([icon1.x, ground.width, box.width]).toEqual([30 + (html as RichText).textWidth + 25, end + 10, end + 10]);
  box.setCost(1, 1);
  expect([html1.visible, ground.width, box.nodes.btnTip!.width]).toEqual([false, 110, 105]);
});

it.each<[CostItem, string]>([
  [{ type: WealthType.GOLD, value: 10 }, 'gold'],
  [{ dwBaseId: 701, dwCount: 10 }, 'gold'],
  [{ type: 5, value: 10 }, 'honour'],
])('the cost %j follows what the player has', (item, name) => {
  const box = cost();
  const html = box.nodes.html;
  box.setItem(item);
  expect([box.itemName, read(html)]).toEqual([name, '0#D52A29 /10#ffffff']);
  const type = item.type ?? WealthType.GOLD;
  own(type, 50);
  expect(read(html)).toBe('50#e0e0e0 /10#ffffff');
  box.removeSelf();
  own(type, 7);
  expect(html.plainText).toBe('50/10');
  stage.addChild(box);
  expect(html.plainText).toBe('7/10');
  // Amounts that its panel knows better stay.
  box.setCost(1, 2);
  own(type, 8);
  expect(html.plainText).toBe('1/2');
});

it('a cost that no table knows is shown and reported', () => {
  const report = vi.spyOn(NetUtils, 'submitErrorInfo').mockImplementation(() => {});
  const box = cost();
  box.setItem({ dwBaseId: 12345, dwCount: 1 }, { source: 'shop' });
  expect(box.nodes.html.plainText).toBe('0/1');
  expect(report.mock.calls[0][0]).toMatch(/^Class CostHtml 错误日志:\n\[otherType\]\t3\n[\s\S]*\[source\]\tshop\n/);
});

it.each([
  [3, 2, { show: CostShow.NEED }, '2#e0e0e0'],
  [3, 2, { show: CostShow.HAVE }, '3#e0e0e0'],
  [1, 2, {}, '1#D52A29 /2#ffffff'],
  [1, 2, { colorNotEnoughHave: '#111111' }, '1#111111 /2#ffffff'],
])('a single cost: %i of %i with %j', (have, need, look, expected) => {
  const html = new CostHtmlSingle();
  html.setCost(have, need, look);
  expect(read(html)).toBe(expected);
});

it('an icon explains what it shows, if it may', () => {
  const openId = vi.spyOn(ItemTips.prototype, 'openId').mockImplementation(() => {});
  const [coin, item, silent] = [1, 2, 3].map(() => addIcon(stage));
  coin.coinType = WealthType.GOLD;
  coin.coinType = 0;
  coin.coinType = WealthType.GOLD;
  item.coinType = WealthType.GOLD;
  item.itemID = 900;
  silent.itemID = 900;
  silent._tip = false;
  expect([coin, item].map(({ owner }) => owner.skin)).toEqual(['ui/kit/coin-gold.png', 'icon/pear.png']);
  for (const { owner } of [coin, item, silent]) owner.click();
  expect(openId.mock.calls).toEqual([[701], [900]]);
});

it('a counter shows what the player has, while it can be seen', () => {
  const counter = create(CountComp, { id: WealthType.GOLD });
  addIcon(counter);
  const count = counter.addChild(create(Label, { name: 'count' }));
  own(WealthType.GOLD, 20);
  stage.addChild(counter);
  const seen = [count.text];
  for (const amount of [30, 123_456]) {
    own(WealthType.GOLD, amount);
    seen.push(count.text);
  }
  expect(seen).toEqual(['20', '30', '12.3万']);
});
