import { SysRef } from '#game';
import { expect, test } from '#test';
import { CusGrowSelector } from './CusGrowSelector';

const HERO = '511001_1';
const SIGN = 1001;

test('a hero is chosen once; each of its stars opens a gift and a pack', (game) => {
  const { growthGiftManager: manager } = SysRef;
  game.player.gain(HERO);
  const panel = game.open(manager);
  expect(panel.listCusGoods.array.map(({ canGet }) => canGet)).not.toContain(true);
  game.tap(panel.imgSelectedHero);
  const selector = game.shown(CusGrowSelector.getMe());
  const at = selector.listHero.array.findIndex((card) => 'Sign' in card && card.Sign === SIGN);
  selector.listHero.selectedIndex = at;
  game.tap(selector.btnSure);
  game.wait(100);
  expect([manager.getHerobaseid(1), panel.labHero.text]).toEqual([SIGN, '绛晚']);
  SysRef.sendRpcNotice('28.73', { operate: 0, cardonlyid: 1002, type: 1 });
  game.wait(100);
  expect(manager.getHerobaseid(1)).toBe(SIGN);

  const first = () => panel.listCusGoods.array[0];
  expect([first().canGet, first().freeGot, first().lastNum]).toEqual([true, false, 1]);
  game.tap(panel.listCusGoods.getCell(0)!, 'btnFree');
  game.wait(100);
  game.closeRewards();
  // The pack of the first star costs nothing.
  game.tap(panel.listCusGoods.getCell(0)!, 'btnCost');
  game.wait(100);
  game.closeRewards();
  expect([first().freeGot, first().lastNum]).toEqual([true, 0]);
  SysRef.sendRpcNotice('28.73', { operate: 1, cardonlyid: SIGN, type: 1 });
  game.wait(100);
  expect(game.messages()).toContain('没有可以领取的奖励');
});

test('packs of certain heroes open with their stars', (game) => {
  const { growthGiftManager: manager, testRecharge } = SysRef;
  game.player.gain('511005_1');
  // One who has gone leaves them open.
  const heroes = [...game.player.heroes.values()].filter(({ cardid }) => cardid === 100505);
  game.player.removeHeroes(heroes.map(({ cardonlyid }) => cardonlyid));
  const panel = game.open(manager);
  game.tap(panel.tabDingZhiChengZhang.items[3]);
  expect(panel.listOpt.array[0]).toMatchObject({ free: 0, cost: 0, info: { heroId: 100505 } });
  game.tap(panel.listOpt.getCell(0)!, 'btnFree');
  game.wait(100);
  game.closeRewards();
  const pack = panel.listOpt.array.findIndex(({ info }) => info.heroId === 100505);
  panel.listOpt.scrollTo(pack);
  game.wait(100);
  game.tap(panel.listOpt.getCell(pack)!, 'btnCost');
  game.tap(game.shown(testRecharge).btnConfirm);
  game.wait(2000);
  expect(panel.listOpt.array.find(({ info }) => info.heroId === 100505)).toMatchObject({ free: 1, cost: 1 });
});
