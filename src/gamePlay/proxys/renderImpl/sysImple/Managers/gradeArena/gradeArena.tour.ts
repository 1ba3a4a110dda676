/*
 * Brings up the arena's windows one by one with invented content, so that each can be looked at
 * without playing up to it. The helpers at the top build sides, fights and matches from a running
 * number, which keeps them different yet the same on each run. Some windows get their data as
 * arguments; others are opened first and then fed by notices, as if the server had spoken, and
 * these wait until they are open.
 */
import { CardFormatType, CardTool, ItemTool, ownDuelist, SysRef, standBattle, Time } from '#game';
import { opened } from '#test/walk/opened';
import { stay } from '#test/walk/stay';
import { pause } from '#test/walk/waiting';
import { CLOSING, TEAMS } from './gradeRules';
import { JZJCT_match } from './JZJCT_match';
import { JZJCTBattleResult } from './JZJCTBattleResult';
import { JZJCTBetTip } from './JZJCTBetTip';
import { JZJCTChapionOpen } from './JZJCTChapionOpen';
import { JZJCTGroupPanel } from './JZJCTGroupPanel';
import { JZJCTGuessPanel } from './JZJCTGuessPanel';
import { JZJCTMatchmaking } from './JZJCTMatchmaking';
import { JZJCTMyracePanel } from './JZJCTMyracePanel';
import { JZJCTSpectators } from './JZJCTSpectators';
import { JZJCTTopPanel } from './JZJCTTopPanel';

/** What the server tells on other days of the week. */
const tell = (cmd: string, body: object): void => SysRef.sendNotice(cmd as never, body as never);

const names = ['s5.铜钱落井', 's7.茶馆说书的', 's3.半块钟片', 's4.灯笼漏风'];
/**
 * Names repeat after four, while ids, ranks and grades go on counting; two sides with the same
 * name are still two people.
 */
const side = (i: number) => ({
  szName: names[i % 4],
  headId: 1001 + i,
  gradeID: 8 + i,
  rank: i + 1,
  playeronlyID: i + 1,
});
const fighters = (from: number, count: number) =>
  CardTool.getCards()
    .slice(from, from + count)
    .map(({ Data }, fightpos) => ({ cardid: Data.cardid, cardlev: Data.lev, fightpos }));
/**
 * For 0, 1 and 2 each side has 2, 4 and 6 heroes, the sizes of the three line-ups, and the winner
 * changes from fight to fight.
 */
const fight = (i: number) => ({
  fightindex: i + 1,
  timetick: 1_782_300_000,
  winside: i % 2,
  rounds: 4,
  roundsmax: 15,
  leftPlayer: { name: names[0], fightscore: 31_200 + i, fightobjs: fighters(0, 2 * i + 2) },
  rightPlayer: { name: names[1], fightscore: 29_800 + i, fightobjs: fighters(6, 2 * i + 2) },
});
/**
 * A match not yet fought has no fight ids and -1 for its winner. Its briefings are filled in all
 * the same.
 */
const cell = (i: number, fought = true) => ({
  belongtype: i % 2,
  period: 3,
  roundid: 1 + (i % 3),
  cellID: i,
  left: side(i),
  right: side(i + 1),
  fightId: fought ? [1, 2, 3] : [],
  infos: [0, 1, 2].map(fight),
  winSide: fought ? i % 2 : -1,
});
/**
 * Stage 3 in its first round, still being prepared. Entries that need another stage spread this
 * and replace the field.
 */
const peak = { peakStatu: 3, peakRound: 1, roundStatu: 1, nextStamp: 0, hasFight: true, hasBet: true };

export default {
  JZJCTFight: () => standBattle(65_502_053, SysRef.jzjctfight),
  JZJCTMatchmaking: () => {
    stay(JZJCTMatchmaking.getMe());
    JZJCTMatchmaking.getMe().showMe(false);
  },
  JZJCT_match: async () => {
    const kinds = new Set<number>();
    // Earlier tours may have given some of them other duties.
    const free = CardTool.getCards().filter((card) => !card.disOper());
    // Keeps the first card of each sign: add returns the set itself, which counts as true, so one
    // pass both notes the sign and lets the card through.
    const cards = free.filter(({ Tpl: { sign } }) => !kinds.has(sign) && kinds.add(sign));
    // Gives each of the three line-ups two cards of its own: the first and second, the third and
    // fourth, the fifth and sixth. No card stands in two of them.
    SysRef.sendRpcNotice('7.20', {
      specialtype: CardFormatType.MULTI_JZJCT_ATK,
      teams: TEAMS.map((belongtype, i) => ({
        cardids: cards
          .slice(2 * i, 2 * i + 2)
          .map(({ OnlyID: cardonlyid }, postype) => ({ cardonlyid, postype, belongtype })),
      })),
    });
    // Leaves the client time to take in the line-ups before the window that needs them opens.
    await pause(500);
    // Late at night nobody is matched.
    if (Time.isSameOrAfter(CLOSING)) Time.sync(Time.nowMs - 3_600_000);
    JZJCT_match.getMe().showMe({ dstRobotId: 20, dstInfo: null, dstDwId: 3 } as never);
  },
  JZJCTBattleResult: () => {
    const result = { oldId: 2, newId: 3, oldVal: 140, newVal: 140, newTmpVal: 31, fightresult: [] };
    // Again 2, 4 and 6 heroes a side; only the middle bout is lost, which fits the win of the
    // whole.
    const bouts = [0, 1, 2].map((i) => ({
      number: i + 1,
      mine: { power: 31_000, heroes: CardTool.getCards().slice(0, 2 * i + 2) },
      win: i !== 1,
      theirs: { power: 28_000, heroes: CardTool.getCards().slice(6, 2 * i + 8) },
    }));
    const outcome = {
      win: true,
      mine: ownDuelist(),
      theirs: { name: names[0], power: 1, look: 1003 },
      bouts,
      record: null,
      gains: ItemTool.splitAsItems('701012_30|701001_3000'),
      moves: [
        { label: '积分', from: 0, to: 22, full: 90 },
        { label: '名次', from: 149, to: 141, isRank: true },
      ],
    };
    JZJCTBattleResult.getMe().showRet(
      result as never,
      outcome,
      () => {},
      () => {},
    );
  },
  JZJCTBetTip: () => JZJCTBetTip.getMe().showPanel({ side: 0, max: 240, count: 240, name: names[0], index: 0 }),
  JZJCTChapionOpen: () => {
    stay(JZJCTChapionOpen.getMe());
    JZJCTChapionOpen.getMe().showMe(true, 184);
  },
  JZJCTGroupPanel: async () => {
    tell('32.10', { ...peak, peakStatu: 4 });
    // The notices below are sent only once the panel is open, so that it is there to receive them.
    await opened(JZJCTGroupPanel.getMe());
    // The quarters are over, and one of the last four.
    const bout = (period: number, roundid: number, i: number, fought = true) => ({
      ...cell(i, fought),
      period,
      roundid,
      cellID: i,
      left: side(2 * i),
      right: side(2 * i + 1),
    });
    // Round 3 of stage 3 is that of the last eight: 0 meets 1, 2 meets 3, 4 meets 5 and 6 meets 7.
    // The winning side alternates from left to right, so 0, 3, 4 and 7 go on.
    tell('32.15', { info: [0, 1, 2, 3].map((i) => bout(3, 3, i)) });
    // Those four are paired here as the tree demands: 0 against 3, won by the right side, and 4
    // against 7, still to be fought.
    const semi = { ...bout(4, 1, 0), left: side(0), right: side(3), winSide: 1 };
    tell('32.15', { info: [semi, { ...bout(4, 1, 1, false), left: side(4), right: side(7) }] });
  },
  JZJCTMyracePanel: async () => {
    JZJCTMyracePanel.getMe().OpenPanel(peak);
    await opened(JZJCTMyracePanel.getMe());
    tell('32.13', { cell: cell(0) });
  },
  JZJCTGuessPanel: async () => {
    await opened(JZJCTGuessPanel.getMe());
    // In seconds, and an hour from the real present, so the countdown has something left whenever
    // the tour is run.
    const endtime = Math.floor(Date.now() / 1000) + 3600;
    tell('32.14', {
      info: cell(0, false),
      leftPoint: 12_400,
      rightPoint: 18_300,
      betSide: -1,
      endtime,
      isvalid: true,
    });
  },
  JZJCTSpectators: () => JZJCTSpectators.getMe().showPanel([0, 1, 2].map(fight) as never),
  JZJCTTopPanel: () =>
    JZJCTTopPanel.getMe().showPanel(
      [0, 1, 2].map((i) => ({ name: names[i], bodyId: 1001 + i, championpoint: 3200 - i })) as never,
      1_782_300_000,
    ),
};
