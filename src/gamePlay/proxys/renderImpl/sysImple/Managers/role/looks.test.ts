import { CardTool, FeatureTool, MyLogicData, RDBinder, RDType, SysRef } from '#game';
import { giveLooks, guildsOf, simpleInfo } from '#sample';
import { TokenLoginView } from '#src/game/orv/login/view/TokenLoginView';
import { expect, test } from '#test';
import { FeatureTpl } from './FeatureTpl';
import { looksOf } from './OwnedLooks';

test('a portrait of a hero whom the player has is worn, others say what they need', (game) => {
  game.tap(game.open(SysRef.roleInfoManager).btnChange);
  const page = game.shown(SysRef.headSetManager);
  const at = (fits: (id: number) => boolean) => page.listHead.array.findIndex(({ tpl }) => fits(tpl.id));
  page.listHead.selectedIndex = at((id) => id === 3);
  game.tap(page.btnChange);
  game.wait(100);
  expect([MyLogicData.role.feature.head, game.player.look, page.listHead.array[0].tpl.id]).toEqual([3, 3, 3]);
  // It stays the one that is looked at.
  expect([page.btnChange.disabled, page.labNeeds.text]).toEqual([true, '正戴着']);
  page.listHead.selectedIndex = page.listHead.array.length - 1;
  game.tap(page.btnChange);
  expect(game.messages()).toContain('该形象尚未解锁');
});

test('the list of servers shows the portrait that is worn, also after the next login', async (game) => {
  SysRef.roleInfoManager.changeSetting('headId', 3);
  game.wait(100);
  await game.changeDevice();
  game.wait(100);
  const heads: (string | undefined)[] = [];
  TokenLoginView.querySrvList('his', ({ data }) => void heads.push(data[0].head));
  game.wait(100);
  expect(heads).toEqual(['hero_9003']);
});

test('a model is shown before it is worn, and its attributes count as on the server', (game) => {
  SysRef.modelSetManager.openMe();
  const page = game.shown(SysRef.modelSetManager);
  const star = CardTool.getCards().find(({ Sign, Star }) => Star >= 7 && FeatureTpl.queryByID(Sign)!.id === Sign)!;
  const hero = CardTool.getCards().find(({ OnlyID }) => CardTool.isInTeam(OnlyID, 0))!;
  const before = hero.Cp;
  page.listModel.selectedIndex = page.listModel.array.findIndex(({ tpl }) => tpl.reqCond === star.Sign);
  expect([page.btnChange.visible, page.labNil.visible]).toEqual([true, false]);
  game.tap(page.btnChange);
  game.wait(100);
  expect([MyLogicData.role.feature.model, page.btnChange.disabled]).toEqual([star.Sign, true]);
  expect(simpleInfo(game.player)).toMatchObject({ headId: 1, bodyId: star.Sign });
  expect(hero.Cp).toBeGreaterThan(before);
  expect(Math.round(hero.Cp)).toBe(Math.round(game.player.powerOf(hero.OnlyID)));
  page.tabType.selectedIndex = 1;
  expect([page.btnChange.visible, page.htmlDesc.text]).toEqual([false, expect.stringContaining('需要拥有皮肤')]);
});

test('a skin stands for those who own it only', (game) => {
  const [skin] = FeatureTpl.all().filter(({ type }) => type === 3);
  SysRef.roleInfoManager.changeSetting('bodyId', skin.id);
  game.wait(100);
  expect(MyLogicData.role.feature.model).toBe(1);
});

test('a skin that has ended no longer stands for its player, who is a woman again', async (game) => {
  Object.assign(game.player, { sex: 1 });
  await game.changeDevice();
  const [skin] = FeatureTpl.all().filter(({ type }) => type === 3);
  game.receive('2.27', { headId: 1, bodyId: skin.id, headframeid: 1, chatframeid: 1 });
  SysRef.modelSetManager.checkTime();
  game.wait(100);
  expect(MyLogicData.role.feature.model).toBe(2);
});

test('frames and bubbles come with deeds, and some go again', (game) => {
  const { player } = game;
  SysRef.portBorderManager.openMe();
  const page = game.shown(SysRef.portBorderManager);
  page.listBorder.selectedIndex = 6;
  expect([page.btnChange.visible, page.btnGo.visible]).toEqual([false, true]);
  giveLooks(player, 2, { title4: 1, frame7: 3 });
  game.wait(100);
  expect(page.labRestT.text).toMatch(/^还剩/);
  game.tap(page.btnChange);
  game.wait(100);
  expect([FeatureTool.getMyCosBorderID(), player.frame]).toEqual([7, 7]);
  expect(SysRef.topBannerManager.uiLoader?.view?.imgBorder.skin).toContain('frame_7');
  const guilds = guildsOf(player);
  const guild = [...guilds.all.values()][0];
  guild.level = 10;
  guilds.admit(guild, player);
  game.wait(8 * 24 * 3_600_000);
  expect(page.listBorder.array[5].isOwned).toBe(true);
  expect([FeatureTool.getMyCosBorderID(), player.frame]).toEqual([1, 1]);
});

test('titles strengthen heroes, one is worn, and a new one lights its tab', (game) => {
  const { player } = game;
  const hero = CardTool.getCards().find(({ OnlyID }) => CardTool.isInTeam(OnlyID, 0))!;
  const before = hero.Cp;
  player.did('title1');
  game.wait(100);
  expect(RDBinder.isOn(RDType.TITLE)).toBe(true);
  expect(hero.Cp).toBeGreaterThan(before);
  expect(Math.round(hero.Cp)).toBe(Math.round(player.powerOf(hero.OnlyID)));
  SysRef.titleManager.openMe();
  const page = game.shown(SysRef.titleManager);
  game.tap(page.listTitle.cells[0]);
  game.wait(100);
  const { id } = page.listTitle.array[0].tpl;
  expect([SysRef.titleManager.usedTitle, page.listTitle.array[0].wear]).toEqual([id, true]);
  expect(page.labWorn.text).toBe(page.listTitle.array[0].tpl.name);
  // Others see it, too.
  expect(player.title).toBe(id);
});

test('whoever leads a guild has its title', (game) => {
  const { title } = looksOf(game.player);
  guildsOf(game.player).found(game.player, '无人渡口', '');
  game.wait(86_400_000);
  expect([16, 21].map((id) => title.has(id))).toEqual([true, false]);
});

test('looks ask for what their rows say', () => {
  const look = (values: object) =>
    Object.create(
      FeatureTpl.prototype,
      Object.getOwnPropertyDescriptors({
        reqFashion: [],
        roleFashion: 0,
        reqCond: 0,
        reqLevel: 0,
        reqVIP: 0,
        type: 0,
        ...values,
      }),
    ) as FeatureTpl;
  expect([look({ reqCond: 1001, reqLevel: 7 }).cardID, look({ reqCond: 1001, reqLevel: 12 }).cardID]).toEqual([
    100107, 100112,
  ]);
  expect(
    [{}, { reqVIP: 3 }, { type: 3 }, { type: 3, reqFashion: [1] }, { type: 4, roleFashion: 3 }].map(
      (row) => look(row).free,
    ),
  ).toEqual([true, false, true, false, false]);
});
