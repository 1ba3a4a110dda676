/*
 * Puts each view of the contest on the screen with made-up data, so that it can be looked at
 * without a contest going on. The builders camp, side, pairing and log make the bodies, and the
 * entries below hand them to a panel or send them as a message of the server.
 */
import {
  CsChapionOpen,
  CsChapionQuiz,
  CsChapionRacePanel,
  CsChapionRecord,
  CsChapionReport,
  CsChapionTop64,
  SysRef,
  standBattle,
} from '#game';
import { opened } from '#test/walk/opened';
import { stay } from '#test/walk/stay';
import { CsChapionTop } from './CsChapionTop';
import { CsOtherPanel } from './CsOtherPanel';

/** What the server tells on Sunday evenings. */
const tell = (cmd: string, body: object): void => SysRef.sendNotice(cmd as never, body as never);

const heroes = [200204, 301404, 100404, 100105, 200806, 200706];
const names = ['铜钱落井', '茶馆说书的', '半块钟片', '灯笼漏风'];
/**
 * Everything follows from the index, so the same number gives the same person: camp(1) is the
 * second name, with a score of 97,300 and a zhenfatype of 2.
 */
const camp = (i: number) => ({
  robot: false,
  playerinfo: {
    name: names[i % 4],
    onlyid: 3_000_000 + i,
    level: 60,
    fightscore: 98_000 - 700 * i,
    zhenfatype: 1 + (i % 5),
    headid: 1001 + i,
    headframeid: 1,
    fightobjs: heroes.map((cardid, fightpos) => ({ cardid, cardlev: 60, fightpos })),
  },
});
/**
 * Robots get negative ids. As log(i) takes sides 2i and 2i + 1, no two logs share one: log(1) has
 * -3 and -4.
 */
const side = (i: number) => ({ robot: true, ullOnlyId: -1 - i });
const pairing = (roundstage: number, fightId: number) => ({
  stage: 2,
  round: 1,
  group: 1,
  roundstage,
  secVal: 200,
  battleTmpId: 1,
  fightId,
  leftPlayer: camp(0),
  rightPlayer: camp(1),
});
/**
 * The winside runs through 0, 1 and 2, so a list of three or more shows left won, right won and
 * undecided.
 */
const log = (i: number) => ({
  battleTmpId: i + 1,
  stage: 1 + (i % 3),
  round: 1 + i,
  group: 1,
  winside: i % 3,
  fightId: i,
  leftSide: side(2 * i),
  rightSide: side(2 * i + 1),
});

export default {
  CsChapionField: () => standBattle(65_502_036, SysRef.csChapionField),
  CsChapionOpen: () => {
    stay(CsChapionOpen.getMe());
    CsChapionOpen.getMe().showMe(true, 1, 1);
  },
  CsChapionQuiz: () =>
    CsChapionQuiz.getMe().showPanel({
      briefinginfo: pairing(2, 0),
      winside: 2,
      myside: 2,
      leftval: 3120,
      rightval: 1980,
    } as never),
  CsChapionRacePanel: () =>
    CsChapionRacePanel.getMe().showPanel({ briefinginfo: pairing(3, 9), winside: 0, rounds: 7, roundmax: 15 } as never),
  CsChapionTop64: async () => {
    // The panel must be open before the message comes. Its first five bouts are decided in turn
    // for left and right, the last two are still open.
    await opened(CsChapionTop64.getMe());
    tell('31.94', {
      stage: 2,
      group: 1,
      infos: [0, 1, 2, 3, 4, 5, 6].map((i) => ({ ...log(i), winside: i < 5 ? i % 2 : 2 })),
    });
  },
  CsChapionReport: () => CsChapionReport.getMe().showPanel([0, 1, 2, 3].map(log) as never),
  CsChapionRecord: () =>
    CsChapionRecord.getMe().openPanel({
      logs: [0, 1, 2].map((i) => ({ stLog: log(i), side: 0, nVal: 20 + 10 * i })),
    } as never),
  CsChapionTop: () => CsChapionTop.getMe().want(),
  // Asks for type 4, the ranking, instead of handing over rows.
  CsChapionRank: () => SysRef.sendRpcNotice('31.95', { nType: 4 }),
  CsOtherPanel: () => CsOtherPanel.getMe().showMe({ player: camp(0).playerinfo, formationcards: [] } as never),
};
