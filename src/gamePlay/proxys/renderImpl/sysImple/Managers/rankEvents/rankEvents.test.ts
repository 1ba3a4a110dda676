import { vi } from 'vitest';
import { ActivityType, CardTableGift, RDBinder, SysRef } from '#game';
import { postOf } from '#sample';
import { PfApi } from '#src/pf/PfApi';
import type { Game } from '#test';
import { expect, test } from '#test';
import { FateRankList } from './FateRankList';
import { FateRankRwd } from './FateRankRwd';
import { RankGoals } from './RankGoals';
import type { RankPage } from './RankPage';

const { BS_QIANKUN_RANK, CS_PAY_RANK, GEMRANK, YB_PAY_RANK } = ActivityType;
/** A ranking that doesn't run. */
const BOSS_HARM = 34;
const DAY = 24 * 3_600_000;

const pageOf = (game: Game, type: number) => {
  SysRef.rankHall.jumpToBottomView(type, 1);
  const page = SysRef.rankHall.id2Open[type][1] as unknown as RankPage;
  return { page, view: game.shown(page) };
};

test('points rank the player, give for what they reach, and prize the place when the event ends', (game) => {
  const { player } = game;
  const { page, view } = pageOf(game, GEMRANK);
  expect([view.labPNum.text, view.race.nodes.step1.visible, page.ranks.myRank]).toEqual(['0', true, -1]);
  player.did('gemScore', 350);
  game.wait(100);
  expect([view.labPNum.text, view.imgTipGoals.visible]).toEqual(['350', true]);
  game.wait(200);
  expect(page.ranks.myRank).toBeGreaterThan(0);
  game.tap(view.btnRankReward);
  const goals = game.shown(RankGoals.getMe());
  const states = () => goals.listRwd.array.map(({ canGet, hasGet }) => Number(canGet) + Number(hasGet));
  expect(states()).toEqual([1, 1, 0, 0, 0]);
  game.tap(goals.listRwd.getCell(0)!, 'get');
  game.closeRewards();
  game.wait(200);
  expect(states()).toEqual([1, 0, 0, 0, 2]);
  game.tap(goals.btnClose);

  game.tap(view.btnRank);
  const list = game.shown(FateRankList.instance);
  expect([Number(list.myClanRank.text) > 3, list.myClanScore.text]).toEqual([true, '350']);
  game.tap(list.btnClose);
  game.tap(view.btnRankAward);
  game.tap(game.shown(FateRankRwd.instance).btnClose);
  game.tap(view.btnBsGift);
  expect(game.shown(CardTableGift.getMe()).listGift.array.length).toBe(3);
  game.wait(7 * DAY);
  const mails = postOf(player)
    .of(player)
    .filter(({ text }) => text.includes('宝石榜'));
  expect(mails.map(({ from, title }) => (from ? 'unclaimed' : title)).sort()).toEqual(['unclaimed', '排名奖励']);
  expect(page.ranks.costNum).toBe(0);
});

test('who is not listed reads whether they came far enough', (game) => {
  const { instance } = FateRankList;
  const wordsAt = (value: number): string => {
    instance.open([], null, value, '', BOSS_HARM);
    return game.shown(instance).myClanRank.text;
  };
  expect([wordsAt(299_999), wordsAt(300_000)]).toEqual(['未上榜', '榜外']);
  const rows = Array.from({ length: 50 }, (_, i) => ({ rank: i + 1, guid: i + 1, szName: '', dwValue: 1 })) as never[];
  instance.openByParams(rows, rows[3], 0, '', 1, { showCount: 10, desc: '十人' });
  const view = game.shown(instance);
  // The server's answer doesn't reach it: whoever opened it brings that.
  expect([view.listRank.array.length, view.myClanRank.text, view.labDesc.textWidth > 0]).toEqual([10, '4', true]);
});

test('the ranking of the clouds tells its end in the city and leads to its lottery', (game) => {
  const { qiankunDashi } = SysRef;
  const frame = SysRef.bottomViewManager.bottomViewArr.find(({ mainIconData }) => mainIconData.tpl.id === 65)!;
  const text = () => frame.mainIconData.btn.textTimeLabel.text;
  const endsIn = (seconds: number): string => {
    const { infos } = SysRef.bottomViewManager.activities;
    const own = infos.map((info) =>
      info.mainid === BS_QIANKUN_RANK ? { ...info, endtime: game.player.now + seconds } : info,
    );
    game.receive('28.4', { infos: own });
    return text();
  };
  expect([endsIn(90_000), endsIn(86_390)]).toEqual(['1天01时', '23:59:50']);
  game.player.did('fairyDraw', 40);
  qiankunDashi.openMe();
  const view = game.shown(qiankunDashi);
  game.wait(200);
  expect([view.labNum.text, view.btnGift.visible]).toEqual(['40', false]);
  game.receive('2.131', { count: 7 });
  expect([qiankunDashi.ranks.costNum, SysRef.moJinRank.ranks.costNum]).toEqual([40, 7]);
});

test('the ranking of the tomb offers its packs only to those who can pay', (game) => {
  const isOffered = () => {
    SysRef.moJinRank.openMe();
    game.wait(200);
    const { visible } = game.shown(SysRef.moJinRank).btnGift;
    SysRef.moJinRank.closeMe();
    return visible;
  };
  const before = isOffered();
  const canPay = vi.spyOn(PfApi.getMe(), 'canPay').mockReturnValue(false);
  const after = isOffered();
  canPay.mockRestore();
  expect([before, after]).toEqual([true, false]);
});

test('across servers the ranking of the own season shows, and no other', (game) => {
  const { csPayRank } = SysRef;
  csPayRank.openMe();
  game.wait(500);
  const open = () =>
    Object.values(csPayRank.id2Open[CS_PAY_RANK]).flatMap(({ SUB_TYPE, isOpen }) => (isOpen ? [SUB_TYPE] : []));
  const rows = [67402020, 67402021, 67402022];
  const list = (...isopen: number[]): number[] => {
    game.receive('28.20', {
      mainid: CS_PAY_RANK,
      infos: isopen.map((on, i) => ({ subid: rows[i], isopen: on, hasdot: 0 })),
    });
    game.wait(300);
    return open();
  };
  expect([list(1, 1, 1), list(0, 1, 1), list(0, 0, 0), list(0, 0, 1)]).toEqual([[140], [153], [], [160]]);
});

test('the ranking of payments leads to the shop and closes', (game) => {
  const { page, view } = pageOf(game, YB_PAY_RANK);
  expect([view.btnBsGift.visible, view.btnRankReward.visible]).toEqual([false, false]);
  game.tap(view.btnPrizeDraw);
  game.shown(SysRef.rechargeManager);
  expect(page.isOpen).toBe(false);
  expect(RDBinder.hasSender(SysRef.rankHall, SysRef.rankHall.RdType)).toBe(false);
});
