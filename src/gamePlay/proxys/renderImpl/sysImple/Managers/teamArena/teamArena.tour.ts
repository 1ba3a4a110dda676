/*
 * Opens each panel of the arena for a walk through the screens, under the name of its class. Some
 * panels are reached by a query and count as open once the answer has come. Others get made-up
 * data directly, built from robots and the player's own cards, so they depend on no match that was
 * really played.
 */
import type { ManagerBase } from '#game';
import { CardTool, MyLogicData, ownDuelist, SysRef, standBattle, TplTable } from '#game';
import { opened } from '#test/walk/opened';
import { until } from '#test/walk/waiting';
import { TeamArenaBattleRwdPanel } from './TeamArenaBattleRwdPanel';
import { TeamArenaHallPanel } from './TeamArenaHallPanel';
import { TeamArenaOrderPanel } from './TeamArenaOrderPanel';
import { TeamArenaRankPanel } from './TeamArenaRankPanel';
import { TeamArenaRecordDetailPanel } from './TeamArenaRecordDetailPanel';
import { TeamArenaRecordPanel } from './TeamArenaRecordPanel';
import { TeamArenaRobotTpl } from './TeamArenaRobotTpl';
import { TeamQuery } from './teamRules';

/** The server's answer opens them. */
const ask = (query: number, panel: { getMe(): Pick<ManagerBase, 'isOpen'> }) => async (): Promise<void> => {
  // The arena has to be open before the query goes out.
  await opened(SysRef.teamArenaManager);
  SysRef.teamArenaManager.query(query);
  await until(() => panel.getMe().isOpen);
};

export default {
  TeamArenaBattleRwdPanel: () => {
    const theirs = { name: '白鹭停桨', power: 1, look: 1003 };
    // A rank improves as it falls, from 58 to 52, while points improve as they rise. The flag
    // isRank tells the two apart.
    const moves = [
      { label: '积分', from: 110, to: 130 },
      { label: '名次', from: 58, to: 52, isRank: true },
    ];
    const outcome = { win: true, mine: ownDuelist(), theirs, moves, gains: [], bouts: [], record: null };
    const nothing = (): void => {};
    TeamArenaBattleRwdPanel.getMe().showPoints(110, 130, outcome, nothing, nothing);
  },
  TeamArenaField: () => standBattle(65502040, SysRef.teamArenaField),
  TeamArenaHallPanel: ask(TeamQuery.HALL, TeamArenaHallPanel),
  // Matches are made by day only.
  TeamArenaOrderPanel: () => {
    // Six robots make two sides: the first three stand on the left, the other three on the right.
    const robots = TplTable.getTbl(TeamArenaRobotTpl).getFlattenList().slice(0, 6);
    const entries = robots.map(({ id }) => ({ hide: false, robot: true, mixonlyid: Number(id), info: null }));
    const order = { onlyId: 1, teamId: 1, secval: 30 };
    TeamArenaOrderPanel.getMe().openPanel({
      ...order,
      leftInfos: entries.slice(0, 3),
      rightInfos: entries.slice(3),
    } as never);
  },
  TeamArenaRankPanel: ask(TeamQuery.RANKS, TeamArenaRankPanel),
  TeamArenaRecordPanel: ask(TeamQuery.RECORDS, TeamArenaRecordPanel),
  TeamArenaRecordDetailPanel: () => {
    // Five robots and the player's own entry fill the six places of three fights.
    const robots = TplTable.getTbl(TeamArenaRobotTpl).getFlattenList().slice(0, 5);
    const [a, b, c, d, e] = robots.map(({ id }) => ({ onlyid: id }));
    const heroes = CardTool.getCards().slice(0, 6);
    // The index serves as the position, so six cards take 0 to 5.
    const fightobjs = heroes.map(({ CardID: cardid, Level: cardlev }, fightpos) => ({ cardid, cardlev, fightpos }));
    const own = { onlyid: 7, name: '渡口阿苇', fightscore: 256_000, zhenfatype: 2, racerank: 12, fightobjs };
    // The winning side alternates with the index, 0, 1, 0, so both outcomes can be seen in one
    // list.
    const fight = (leftInfo: unknown, rightInfo: unknown, i: number) => ({
      leftInfo,
      rightInfo,
      fightId: i + 1,
      formationdetail: null,
      doTime: MyLogicData.data.srvSysSec,
      roundVal: i + 1,
      winSide: i % 2,
    });
    const infos = [fight(own, d, 0), fight(b, e, 1), fight(a, c, 2)];
    TeamArenaRecordDetailPanel.getMe().openPanel({ infos } as never);
  },
};
