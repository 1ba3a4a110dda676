/*
 * Shows the tournament's panels with made-up data, one entry of the exported object for each view.
 * Some entries open a panel and hand it sample records directly, others pass a message through
 * tell as the server would. The samples come from the same short lists of names and heroes, so an
 * index stands for the same fighter wherever it is used. Entries that await a page send their
 * messages after it has opened.
 */
import { SysRef, standBattle } from '#game';
import { opened } from '#test/walk/opened';
import { stay } from '#test/walk/stay';
import { BarrageChild } from './BarrageChild';
import { BarrageManager } from './BarrageManager';
import { ChapionOpenPanel } from './ChapionOpenPanel';
import { ChapionTop3Panel } from './ChapionTop3Panel';
import { ChapionTopPanel } from './ChapionTopPanel';
import { QuizPanel } from './QuizPanel';
import { QuizRecordPanel } from './QuizRecordPanel';

/** What the server tells at other hours. */
const tell = (cmd: string, body: object): void => SysRef.sendNotice(cmd as never, body as never);

const names = ['铜钱落井', '茶馆说书的', '半块钟片', '灯笼漏风', '折柳的浅浅', '半盏渡舟', '松间南枝', '钓雪的剑客'];
const heroes = [200204, 301404, 100404, 100105, 200806, 200706];
/**
 * The names repeat after eight, while cp falls by 900 a step: side(0) has 98,000 and side(3) has
 * 95,300. The botid is negative, from -1 down.
 */
const side = (i: number) => ({
  name: names[i % 8],
  onlyid: 0,
  botid: -1 - i,
  headId: 1001 + i,
  level: 60,
  cp: 98_000 - 900 * i,
  zhenfatype: 1 + (i % 5),
  cards: heroes.map((itemid) => ({ itemid, itemcount: 60 })),
});
/**
 * Pairs sides 2i and 2i + 1, so fight(1) has id 101 and sets side(2) against side(3). By default
 * the left side wins for an even i and the right for an odd one; passing 2 leaves the fight
 * undecided.
 */
const fight = (i: number, winside = i % 2) => ({
  fightid: 100 + i,
  winside,
  roundnum: 7,
  period: 1,
  round: 0,
  left: side(2 * i),
  right: side(2 * i + 1),
});
const bet = { betinfo: { betnum: 50, betside: 0 }, fightinfo: fight(0) };
const chart = (i: number) => ({ ...side(i), bodyId: 1001 + i, championpoint: 90 - 10 * i, fightscore: 98_000 });
const page = () => opened(SysRef.chapionShipManager);

const roll = (layer: BarrageManager): void => {
  layer.openMe();
  layer.start(names.slice(0, 3));
};

export default {
  BarrageManager: () => roll(BarrageManager.getMe()),
  BarrageChild: () => roll(BarrageChild.getMe()),
  ChapionShipField: () => standBattle(65_502_013, SysRef.chapionShipField),
  ChapionOpenPanel: () => {
    stay(ChapionOpenPanel.getMe());
    ChapionOpenPanel.getMe().openMe();
  },
  ChapionQuizPanel: async () => {
    await page();
    tell('16.58', {
      updatetype: 1,
      curbetcoin: 240,
      betinfo: { betinfo: { betnum: 0, betside: 0 }, fightinfo: fight(0, 2) },
    });
    // Carries fightid 100, the id of fight(0) in the message before, so both speak of the same
    // fight.
    tell('16.45', { fightid: 100, attackersideval: 3120, enemysideval: 1980 });
  },
  ChapionRacePanel: () => SysRef.chapionRacePanel.showInfo(fight(1) as never),
  ChapionTop32Panel: async () => {
    await opened(SysRef.chapionTop32Panel);
    // The first five fights have the winners 0, 1, 0, 1, 0; the last two get 2 and are undecided.
    tell('16.51', { period: 1, group: 0, infos: [0, 1, 2, 3, 4, 5, 6].map((i) => fight(i, i < 5 ? i % 2 : 2)) });
  },
  ChapionTop3Panel: () => ChapionTop3Panel.getMe().showPanel([0, 1, 2].map(chart) as never),
  ChapionTopPanel: () => ChapionTopPanel.getMe().showPanel([0, 1, 2].map(chart) as never, 1_782_300_000),
  ChapionReportPanel: () => {
    const record = {
      attackername: names[0],
      enemyname: names[1],
      attackerHeadId: 1001,
      enemyHeadId: 1002,
      attackerlevel: 60,
      enemylevel: 58,
      period: 0,
      round: 3,
      attackerheadframe: 1,
      enemyheadframe: 1,
    };
    // The values become winside and their positions fightid, so the reports have ids 0 to 3 and
    // the last one has no result.
    tell('16.46', { infos: [0, 1, 0, 2].map((winside, fightid) => ({ ...record, winside, fightid })) });
  },
  QuizPanel: () => QuizPanel.getMe().showPanel({ side: 0, count: 240, max: 100, name: names[0], coinType: 7 }),
  QuizRecordPanel: () =>
    QuizRecordPanel.getMe().openPanel({ betinfos: [bet, { ...bet, fightinfo: fight(1, 2) }] } as never),
};
