import type { Label, SoundChannel, Sprite } from '#engine';
import { pointer, Sound, sounds } from '#engine';
import type { Card } from '#game';
import { AttrTip, CardTool, EquipMarkTpl, HeroPage, SysRef, TplTable } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { jinengTipUI } from '#views';
import { CardPanel } from './CardPanel';
import { MonsCardPanel } from './MonsCardPanel';

const LEVELS = '701013_5000000|701001_5000000';

/** The tab of stars. */
const STARS = 2;

/** The first hero that fights, or another one. */
const show = (game: Game, card: Card = CardTool.getCards()[0]) => {
  CardPanel.getMe().openCard(card);
  return game.shown(CardPanel.getMe());
};
const hero = () => CardPanel.getMe().card!;
/** Presses it for so long, and lets go `way` pixels to the right. */
const press = (game: Game, on: Sprite, ms: number, way = 0) => {
  const { x, y } = on.localToGlobal(on.width / 2, on.height / 2);
  pointer.down(x, y);
  game.wait(ms);
  pointer.move(x + way, y);
  pointer.up(x + way, y);
  game.wait(500);
};

test('a tap raises a level, and all numbers follow', (game) => {
  const panel = show(game);
  const power = hero().Cp;
  const exp = game.player.count(701013);
  game.tap(panel.btnLevOne);
  game.wait(500);
  expect(game.sent('3.32')).toEqual([{ cardonlyid: hero().OnlyID, lev: 2 }]);
  expect(hero().Level).toBe(2);
  expect(hero().Cp).toBeGreaterThan(power);
  expect(game.player.count(701013)).toBe(exp - 14);
  expect([panel.labLevel.text, panel.labCP.text]).toEqual(['2', Math.round(hero().Cp).toLocaleString('en-US')]);
});

test('the next level and the next star bring as much as they promise, also to heroes with percentages', (game) => {
  const { player } = game;
  const talents = new Set(player.table('mydb_cardtianfujineng_tbl').map((row) => row['技能id|d']));
  const talent = player
    .table('mydb_skillinfo_tbl')
    .findLast((row) => talents.has(row['id|d']) && /\b4_/.test(row['attrs|s']))!;
  const { OnlyID: cardonlyid } = CardTool.getSortCpCards(true).find(({ Star }) => Star === 8)!;
  player.updateHero({ cardonlyid, daoyun: { itemid: talent['id|d'], itemcount: talent['level|d'] } });
  game.wait(500);
  const card = CardTool.getCard(cardonlyid)!;
  const panel = show(game, card);
  const read = (label: Label): number => Number(label.text.replace(/[+,]/g, ''));
  const promised = [
    [panel.labLife, panel.labLifeUp],
    [panel.labAttack, panel.labAttackUp],
  ].map(([now, more]) => read(now) + read(more));
  const change = (hero: Parameters<typeof player.updateHero>[0]) => {
    player.updateHero(hero);
    player.strengthChanged(cardonlyid);
    game.wait(2500);
  };
  change({ cardonlyid, lev: card.Level + 1 });
  expect([panel.labLife, panel.labAttack].map(read)).toEqual(promised);
  CardPanel.getMe().openCardTabs(cardonlyid, STARS);
  game.wait(1000);
  const power = read(panel.labPowerNew);
  const row = player.row('mydb_yingxiongshengxing_tbl', card.CardID)!;
  change({ cardonlyid, cardid: row['升星英雄|d'] });
  expect(Math.round(card.Cp)).toBe(power);
});

test('ascension brings as much power as its page promises', (game) => {
  const { player } = game;
  const [{ OnlyID: cardonlyid }] = CardTool.getSortCpCards(true);
  const starOf = (id: number) => player.row('mydb_cardobj_tbl', id)?.['星级|d'];
  const ascent = player.table('mydb_yingxiongshengxing_tbl').find((row) => starOf(row['升星英雄|d']) === 13)!;
  player.updateHero({ cardonlyid, cardid: ascent['英雄ID|d'], task: 15 });
  game.wait(500);
  CardPanel.getMe().openCardTabs(cardonlyid, STARS);
  game.wait(1000);
  const promised = game.shown(CardPanel.getMe()).labPowerNew.text;
  player.updateHero({ cardonlyid, cardid: ascent['升星英雄|d'], task: 0 });
  player.strengthChanged(cardonlyid);
  game.wait(2500);
  const card = CardTool.getCard(cardonlyid)!;
  expect([card.Star, Math.round(card.Cp).toLocaleString('en-US')]).toEqual([13, promised]);
});

test('the page of stars counts what the hero puts on and takes off beside it', (game) => {
  const card = CardTool.getCards().find(({ Star }) => Star === 5)!;
  CardPanel.getMe().openCardTabs(card.OnlyID, 1);
  const panel = game.shown(CardPanel.getMe());
  const before = panel.labPowerOld.text;
  game.tap(panel.btnEquip);
  game.wait(1000);
  expect(panel.labPowerOld.text).toBe(Math.round(card.Cp).toLocaleString('en-US'));
  expect(panel.labPowerOld.text).not.toBe(before);
});

test('pills are offered to heroes that can take them', (game) => {
  const offered = [5, 8].map((star) => {
    CardPanel.getMe().openCard(CardTool.getCards().find(({ Star }) => Star === star)!);
    return game.shown(CardPanel.getMe()).btnPellet.visible;
  });
  expect(offered).toEqual([false, true]);
});

test('a held button goes on to the next rank, which has a price of its own', (game) => {
  game.player.gain(LEVELS);
  const panel = show(game);
  press(game, panel.btnLevOne, 5000);
  expect(hero().Level).toBe(20);
  expect([panel.boxLevUp.visible, panel.boxQua.visible]).toEqual([false, true]);
  const pills = game.player.count(206006);
  game.tap(panel.btnQua);
  game.wait(500);
  expect([hero().Insqua, game.player.count(206006)]).toEqual([1, pills - 5]);
  game.tap(panel.btnLevUp);
  expect(hero().Level).toBe(25);
});

test('several levels at once are climbed before the picture of the hero, which then comes back', (game) => {
  const panel = show(game);
  const speeds: number[] = [];
  sounds.soundClass = class extends Sound {
    override play(_startTime = 0, _loops = 1, speed = 1): SoundChannel | null {
      if (this.url.endsWith('step.mp3')) speeds.push(speed);
      return null;
    }
  };
  game.tap(panel.btnLevUp);
  game.wait(800);
  expect([panel.boxSteps.visible, panel.labSteps.text]).toEqual([true, `${hero().Level}级`]);
  expect(speeds.length).toBeGreaterThan(1);
  expect(speeds).toEqual([...new Set(speeds)].sort((a, b) => a - b));
  game.wait(1500);
  expect(panel.boxSteps.visible).toBe(false);
});

test('who lacks the money hears what is short, and nothing is sent', (game) => {
  const panel = show(game);
  game.player.pay(`701013_${game.player.count(701013)}`);
  game.wait(100);
  game.messages();
  game.tap(panel.btnLevUp);
  expect(game.messages()).toEqual(['灵露不足']);
  expect(game.sent('3.32')).toEqual([]);
  expect(panel.imgTipUp.visible).toBe(false);
});

test('one button is left when only one level can be paid for', (game) => {
  const panel = show(game);
  expect(panel.boxLevOne.visible).toBe(true);
  game.player.pay(`701013_${game.player.count(701013) - 14}`);
  game.wait(100);
  expect([panel.boxLevOne.visible, panel.btnLevUp.label]).toEqual([false, '升一级']);
  game.tap(panel.btnLevUp);
  game.wait(500);
  expect(hero().Level).toBe(2);
});

test('another star uses up free heroes, and the panel shows the new form', (game) => {
  const panel = show(game);
  const id = hero().OnlyID;
  const count = CardTool.getCards().length;
  game.tap(panel.tabTypeHero.items[1]);
  game.tap(panel.btnUpStar);
  game.wait(500);
  expect(game.sent('3.56')).toHaveLength(1);
  expect([hero().OnlyID, hero().CardID, hero().Star]).toEqual([id, 100106, 6]);
  expect(CardTool.getCards().length).toBe(count - 2);
  game.tap(game.shown(SysRef.upStarSucPanel));
  game.messages();
  game.tap(panel.btnUpStar);
  expect(game.sent('3.56')).toEqual([]);
  expect(game.messages()).toHaveLength(1);
});

test('arrows and swipes lead through the heroes; one that is gone gives way to the next', (game) => {
  const panel = show(game);
  const [first, second, third] = CardTool.getCards();
  expect(panel.btnPrev.visible).toBe(false);
  game.tap(panel.btnNext);
  expect(hero()).toBe(second);
  press(game, panel.boxHero, 50, 200);
  expect(hero()).toBe(first);
  press(game, panel.boxHero, 50, -200);
  // As the list of heroes links them.
  Object.assign(second, { Prev: first, Next: third });
  game.receive('3.21', { cardonlyids: [second.OnlyID] });
  expect(hero()).toBe(third);
});

test('what another feature changes in the hero shows at once', (game) => {
  const panel = show(game);
  const { label } = panel.btnLock;
  game.tap(panel.btnOper);
  game.tap(panel.btnLock);
  expect(hero().locked).toBe(true);
  expect(panel.btnLock.label).not.toBe(label);
});

test('the dots are those of the hero that shows', (game) => {
  game.player.gain(LEVELS);
  const panel = show(game);
  const second = hero().Next ?? CardTool.getCards()[1];
  // Its rank comes first, and nobody can pay for that.
  game.player.updateHero({ cardonlyid: second.OnlyID, lev: 20, insqua: 0 });
  game.player.pay(`206006_${game.player.count(206006)}`);
  game.wait(100);
  const dots = [panel.imgTipUp.visible];
  for (const arrow of [panel.btnNext, panel.btnPrev]) {
    game.tap(arrow);
    game.wait(500);
    dots.push(panel.imgTipUp.visible);
  }
  expect(dots).toEqual([true, false, true]);
});

test('the arrows pass over deputies', (game) => {
  const [first, deputy, third] = CardTool.getCards();
  const sisters = [{ itemid: 0, itemcount: deputy.OnlyID }];
  game.receive('2.88', { infos: [{ cardonlyid: first.OnlyID, sisters }] });
  CardPanel.getMe().openCard(first);
  const panel = game.shown(CardPanel.getMe());
  game.tap(panel.btnNext);
  expect(CardPanel.getMe().card).toBe(third);
  game.tap(panel.btnPrev);
  expect(CardPanel.getMe().card).toBe(first);
});

test('a hero that nobody has, and a monster, can only be looked at', (game) => {
  CardPanel.getMe().openID(200105);
  const panel = game.shown(CardPanel.getMe());
  const shown = () => [panel.operMask, panel.btnStory, panel.boxOper, panel.boxLevUp].map(({ visible }) => visible);
  expect(shown()).toEqual([true, true, false, false]);
  CardPanel.getMe().closeMe();
  MonsCardPanel.getMe().openID(1000001);
  const monster = game.shown(MonsCardPanel.getMe());
  expect(monster).not.toBe(panel);
  expect([monster.btnStory.visible, monster.boxRiseLev.visible]).toEqual([false, false]);
});

test('a page that a feature brings is listed, with its dot, and shows the hero', (game) => {
  class Poems extends HeroPage<jinengTipUI> {
    heroes: number[] = [];
    constructor() {
      super(jinengTipUI, { tag: 'node99', label: '诗', place: 1 });
    }
    override checkTip = ({ Star }: Card) => Star > 0;
    protected renderCard({ OnlyID }: Card): void {
      this.heroes.push(OnlyID);
    }
  }
  const poems = Poems.getMe();
  const { btnNext, tabTypeHero } = show(game);
  const tab = tabTypeHero.items.find(({ label }) => label === '诗')!;
  expect(tab.getChildByName('imgTipPage')!.visible).toBe(true);
  game.tap(tab);
  game.tap(btnNext);
  expect([poems.isOpen, new Set(poems.heroes).size]).toEqual([true, 2]);
  game.tap(tabTypeHero.items[0]);
  expect(poems.isOpen).toBe(false);
});

test('a hero takes off all its gear at once, and tells what the entries of it give together', (game) => {
  const [entry] = TplTable.getTbl(EquipMarkTpl).getAll().flat();
  const gear: Readonly<Record<number, object>> = {
    0: { dwBaseId: 100001, i64ItemID: 7 },
    2: { dwBaseId: 100003, i64ItemID: 9 },
  };
  const cardEquipManager = {
    getEquip: (_: number, slot: number) => gear[slot] ?? null,
    hasEcho: () => true,
    getAwakeEcho: () => [{ type: entry.id, value: entry.condition }],
  };
  Object.defineProperty(SysRef, 'cardEquipManager', { value: cardEquipManager, configurable: true });
  try {
    const panel = show(game);
    game.tap(panel.btnEchoInfo);
    const { listAttr, listBaseAttr } = game.shown(AttrTip.getMe());
    expect([...listBaseAttr.array, ...listAttr.array].map(({ type }) => type)).toEqual(
      entry.attrs.map(({ type }) => type),
    );
    AttrTip.getMe().closeMe();
    game.tap(panel.btnDropAll);
    expect(game.sent('3.7').map(({ itemid }) => Number(itemid))).toEqual([7, 9]);
  } finally {
    Reflect.deleteProperty(SysRef, 'cardEquipManager');
  }
});

test('levels that star tasks have won can be had, once all ranks of the star are there', (game) => {
  const card = CardTool.getCards()[0];
  const cardid = card.Sign * 100 + 9;
  game.player.gain(LEVELS);
  game.player.updateHero({ cardonlyid: card.OnlyID, cardid, lev: 160, insqua: 7, task: 0 });
  game.wait(100);
  const panel = show(game, card);
  const seen = () => [panel.labMaxLevel.text, panel.boxLevUp.visible, hero().Level];
  expect(seen()).toEqual(['/160', false, 160]);
  game.player.updateHero({ cardonlyid: card.OnlyID, task: 1 });
  game.wait(500);
  game.tap(panel.btnLevOne);
  game.wait(500);
  expect(seen()).toEqual(['/165', true, 161]);
});

test('what arrives or opens while the panel is open shows in it', (game) => {
  const card = CardTool.getCards()[0];
  const panel = show(game, card);
  const pages = (): number => panel.tabTypeHero.items.length;
  game.tap(panel.tabTypeHero.items[1]);
  const dust = panel.listCardStar.array.findIndex(({ isitem }) => isitem);
  const before = panel.listCardStar.array[dust].curCount;
  game.player.gain(`${panel.listCardStar.array[dust].id}_7`);
  game.wait(100);
  expect(panel.listCardStar.array[dust].curCount).toBe(before + 7);
  const few = pages();
  game.player.updateHero({ cardonlyid: card.OnlyID, cardid: card.Sign * 100 + 12 });
  game.wait(100);
  expect(pages()).toBeGreaterThan(few);
});

test('who will never rise again is led to no star; who ascends is led there', (game) => {
  const [{ OnlyID: cardonlyid }] = CardTool.getCards();
  const shown = (cardid: number, lev: number, insqua: number) => {
    game.player.updateHero({ cardonlyid, cardid, lev, insqua });
    game.wait(500);
    const { btnToStar, labTop, upLife } = show(game, CardTool.getCard(cardonlyid)!);
    return [labTop.text, btnToStar.visible && btnToStar.label, upLife.visible];
  };
  expect(shown(100111, 200, 9)).toEqual(['升到12星，等级上限随之提高', '去升星', true]);
  expect(shown(100112, 220, 10)).toEqual(['已满级', false, false]);
  const panel = CardPanel.getMe().View;
  game.messages();
  game.tap(panel.tabTypeHero.items[1]);
  game.wait(100);
  expect([game.messages(), panel.boxLevel.visible]).toEqual([['已经升到最高星级'], true]);
  expect(shown(601116, 300, 15)).toEqual(['再飞升一步，等级上限随之提高', '去飞升', true]);
});
