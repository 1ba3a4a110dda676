import { vi } from 'vitest';
import type { PointerInput } from '#engine';
import { loader } from '#engine';
import {
  CardTpl,
  CostMessageBox,
  FRIENDSHIP,
  GetWayTip,
  ItemGetPanel,
  JADE,
  MessageBox,
  MyLogicData,
  PLAIN_TICKET,
  RARE_TICKET,
  RDBinder,
  RDType,
  SysRef,
  TICKET,
  UIStage,
} from '#game';
import type { Player } from '#sample';
import { postOf } from '#sample';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { PfApi } from '#src/pf/PfApi';
import type { Game } from '#test';
import { expect, test } from '#test';
import { CardAniPanel } from './CardAniPanel';
import { FreeCardSummonRetPanel } from './FreeCardSummonRetPanel';
import { FreeSummonRetPanel } from './FreeSummonRetPanel';
import { InterGralPanel } from './InterGralPanel';
import { InterGralTip } from './InterGralTip';
import { RareDrawPanel } from './RareDrawPanel';
import { SummonProPanel } from './SummonProPanel';
import { SummonProTpl } from './SummonProTpl';
import summon from './summon.sample';

const POINTS = 701025;
/**
 * Positions in tabSummon, not the choukatype of a request: tab 0 takes plain tickets, while the
 * pool of type 0 is the one that points pay for.
 */
const BASE = 0;
const FRIENDS = 1;
const FAR = 2;

/** With room for many heroes, and all that pays for draws. */
function rich(game: Game, items = `${TICKET}_500|${PLAIN_TICKET}_500|${JADE}_90000|${FRIENDSHIP}_9000|${POINTS}_2000`) {
  // Room is needed on both sides: the sample server compares with heroPlaces.size, the client with
  // its own BagSize.
  game.player.heroPlaces.size = 100_000;
  MyLogicData.data.BagSize = 100_000;
  game.player.gain(items);
  const bell = game.open(SysRef.summonManager);
  game.wait(100);
  return bell;
}

/** Taps through all that appears, until everything is listed. */
function lookThrough(game: Game) {
  // Handed back so that tests can go on from the panel, for instance with btnSure, which draws
  // again.
  const reveal = game.shown(CardAniPanel.getMe());
  game.tap(reveal.btnSkip);
  return reveal;
}

test('what the bell may show is there while it can ring, and goes some time after', (game) => {
  const isKept = () => !!loader.get('ui/zhaohuan/revealHalo.webp', 'image');
  const bell = rich(game);
  game.wait(1000);
  expect(isKept()).toBe(true);
  game.tap(bell.btnClose);
  // By far longer than the panel's closing takes, as the images are let go only after a while.
  game.wait(200_000);
  expect(isKept()).toBe(false);
});

test('one draw and ten of each pool: paid once, seen, and kept', (game) => {
  const bell = rich(game);
  // The last number is the price of one draw, so ten draws for friendship must take 100.
  for (const [tab, item, each] of [
    [BASE, PLAIN_TICKET, 1],
    [FRIENDS, FRIENDSHIP, 10],
    [FAR, TICKET, 1],
  ]) {
    game.tap(bell.tabSummon, `item${tab}`);
    // A free draw has to be used up first, or the single draw below would cost nothing and miss
    // its expected price.
    if (bell.imgTipFree.visible) {
      const before = game.player.count(item);
      game.tap(bell.btn1);
      lookThrough(game);
      expect([game.player.count(item), bell.imgTipFree.visible]).toEqual([before, false]);
      CardAniPanel.getMe().closeMe();
      game.wait(1000);
    }
    for (const [button, draws] of [
      [bell.btn1, 1],
      [bell.btn10, 10],
    ] as const) {
      const before = game.player.count(item);
      // Impatient fingers draw nothing more.
      button.emit('click', {} as PointerInput);
      // Second click in a row on the same button, after the emitted one; it must not send or pay
      // again.
      game.tap(button);
      const reveal = lookThrough(game);
      // Tab and number of draws stand on both sides only so that a failure tells which round it
      // was.
      expect([tab, draws, before - game.player.count(item)]).toEqual([tab, draws, each * draws]);
      expect([reveal.one.visible, reveal.ten.visible]).toEqual([draws === 1, draws === 10]);
      // Hasty taps don't hide what came.
      game.tap(reveal.boxFlip);
      expect(CardAniPanel.getMe().isOpen).toBe(true);
      // The same tap that did nothing right after the reveal closes the panel once this time has
      // passed.
      game.wait(1500);
      game.tap(reveal.boxFlip);
      expect(CardAniPanel.getMe().isOpen).toBe(false);
      game.wait(1000);
    }
  }
});

test('tickets for rare heroes bring them, from anywhere or of one camp, and nobody common', (game) => {
  const bell = rich(game, `${RARE_TICKET}_56`);
  expect(bell.imgTipRare.visible).toBe(true);
  game.tap(bell.btnRare);
  const panel = game.shown(RareDrawPanel.getMe());
  // Taken before the first draw, so that the heroes a player starts with don't count among the
  // drawn.
  const known = new Set(game.player.heroes.keys());
  game.tap(panel.btnTen);
  game.tap(game.shown(CardAniPanel.getMe()).btnSkip);
  expect(game.shown(ItemGetPanel.getMe()).listItem.array).toHaveLength(10);
  game.closeRewards();
  game.wait(1000);
  // The position of the tab isn't the number of the camp: item3 brings a hero whose camp is 2 in
  // the table.
  game.tap(panel.tabCamp, 'item3');
  game.tap(panel.btnOne);
  const drawn = [...game.player.heroes.values()].filter(({ cardonlyid }) => !known.has(cardonlyid));
  const rows = drawn.map(({ cardid }) => game.player.row('mydb_cardobj_tbl', cardid)!);
  // Ten from anywhere and one of the camp make 11, none below quality 4. The last row is the
  // single draw, as heroes stand in the order they came.
  expect([rows.length, Math.min(...rows.map((row) => row['品质|d'])), rows.at(-1)!['阵营|d']]).toEqual([11, 4, 2]);
  // Eleven draws at 5 tickets each take 55 of the 56.
  expect(game.player.count(RARE_TICKET)).toBe(1);
});

test('jade buys draws after a question; with too little, players see where to get more', (game) => {
  const bell = rich(game, `${JADE}_2700`);
  // Takes whatever a player starts with, too: no ticket stays, and exactly the 2700 jade that ten
  // draws cost.
  game.player.pay(`${TICKET}_${game.player.count(TICKET)}|${JADE}_${game.player.count(JADE) - 2700}`);
  game.wait(100);
  game.tap(bell.checkBack);
  game.tap(bell.btn10);
  // Nothing may go out before the question is answered.
  expect(game.sent('3.62')).toEqual([]);
  game.tap(game.shown(CostMessageBox.getMe()).btnConfirm);
  expect(game.sent('3.62')).toMatchObject([{ autosacrifice: true }]);
  expect(game.player.count(JADE)).toBe(0);
  const reveal = lookThrough(game);
  // Who can't pay for more is led back, not on.
  expect([reveal.btnAgain.skin, reveal.btnSure.skin]).toEqual(['ui/kit/btn-confirm.png', 'ui/kit/btn-neutral.png']);
  game.tap(reveal.btnAgain);
  game.wait(1000);
  // Reading the messages also empties the list, so the check below sees only what the next tap
  // brings.
  game.messages();
  game.tap(bell.btn10);
  expect(game.messages()).toEqual(['鸣钟帖不足']);
  game.shown(GetWayTip.getMe());
});

test('all tickets at once are listed; a full hall and the day’s cap end it', (game) => {
  const bell = rich(game);
  // While this is checked, btnCrazy draws as many as possible at once; it is unchecked again below
  // to get back to btn10.
  game.tap(bell.checkCrazy);
  game.tap(bell.btnCrazy);
  expect(game.shown(ItemGetPanel.getMe()).listItem.array.length).toBeGreaterThan(0);
  const goOn = () => {
    game.closeRewards();
    game.wait(1000);
    // Many draws bring an offer.
    SysRef.hitRwdManager.closeMe();
  };
  goOn();
  // A second batch uses up what the first left of the day's 200.
  game.tap(bell.btnCrazy);
  game.wait(200);
  goOn();
  game.messages();
  game.tap(bell.checkCrazy);
  game.tap(bell.btn10);
  expect([bell.labCnt.text, game.messages()]).toEqual(['今日鸣钟：200/200', ['今日该卡池剩余鸣钟次数不足']]);
  // Exactly as many places as heroes, so not even one more fits.
  game.player.heroPlaces.size = game.player.heroes.size;
  // The sample server looks at the cap before it looks at the room, so the pool that has reached
  // its cap would never tell of the full hall.
  bell.tabSummon.selectedIndex = BASE;
  game.tap(bell.btn10);
  expect(game.messages()).toContain('英雄位不足，请先扩充或腾出位置');
});

test('points from elsewhere pay for a draw at once, and their panel names everybody who may come', (game) => {
  game.player.gain(`${POINTS}_1000`);
  // A gain alone sends nothing about points; the sample server notices a changed count in passes,
  // which needs time to run.
  game.wait(2000);
  expect(SysRef.summonManager.points).toBe(1000);
  const panel = game.open(InterGralPanel.getMe());
  game.tap(panel.btnLook);
  const named = game.shown(InterGralTip.getMe()).listStar5.array.map(({ dwBaseId }) => dwBaseId);
  const pool = game.player.table('mydb_zhjiangliyulan_tbl').filter((row) => row['抽卡类型|d'] === 0);
  // Same heroes in the same order as the rows of the table, with nobody left out or named twice.
  expect(named).toEqual(pool.map((row) => row['道具ID|d']));
});

test('enough points for a draw are told of each time, also to who has been at their panel', (game) => {
  const isTold = (): boolean => {
    // Gives the new count time to reach the client before the red dot is asked for.
    game.wait(2000);
    return RDBinder.isWaiting(RDType.SUMMON_INTER);
  };
  game.open(SysRef.summonManager);
  // Opened and closed before any points come: having seen the panel once must not silence later
  // news.
  game.open(InterGralPanel.getMe());
  InterGralPanel.getMe().closeMe();
  game.player.gain(`${POINTS}_1000`);
  expect(isTold()).toBe(true);
  game.player.pay(`${POINTS}_1000`);
  expect(isTold()).toBe(false);
});

test('each bell leads to its own odds', (game) => {
  const hall = game.open(SysRef.summonManager);
  const best = [BASE, FRIENDS, FAR].map((pool) => {
    hall.tabSummon.selectedIndex = pool;
    game.tap(hall.btnIntro);
    const { labDesc5 } = game.shown(SummonProPanel.getMe());
    SummonProPanel.getMe().closeMe();
    game.wait(500);
    // The first percentage in the text is the chance of the whole star, here 5.
    return labDesc5.innerHTML.match(/[\d.]+%/)?.[0];
  });
  // Three different numbers, so a tab that showed the odds of another pool would be noticed.
  expect(best).toEqual(['1.2%', '0.72%', '5.46%']);
});

test('many draws at once cost the same each, also when only one finds room', (game) => {
  const { player } = game;
  rich(game, `${JADE}_2700`);
  player.pay(`${TICKET}_${player.count(TICKET)}|${JADE}_${player.count(JADE) - 2700}`);
  // One place limits the batch to a single draw, though the jade would pay for ten.
  player.heroPlaces.size = player.heroes.size + 1;
  // Sent without the panel; 2 asks for a batch, where 0 is one draw and 1 is ten.
  SysRef.sendRpcNotice('3.62', { choukatype: 3, counttype: 2 });
  game.wait(100);
  // The one draw costs a tenth of the 2700 for ten, not the 280 of a draw bought singly.
  expect(player.count(JADE)).toBe(2700 - 270);
});

test('after the last ticket, without jade, another draw has its price in red and leads to more jade', (game) => {
  const bell = rich(game, `${TICKET}_1`);
  const { player } = game;
  game.tap(bell.tabSummon, `item${FAR}`);
  // The next draw is either free or takes one ticket. Keeping 0 or 1 accordingly leaves no ticket
  // after it in both cases.
  const left = bell.imgTipFree.visible ? 0 : 1;
  player.pay(`${TICKET}_${player.count(TICKET) - left}|${JADE}_${player.count(JADE)}`);
  game.tap(bell.btn1);
  const reveal = lookThrough(game);
  // Shows what the player has and what the draw costs: no jade of the 280 needed.
  expect([reveal.labWealth10.text, reveal.labWealth10.color]).toEqual(['0/280', '#FA5050']);
  game.messages();
  game.tap(reveal.btnSure);
  game.tap(game.shown(CostMessageBox.getMe()).btnConfirm);
  expect(game.messages()).toEqual(['鸣玉不足']);
  game.shown(SysRef.rechargeManager);
});

test('who comes back stands at a bell that rings; while they are there it stays', (game) => {
  const { summonManager } = SysRef;
  const bell = rich(game, `${TICKET}_5|${PLAIN_TICKET}_1`);
  // Leaves one plain ticket, so that this bell soon falls silent while the far one still has its
  // five tickets.
  game.player.pay(`${PLAIN_TICKET}_${game.player.count(PLAIN_TICKET) - 1}`);
  game.tap(bell.tabSummon, `item${BASE}`);
  // Draws one at a time until neither a free draw nor a ticket is left at this bell.
  while (bell.imgTipFree.visible || game.player.count(PLAIN_TICKET)) {
    game.tap(bell.btn1);
    lookThrough(game);
    game.wait(1500);
    CardAniPanel.getMe().closeMe();
    game.wait(1000);
  }
  // Running dry doesn't move the player to another tab; only opening the panel anew, below, picks
  // one that can ring.
  expect(bell.tabSummon.selectedIndex).toBe(BASE);
  summonManager.closeMe();
  game.open(summonManager);
  expect(bell.tabSummon.selectedIndex).toBe(FAR);
});

test('each result is shown once, also by a server that begins to count anew', (game) => {
  const result = { maincmd: 3, subcmd: 63, parm1: 2, parm2: 1, erritems: [511001], deleteitems: [1] };
  // The second 50 repeats the first and stays hidden. The 1 is lower but new, so a result counts
  // as seen only if its number is the same, not if it is smaller.
  const shown = [50, 50, 1].map((parm5) => {
    game.receive('2.6', { ...result, parm5 });
    game.wait(200);
    const isOpen = CardAniPanel.getMe().isOpen;
    CardAniPanel.getMe().closeMe();
    return isOpen;
  });
  expect(shown).toEqual([true, false, true]);
});

test('who closes the page while the bell still rings sees on the next one who came, once', async (game) => {
  const comeBack = async (): Promise<boolean> => {
    // Stands for closing the page and coming back; the login of the sample server then has results
    // told again.
    PfApi.getMe().reloadGame();
    await game.restart();
    game.wait(3000);
    return CardAniPanel.getMe().isOpen;
  };
  game.tap(rich(game).btn10);
  // Too short for the reveal to end, and nobody has skipped it.
  game.wait(500);
  expect(await comeBack()).toBe(true);
  // Seen is seen, however soon the page closes.
  game.tap(game.shown(CardAniPanel.getMe()).btnSkip);
  expect(await comeBack()).toBe(false);
});

test('who goes back while the bell still rings sees who came even so', (game) => {
  const bell = rich(game);
  game.tap(bell.btn1);
  game.shown(CardAniPanel.getMe());
  // Goes back as a player would, past the buttons of the reveal; the hero is then listed in the
  // panel for rewards instead.
  UIStage.getMe().closeUIInStack();
  expect(CardAniPanel.getMe().isOpen).toBe(false);
  expect(game.shown(ItemGetPanel.getMe()).listItem.array).toHaveLength(1);
});

test('a draw that got lost with the line rings once on the next page', async (game) => {
  const bell = rich(game);
  // On the prototype, so that calls count whichever instance of the panel they reach. The real
  // method still runs.
  const shown = vi.spyOn(CardAniPanel.prototype, 'showPanel');
  // Cut before the tap, so the request can't be answered on this page and has to survive the
  // change of device.
  game.loseLine();
  game.tap(bell.btn10);
  game.wait(200);
  await game.changeDevice();
  game.wait(3000);
  expect(shown).toHaveBeenCalledTimes(1);
});

test('who has common heroes dissolved at once does so when drawing again, too', (game) => {
  const bell = rich(game);
  game.tap(bell.checkBack);
  // A second one might take it back.
  expect(game.sent('2.27')).toMatchObject([{ autosellconfig: 1 }]);
  for (const tab of [BASE, FRIENDS, FAR]) {
    game.tap(bell.tabSummon, `item${tab}`);
    game.tap(bell.btn10);
    // Draws again from the reveal, a way of its own to send the request, which has to carry the
    // same choice.
    game.tap(lookThrough(game).btnSure);
    lookThrough(game);
    // One request from btn10 and one from btnSure. Reading them empties the list, so each tab
    // starts with none.
    expect(game.sent('3.62')).toMatchObject([{ autosacrifice: true }, { autosacrifice: true }]);
    CardAniPanel.getMe().closeMe();
    game.wait(1000);
    // Many draws bring an offer.
    SysRef.hitRwdManager.closeMe();
  }
});

test('a result from before the page was loaded anew can be followed by another such draw', (game) => {
  rich(game);
  const ten = Array.from({ length: 10 }, () => 511001);
  // Nothing was drawn on this page, so pool and number for the next draw can come only from this
  // result: parm1 names pool 3, and ten items mean a ten.
  game.receive('2.6', { maincmd: 3, subcmd: 63, parm1: 3, erritems: ten, deleteitems: ten.map(() => 1), parm5: 9 });
  game.tap(lookThrough(game).btnSure);
  // Type 3 again, and counttype 1 for ten draws.
  expect(game.sent('3.62')).toMatchObject([{ choukatype: 3, counttype: 1 }]);
});

test('of four free tens one can be kept, once the hunt has come far enough', (game) => {
  rich(game);
  const free = game.open(SysRef.freeSummonManager);
  game.tap(free.btnWind);
  game.tap(free.btnRing);
  lookThrough(game);
  expect(game.sent('3.133')).toEqual([{ thetype: 46 }]);
  const drawn = game.shown(FreeSummonRetPanel.getMe());
  // All ten are shown, but the button to keep them stays hidden until the hunt has come far
  // enough.
  expect([drawn.listCard.array.length, drawn.btnGet.visible]).toEqual([10, false]);
  game.tap(drawn.btnClose);
  expect(free.labKeep.text).toContain('20');
  // Asks to keep them although the button is hidden, to see that the server refuses by itself,
  // too.
  SysRef.sendRpcNotice('3.135', { thetype: 46 });
  game.wait(100);
  expect(game.messages().at(-1)).toBe('再往前巡几关，就能留下鸣钟结果');
  // Progress is set for the server and then told to the client, which shows the button only when
  // it knows of round 20.
  game.player.did('stagePass', 19);
  game.receive('7.16', { curroundindex: 20 });
  game.tap(free.btnRing);
  const heroes = game.player.heroes.size;
  const { btnGet } = game.shown(FreeSummonRetPanel.getMe());
  // One place short for ten heroes: the client must refuse before it even asks for confirmation.
  // With the tenth place, below, the question comes.
  MyLogicData.data.BagSize = heroes + 9;
  game.tap(btnGet);
  expect([MessageBox.getMe().isOpen, game.messages().at(-1)]).toEqual([false, '英雄位不足，请先扩充或腾出位置']);
  MyLogicData.data.BagSize = heroes + 10;
  game.tap(btnGet);
  game.confirm();
  game.shown(FreeCardSummonRetPanel.getMe());
  expect([SysRef.freeSummonManager.isOpen, game.player.heroes.size > heroes]).toEqual([false, true]);
  FreeCardSummonRetPanel.getMe().closeMe();
  // Throws away the requests sent so far, so that the last check sees only the one of the next
  // set.
  game.sent('3.133');
  // The next set begins with all its draws.
  const next = game.open(SysRef.freeSummonManager);
  game.tap(next.btnWind);
  game.tap(next.btnRing);
  // The same bell as before, yet another thetype than the 46 of the first set.
  expect(game.sent('3.133')).toEqual([{ thetype: 104 }]);
});

test('the server draws as the odds say, up to the cap, free draws included', (game) => {
  const { player } = game;
  const seen = new Map<number, number>();
  let refused = 0;
  const server = summon({
    table: (name: never) => player.table(name),
    setting: () => 1,
    row: () => undefined,
    did: () => {},
    done: () => 1,
    beginOf: () => 0,
    heroes: new Map(),
    heroPlaces: { size: 1e9 },
    count: () => 1e9,
    pay: () => true,
    gain: () => {},
    result: () => refused++,
    send: (cmd: string, body: { erritems?: number[] }) => {
      if (cmd !== '2.6') return;
      for (const item of body.erritems ?? []) seen.set(item, (seen.get(item) ?? 0) + 1);
    },
  } as unknown as Player);
  const ask = (choukatype: number, counttype: number): void =>
    server['3.62']!({ choukatype, counttype, herocardid: 0, autosacrifice: false });
  const all = SummonProTpl.getAll();
  for (const pool of new Set(all.map(({ type }) => type))) {
    seen.clear();
    refused = 0;
    const drawn = (): number => [...seen.values()].reduce((sum, count) => sum + count, 0);
    for (let requests = 0; drawn() < 100_000; requests++) {
      // Every 30 requests a new day clears the free draws and the count toward the cap; without it
      // the capped pool would never reach 100,000 draws and the loop would not end.
      if (requests % 30 === 0) server.newDay!(false);
      // The first request of a day is a single draw, free where the pool allows it; the others ask
      // for ten.
      ask(pool, requests % 30 ? 1 : 0);
    }
    // Of 30 requests a day the cap of 200 allows one draw and nineteen times ten.
    expect(refused > 0).toBe(pool === 3);
    const rows = all.filter(({ type }) => type === pool);
    const total = drawn();
    for (const { id, oppo } of rows) {
      // Chances are in ten-thousandths: an oppo of 120 in 100,000 draws should come 1200 times.
      const wanted = (total * oppo) / 10_000;
      // Counts of a rare event spread by about the root of what is expected. Six times that lets
      // chance alone hardly ever fail the test: for 1200 the bound is about 211. The 3 gives room
      // to heroes who are expected almost never.
      expect(Math.abs((seen.get(id) ?? 0) - wanted), `${id} of pool ${pool}`).toBeLessThan(6 * Math.sqrt(wanted) + 3);
    }
    // What the panel prints is what the rows add up to.
    for (const star of new Set(rows.map((row) => row.star))) {
      const group = rows.filter((row) => row.star === star);
      // Hundredths of a percent become percent: rows that add up to 120 give 1.2.
      const sum = group.reduce((chance, { oppo }) => chance + oppo, 0) / 100;
      expect(group[0].desc).toContain(` ${sum}%`);
    }
  }
});

test('only jade buys ten draws for less', ({ player }) => {
  player.gain('23_5000');
  const points = player.count(23);
  summon(player)['3.62']!({ choukatype: 0, counttype: 1, herocardid: 0, autosacrifice: false });
  // Ten draws for points cost ten full prices, which 5000 don't cover, so the request must take
  // nothing.
  expect(player.count(23)).toBe(points);
});

test('common heroes who go at once bring and count as much as those who are sent back by hand', ({ player }) => {
  const souls = player.count(701018);
  // Enough tickets for the ten requests of ten draws below.
  player.gain('209102_100');
  const bell = summon(player);
  for (let i = 0; i < 10; i++) bell['3.62']!({ choukatype: 3, counttype: 1, herocardid: 0, autosacrifice: true });
  const gone = player.done('heroResolve');
  // Without a single dissolved hero the last check would compare 0 with 0 and prove nothing.
  expect(gone).toBeGreaterThan(0);
  // Takes the number right before the first bar in the reward, which is the amount for one hero.
  const byHand = player.row('mydb_yingxiongxianji_tbl', 1)!['奖励1|s'].match(/\d+(?=\|)/)![0];
  expect(player.count(701018) - souls).toBe(gone * Number(byHand));
});

test('whoever answers a new player first is a hero who steps out alone', ({ player }) => {
  // With no draws done, each round of the loop counts as the very first draw.
  vi.spyOn(player, 'done').mockReturnValue(0);
  const random = vi.spyOn(Math, 'random');
  // From the lowest roll to nearly the highest, so that the rule holds whatever chance says.
  for (const chance of [0, 0.3, 0.6, 0.999]) {
    random.mockReturnValue(chance);
    const before = player.heroes.size;
    summon(player)['3.62']!({ choukatype: 3, counttype: 0, herocardid: 0, autosacrifice: false });
    // Exactly one more: the hero must be kept as a hero and bring no second one.
    expect(player.heroes.size).toBe(before + 1);
    expect(CardTpl.queryByID(Number([...player.heroes.values()].at(-1)!.cardid))!.quality).toBeGreaterThan(0);
  }
  random.mockRestore();
});

test('the first two who answer a new player are strangers, also in one batch', ({ player }) => {
  const drawn = vi.spyOn(player, 'done');
  // Cuts off the last two digits, so 511001 becomes 5110 and cards that differ only there count as
  // the same hero.
  const signs = () => [...player.heroes.values()].map(({ cardid }) => Math.floor(cardid / 100));
  const known = new Set(signs());
  // Draws done before, and the counttype: first a single draw that is the player's second, then a
  // ten that holds both the first and the second.
  for (const [before, counttype] of [
    [1, 0],
    [0, 1],
  ] as const) {
    drawn.mockReturnValue(before);
    player.gain('209102_10');
    const count = player.heroes.size;
    summon(player)['3.62']!({ choukatype: 3, counttype, herocardid: 0, autosacrifice: false });
    // Of the new heroes only the first counts for the single draw, and the first two for the ten,
    // as 1 + counttype says.
    const strangers = signs().slice(count, count + 1 + counttype);
    expect(strangers).toHaveLength(1 + counttype);
    for (const sign of strangers) expect(known).not.toContain(sign);
    // Whoever came in the first round is no stranger in the second.
    for (const sign of signs()) known.add(sign);
  }
});

test('the bell brings new players a hero with every third draw at the latest', ({ player }) => {
  let draws = 2;
  const bell = summon(player);
  // A function rather than a fixed value, as draws goes up with each call of bringsHero.
  vi.spyOn(player, 'done').mockImplementation(() => draws);
  // A roll so high that chance alone brings no hero; those who come are owed to the rule.
  const random = vi.spyOn(Math, 'random').mockReturnValue(0.9999);
  const bringsHero = (): boolean => {
    const before = player.heroes.size;
    player.gain('209101_1');
    bell['3.62']!({ choukatype: 2, counttype: 0, herocardid: 0, autosacrifice: false });
    draws++;
    return player.heroes.size > before;
  };
  // The draws done before each call are 2, 3, 4, 5, 6 and 7; heroes come at 4 and 7, each after
  // two draws without one.
  expect(Array.from({ length: 6 }, bringsHero)).toEqual([false, false, true, false, false, true]);
  // By 30 draws the player is no longer new, and the same rolls bring nobody.
  draws = 30;
  expect(Array.from({ length: 4 }, bringsHero)).toEqual([false, false, false, false]);
  random.mockRestore();
});

test('where a channel gives a hundred draws, one of the first days is kept', (game) => {
  GameArgs.args = { ...GameArgs.args, hundredDraws: true };
  const { hundredcigarettes, cardAniPanel, hundredRetPanel } = SysRef;
  // A day later the second day is open, while the fifth is still to come.
  game.wait(24 * 3_600_000);
  const { listDays } = game.open(hundredcigarettes);
  // The fifth day isn't due yet, so its button must send nothing.
  game.tap(listDays.cells[4], 'btn');
  expect(game.sent('3.133')).toEqual([]);
  game.tap(listDays.cells[1], 'btn');
  expect(game.sent('3.133')).toEqual([{ thetype: 202 }]);
  game.tap(game.shown(cardAniPanel).btnSkip);
  const heroes = game.player.heroes.size;
  // Here this button keeps the heroes of the day, after a question, and sends 3.135 with the same
  // thetype as the draw.
  game.tap(game.shown(hundredRetPanel).btnClose);
  game.confirm();
  expect([game.sent('3.135'), game.player.heroes.size > heroes]).toEqual([[{ thetype: 202 }], true]);
  game.wait(1000);
  // Once a day is kept there is nothing left to choose, and the panel closes by itself.
  expect(hundredcigarettes.isOpen).toBe(false);
});

test('who has chosen no day of the hundred draws in time gets one by mail', (game) => {
  for (const thetype of [201, 202]) {
    game.wait(24 * 3_600_000);
    // Draws on two days without keeping either, so that the choice stays open.
    SysRef.sendRpcNotice('3.133', { thetype });
  }
  const letters = () =>
    postOf(game.player)
      .of(game.player)
      .filter(({ title }) => title === '百鸣礼');
  // Six days in all have gone by now, and the player may still choose, so no letter has come.
  game.wait(4 * 24 * 3_600_000);
  expect(letters()).toEqual([]);
  // Goes on day by day past the end of the time, so that a letter sent anew each day would show as
  // more than one.
  for (let day = 0; day < 3; day++) game.wait(24 * 3_600_000);
  expect(letters()).toHaveLength(1);
});
