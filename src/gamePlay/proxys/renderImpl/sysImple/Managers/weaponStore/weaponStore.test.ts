/*
 * Plays the hall through its own panels and checks what the player then sees and owns. The sample
 * answers the requests, so a test gives items to game.player, taps, and reads the result from the
 * panels, from SysRef.weaponStoreMan or from the player's counts. News may arrive a little later,
 * hence the waits between cause and check. Two tests stand apart: one compares the effect texts
 * with the tables, the other draws straight from the sample and counts.
 */
import type { PointerInput } from '#engine';
import {
  CardTool,
  CostMessageBox,
  GetWayTip,
  GOLD,
  HERO_EXPERIENCE,
  ItemGetPanel,
  JADE,
  RDBinder,
  RDType,
  SysRef,
  sharesOf,
} from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { WeaponStoreAlivePanel } from './WeaponStoreAlivePanel';
import { WeaponStoreCardRecoveryGift } from './WeaponStoreCardRecoveryGift';
import { WeaponStoreExcluPanel } from './WeaponStoreExcluPanel';
import { WeaponStoreLibraryPanel } from './WeaponStoreLibraryPanel';
import { WeaponStoreShenbingTips } from './WeaponStoreShenbingTips';
import { WeaponStoreShenbingUpPanel } from './WeaponStoreShenbingUpPanel';
import { WeaponStoreTreasureTpl } from './WeaponStoreTreasureTpl';
import sampleOf from './weaponStore.sample';

/**
 * Item ids, written as id_count when gained or paid. A piece here is 170000 plus the number of its
 * weapon: 170001 belongs to 1, 170006 to 6.
 */
const KEY = 209201;
const FIRE = 640180;
const PIECE = 170001;
const OWN = 1;
/** It makes hunts bring more gold. */
const GOLDEN = 6;
const GOLD_PIECE = 170006;
/**
 * Index into WeaponStoreTreasureTpl.all; the requests count the boxes from 1.
 */
const BOX = 0;

function enter(game: Game, items: string) {
  game.player.gain(items);
  // A deed makes the sample tell the pieces at once, so the hall opens knowing them.
  game.player.did('wish');
  return game.open(SysRef.weaponStoreMan);
}

/**
 * Looks the weapon up by id, so the tests do not depend on the order of the list.
 */
const choose = (hall: ReturnType<typeof enter>, id: number) => {
  hall.listShenbing.selectedIndex = hall.listShenbing.array.findIndex((entry) => entry.id === id);
};

test('a weapon is made of its pieces, raised, and strengthens every hero', (game) => {
  const hero = CardTool.getCards()[0];
  const before = hero.Cp;
  const { power } = game.player;
  const hall = enter(game, `${PIECE}_40|${FIRE}_500`);
  expect(hall.listAttr.array.map(({ value }) => value)).toEqual([0, 0, 0, 0]);
  choose(hall, OWN);
  expect(hall.btnGrow.label).toBe('合成');
  game.tap(hall.btnGrow);
  game.shown(WeaponStoreAlivePanel.getMe());
  WeaponStoreAlivePanel.getMe().closeMe();
  const made = hero.Cp;
  expect(made).toBeGreaterThan(before);
  expect(game.player.power).toBeGreaterThan(power);
  choose(hall, OWN);
  game.tap(hall.btnGrow);
  const growth = game.shown(WeaponStoreShenbingUpPanel.getMe());
  // As the hall tells it.
  expect(hall.labGift.text).toBe(`攻击 +${growth.listAttrs.array[0].value}`);
  const fire = game.player.count(FIRE);
  game.tap(growth.btnUpLvl);
  expect(SysRef.weaponStoreMan.getShenBingDic(OWN)?.lvl).toBe(2);
  // The step from level 1 to level 2 costs 3 of the fire.
  expect(fire - game.player.count(FIRE)).toBe(3);
  expect(hero.Cp).toBeGreaterThan(made);
});

test('pieces from anywhere count, and weapons make hunts bring more', (game) => {
  const { adventureManager, weaponStoreMan } = SysRef;
  game.player.gain(`${GOLD_PIECE}_60`);
  // No deed is done here, so the pieces are told when the sample's passes runs, for which this
  // leaves time.
  game.wait(1200);
  expect(weaponStoreMan.armoury.piecesOf(GOLDEN)).toBe(60);
  // Gold that one hour of waiting brings. It is measured once without and once with the weapon, so
  // that the figures differ by its bonus.
  const hourly = () => {
    const before = game.player.count(GOLD);
    game.wait(3_600_000);
    adventureManager.checkEnergy2Battle();
    game.wait(200);
    return game.player.count(GOLD) - before;
  };
  const before = hourly();
  weaponStoreMan.activate(GOLDEN);
  game.wait(200);
  // At one star the bonus is 1 percent, rounded down: 12345 would become 12468.
  expect(hourly()).toBe(Math.floor(before * 1.01));
});

/** "每赢10场论剑，全体英雄气血提升90|3星起提升180，最多30次|巡泽所得修为提升2%|每升一星再提升2%，觉醒后提升20%" */
const lineOf: Readonly<Record<number, string>> = {
  1: '每巡泽N小时',
  2: '每赢N场论剑',
  3: '每鸣钟N次',
  4: '每挑战N次宗门首领',
  5: '英雄远行每过N关',
  6: '每过N天',
};
const gainOf = ['', '灵贝', '灵露', '修为'];

// Rebuilds from the row of each star what the description must say, and gathers the rows that
// differ, so a failure shows which they are.
test('the effects that only one weapon has are told as they are, star by star', ({ player }) => {
  const names = new Map(player.table('mydb_shuxingmeiju_tbl').map((row) => [row['属性枚举值|d'], row['属性名称|s']]));
  const wrong = player.table('mydb_shenbingjichu_tbl_utf8').flatMap((weapon) => {
    const told = weapon['专属描述|s'];
    const stars = player
      .table('mydb_shenbinshengxing_tbl')
      .filter((row) => row['神兵ID|d'] === weapon['神兵id|d'] && (row['任务类型|d'] || row['特殊类型|d']));
    // Takes the value of the last step that the star has reached. With 90 at first and 180 from
    // star 3, star 2 gives 90 and star 4 gives 180.
    const from = (star: number, first: string): string =>
      [...told.matchAll(/(\d)星起提升(\d+)/g)].findLast(([, least]) => Number(least) <= star)?.[2] ?? first;
    return stars.filter((row) => {
      const star = row['星级|d'];
      const [type = 0, value = 0] = row['单次任务英雄属性|s'].split('_').map(Number);
      const [, first = ''] = /全体英雄\D+(\d+)/.exec(told) ?? [];
      const task = `${lineOf[row['任务类型|d']]?.replace('N', `${row['任务参数|d']}`)}，全体英雄${names.get(type)}提升${first}`;
      // A row without a task passes. The cap is divided by the step: with a step of 10 and a cap
      // of 300 the text must say 30 times.
      const isTask =
        !row['任务类型|d'] ||
        (told.includes(task) &&
          Number(from(star, first)) === value &&
          told.includes(`最多${row['任务上限|d'] / row['任务参数|d']}次`));
      const [, kind = '', each = ''] = /巡泽所得(..)提升([\d.]+)%/.exec(told) ?? [];
      const [, awakened = ''] = /觉醒后提升([\d.]+)%/.exec(told) ?? [];
      // In percent, while the table holds hundredths of it. At 2 percent a star, star 3 gives 6
      // and must be stored as 600; an awakened row takes its own figure whole, 20 as 2000,
      // whatever the star.
      const rate = row['是否觉醒|d'] ? Number(awakened) : Number(each) * star;
      const isSpecial =
        !row['特殊类型|d'] || (kind === gainOf[row['特殊类型|d']] && Math.round(rate * 100) === row['特殊类型数值|d']);
      return !isTask || !isSpecial;
    });
  });
  expect(wrong).toEqual([]);
});

test('whoever lacks pieces is led to the boxes that hold them', (game) => {
  const hall = game.open(SysRef.weaponStoreMan);
  // The first weapon that is neither owned nor ready to be made.
  hall.listShenbing.selectedIndex = hall.listShenbing.array.findIndex(({ alive, lvl }) => !lvl && !alive);
  game.tap(hall.btnGrow);
  game.tap(game.shown(GetWayTip.getMe()).listWay.getCell(0)!, 'btnGoto');
  expect(game.shown(SysRef.weaponStoreMan).boxTreasure.visible).toBe(true);
});

test('a weapon that counts hunts grows by their hours', (game) => {
  const weapon = 5;
  game.player.gain('170005_60');
  game.wait(1200);
  SysRef.weaponStoreMan.activate(weapon);
  game.wait(200);
  const done = () => SysRef.weaponStoreMan.getShenBingDic(weapon)?.task;
  const hunt = (count: number) => {
    game.player.did('huntMinutes', count);
    game.wait(200);
  };
  // 90 minutes make one full hour, and the 30 left over are kept for the next call.
  hunt(90);
  expect(done()).toBe(1);
  const attack = () => SysRef.weaponStoreMan.armoury.attrs.find(({ type }) => type === 2)?.value ?? 0;
  const before = attack();
  // 90 + 630 = 720 minutes are twelve hours. They finish one round, worth 8 attack; task goes on
  // counting hours, while the panel counts rounds, 1 of 30.
  hunt(11 * 60 - 30);
  expect([done(), attack() - before]).toEqual([12, 8]);
  WeaponStoreExcluPanel.getMe().openPanel(weapon);
  expect(game.shown(WeaponStoreExcluPanel.getMe()).listAttr.array.at(-1)?.desc).toBe('任务已达成1/30次');
});

test('the hall offers packs with keys, and one a day for nothing', (game) => {
  const hall = game.open(SysRef.weaponStoreMan);
  hall.tabWeaponStore.selectedIndex = 1;
  game.wait(100);
  const isLit = () => RDBinder.isWaiting(RDType.WEAPON_STORE);
  expect([hall.imgTipGift.visible, isLit()]).toEqual([true, true]);
  game.tap(hall.btnAddItem);
  const { listGift } = game.shown(WeaponStoreCardRecoveryGift.getMe());
  const keys = game.player.count(KEY);
  // The first pack is the free one. Once it is taken nothing else in the hall waits, so the red
  // dot goes out too.
  game.tap(listGift.cells[0], 'btnCoin');
  game.wait(200);
  expect([game.player.count(KEY) - keys, hall.imgTipGift.visible, isLit()]).toEqual([1, false, false]);
});

test('a star takes pieces and free heroes, which the player chooses', (game) => {
  const hall = enter(game, `${PIECE}_40`);
  choose(hall, OWN);
  game.tap(hall.btnGrow);
  WeaponStoreAlivePanel.getMe().closeMe();
  // The second argument picks the tab, counted from 0: 1 is the star, 2 the awakening.
  WeaponStoreShenbingUpPanel.getMe().openPanel(OWN, 1);
  const growth = game.shown(WeaponStoreShenbingUpPanel.getMe());
  // Takes away every hero that would serve as material, so that the first try must fail. The loop
  // runs over a copy because heroes are removed meanwhile.
  for (const { cardonlyid } of [...game.player.heroes.values()]) {
    const card = CardTool.getCard(cardonlyid)!;
    if (card.Camp === 1 && card.Star === 5 && !card.disOper()) game.player.removeHeroes([cardonlyid]);
  }
  game.messages();
  game.tap(growth.btnUpStar);
  expect(game.messages()).toEqual(['材料不足']);
  const cardid = game.player.table('mydb_cardobj_tbl').find((row) => row['阵营|d'] === 1 && row['星级|d'] === 5)![
    '英雄ID|d'
  ];
  game.player.gain(`${cardid}_1`);
  game.wait(100);
  const card = CardTool.getCards().find((hero) => hero.Camp === 1 && hero.Star === 5 && !hero.disOper())!;
  // The panel was drawn before the new hero came, so it is drawn again.
  WeaponStoreShenbingUpPanel.getMe().renderPanel();
  game.tap(growth.boxMat);
  const choice = game.shown(SysRef.cardStarBag);
  game.tap(choice.btnAuto);
  game.tap(choice.btnSure);
  game.tap(growth.btnUpStar);
  expect(SysRef.weaponStoreMan.getShenBingDic(OWN)?.star).toBe(2);
  expect(CardTool.getCard(card.OnlyID)).toBeNull();
});

test('boxes are paid once, by keys or else by jade, and what came is seen', (game) => {
  const hall = enter(game, `${KEY}_1|${JADE}_5000`);
  // Leaves exactly one key, however many the player began with.
  game.player.pay(`${KEY}_${game.player.count(KEY) - 1}`);
  game.tap(hall.tabWeaponStore, 'item1');
  game.tap(hall.btnOne);
  // A second click while the first opening still runs; it must not send a second request.
  hall.btnOne.emit('click', {} as PointerInput);
  game.wait(3500);
  expect(game.sent('3.196')).toHaveLength(1);
  expect(game.player.count(KEY)).toBe(0);
  expect(game.shown(ItemGetPanel.getMe()).listItem.array).toHaveLength(1);
  game.closeRewards();
  game.wait(1000);
  const jade = game.player.count(JADE);
  const experience = game.player.count(HERO_EXPERIENCE);
  game.tap(hall.btnReward);
  expect(game.shown(SysRef.weaponStoreReward).listCusGoods.array[0]).toMatchObject({ score: 1, canGet: false });
  SysRef.weaponStoreReward.closeMe();
  game.tap(hall.btnTen);
  // No key is left, so ten openings ask for jade first, and nothing is paid before the answer.
  expect(CostMessageBox.getMe().isOpen).toBe(true);
  expect(game.player.count(JADE)).toBe(jade);
  game.tap(game.shown(CostMessageBox.getMe()).btnConfirm);
  game.wait(4000);
  expect(jade - game.player.count(JADE)).toBe(1000);
  expect(game.player.count(HERO_EXPERIENCE) - experience).toBeGreaterThanOrEqual(10_000);
  expect(hall.labYbCnt.text).toBe('40');
});

test('odds shown are the odds drawn', (game) => {
  const { rwd } = WeaponStoreTreasureTpl.all[BOX];
  const counts = new Map<number, number>();
  // This player can always pay, gains nothing and stands at level 100, so neither cost nor level
  // stops the draws. Whatever is not replaced is inherited from the real player, and send only
  // counts the items.
  const player = Object.create(game.player, {
    pay: { value: () => true },
    did: { value: () => {} },
    gain: { value: () => [] },
    level: { value: 100 },
    send: {
      value: (cmd: string, body: { items: { itemid: number }[] }) => {
        if (cmd === '3.198') for (const { itemid } of body.items) counts.set(itemid, (counts.get(itemid) ?? 0) + 1);
      },
    },
  });
  const draw = sampleOf(player)['3.196']!;
  // 10,000 requests for ten openings give 100,000 items. The standard error of a share is then at
  // most about 0.0016, so chance alone rarely exceeds 0.006.
  for (let i = 0; i < 10_000; i++) draw({ index: 1, parm: 0, number: 10 });
  for (const { item, share } of sharesOf(rwd))
    expect(Math.abs((counts.get(item) ?? 0) / 100_000 - share)).toBeLessThan(0.006);
});

test('the collection shows all weapons, the best first, or those of one quality', (game) => {
  const hall = game.open(SysRef.weaponStoreMan);
  game.tap(hall.btnLibrary);
  const { listShenbing, tabShenbing } = game.shown(WeaponStoreLibraryPanel.getMe());
  expect(listShenbing.array).toHaveLength(24);
  game.tap(tabShenbing, 'item1');
  expect(listShenbing.array.map(({ id }) => id)).toEqual([21, 22, 23, 24]);
});

test('the collection follows what is made from there, which awakens when it is grown', (game) => {
  const weapon = 16;
  const hall = enter(game, '170016_50');
  game.tap(hall.btnLibrary);
  const { listShenbing } = game.shown(WeaponStoreLibraryPanel.getMe());
  listShenbing.selectedIndex = listShenbing.array.findIndex(({ id }) => id === weapon);
  game.tap(game.shown(WeaponStoreShenbingTips.getMe()).btnAlive);
  game.wait(200);
  WeaponStoreAlivePanel.getMe().closeMe();
  // The open library follows without being opened again. Its entries say lev where those of the
  // hall say lvl.
  expect(listShenbing.array.find(({ id }) => id === weapon)).toMatchObject({ lev: 1, star: 1 });
  // The weapon was only just made, so the awakening tab names what is lacking.
  WeaponStoreShenbingUpPanel.getMe().openPanel(weapon, 2);
  expect(game.shown(WeaponStoreShenbingUpPanel.getMe()).labDone.text).toBe('升到最高星级和等级后可以觉醒');
});

test('what a box held is seen after a lost connection, and only once; the next is opened from there', (game) => {
  game.player.gain(`${KEY}_1`);
  // The second result repeats the number 900 and must stay unseen, while 901 is new. Closing
  // before each one keeps a panel left open from passing as a fresh one.
  const isShown = [900, 900, 901].map((number) => {
    game.closeRewards();
    game.receive('3.198', { type: 1, items: [{ itemid: PIECE, itemcount: 3 }], number });
    game.wait(100);
    return ItemGetPanel.getMe().isOpen;
  });
  expect(isShown).toEqual([true, false, true]);
  game.tap(game.shown(ItemGetPanel.getMe()).btnAgain);
  expect(game.sent('3.196')).toMatchObject([{ index: 1, number: 1 }]);
  game.shown(ItemGetPanel.getMe());
});
