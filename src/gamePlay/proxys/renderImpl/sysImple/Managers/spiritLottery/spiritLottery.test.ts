import { CardTableRwd, ItemGetPanel, JADE, lotteryTasks, SysRef } from '#game';
import { postOf } from '#sample';
import { expect, test } from '#test';

const INCENSE = 672400;
const PIECES = 191201;
const TYPE = 54;
const LOTTERY = 129;
const TASKS = 132;
const DAY = 24 * 3_600_000;

test('what can be claimed stands first, what was claimed last', () => {
  const rows = [1, 2, 3, 4].map((index) => ({ index, condition: 5, rwd: '', skipId: 0, desc: '' }));
  const states = [
    { val1: 1, val2: 1, val3: 5 },
    { val1: 3, val2: 0, val3: 7 },
    { val1: 4, val2: 0, val3: 4 },
  ];
  const shown = lotteryTasks(rows, states).map(({ canGet, hasGet, tpl }) => [tpl.index, canGet, hasGet]);
  expect(shown).toEqual([
    [3, true, false],
    [2, false, false],
    [4, false, false],
    [1, true, true],
  ]);
});

test('incense calls the spirit, at the latest after sixty draws; gifts and tasks follow, and the rest comes by mail', (game) => {
  const { player } = game;
  const { zenSpiritWorldManager: shrine } = SysRef;
  player.pay(`${INCENSE}_${player.count(INCENSE)}|${JADE}_${player.count(JADE)}`);
  player.gain(`${INCENSE}_60`);
  shrine.jumpToBottomView(TYPE, LOTTERY);
  const stage = game.shown(shrine.zenSpiritWorldImpl);
  expect([stage.imgSkinName.text, stage.labTime1.text, stage.boxLabFree.visible]).toEqual(['钟眠', '60', true]);
  const before = player.count(PIECES);
  const collect = (): void => {
    game.wait(3000);
    game.shown(ItemGetPanel.getMe());
    game.closeRewards();
  };
  game.tap(stage.btn1);
  shrine.zenSpiritWorldImpl.sendMsgRelicSkinLottery(0);
  expect(game.messages()).toContain('请稍候');
  collect();
  for (let i = 0; i < 6; i++) {
    game.tap(stage.btn10);
    collect();
  }
  expect(player.count(PIECES) - before).toBeGreaterThanOrEqual(30);
  // Jade goes on until the day's limit.
  game.messages();
  player.gain(`${JADE}_9000`);
  for (let i = 0; i < 5; i++) {
    game.tap(stage.btn10);
    collect();
  }
  game.messages();
  game.tap(stage.btn1);
  expect([game.messages(), stage.labCnt.text]).toEqual([['今日鸣玉抽取次数不够了'], '111/150']);

  game.tap(stage.imgItem);
  const gifts = game.shown(CardTableRwd.getMe());
  game.tap(gifts.listRwd.getCell(0)!);
  game.wait(300);
  expect(gifts.listRwd.array.map(({ hasGet }) => hasGet).slice(0, 2)).toEqual([true, false]);
  game.closeRewards();
  CardTableRwd.getMe().closeMe();

  shrine.jumpToBottomView(TYPE, TASKS);
  const { itemCount, listTask } = game.shown(shrine.zenSpiritTaskImpl);
  const ready = (): number => listTask.array.filter(({ canGet, hasGet }) => canGet && !hasGet).length;
  const open = ready();
  game.tap(listTask.getCell(0)!, 'get');
  game.wait(300);
  expect([ready(), Number(itemCount.nodes.count.text)]).toEqual([open - 1, player.count(INCENSE)]);

  game.wait(7 * DAY);
  const mails = postOf(player).of(player);
  for (const name of ['唤灵目标', '唤灵札记'])
    expect(mails.some(({ text }) => text.includes(`《${name}》`))).toBe(true);
});

test('what was won while the line broke is shown when it stands again', (game) => {
  const { zenSpiritWorldManager: shrine } = SysRef;
  game.player.gain(`${INCENSE}_10`);
  shrine.jumpToBottomView(TYPE, LOTTERY);
  const stage = game.shown(shrine.zenSpiritWorldImpl);
  const before = game.player.count(INCENSE);
  game.loseLine();
  game.tap(stage.btn10);
  game.wait(12_000);
  expect(before - game.player.count(INCENSE)).toBe(10);
  expect(game.shown(ItemGetPanel.getMe()).listItem.array.length).toBeGreaterThan(0);
});
