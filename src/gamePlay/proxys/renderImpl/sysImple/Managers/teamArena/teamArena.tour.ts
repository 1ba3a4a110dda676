import { ownDuelist, SysRef, standBattle, TplTable } from '#game';
import { opened } from '#test/walk/opened';
import { pause } from '#test/walk/waiting';
import { TeamArenaBattleRwdPanel } from './TeamArenaBattleRwdPanel';
import { TeamArenaOrderPanel } from './TeamArenaOrderPanel';
import { TeamArenaRecordDetailPanel } from './TeamArenaRecordDetailPanel';
import { TeamArenaRobotTpl } from './TeamArenaRobotTpl';
import { TeamQuery } from './teamRules';

const ask =
  (...queries: number[]) =>
  async (): Promise<void> => {
    await opened(SysRef.teamArenaManager);
    for (const query of queries) {
      SysRef.teamArenaManager.query(query);
      await pause(300);
    }
  };

export default {
  TeamArenaBattleRwdPanel: () => {
    const theirs = { name: '白鹭停桨', power: 1, look: 1003 };
    const moves = [
      { label: '积分', from: 110, to: 130 },
      { label: '名次', from: 58, to: 52, isRank: true },
    ];
    const outcome = { win: true, mine: ownDuelist(), theirs, moves, gains: [], bouts: [], record: null };
    const nothing = (): void => {};
    TeamArenaBattleRwdPanel.getMe().showPoints(110, 130, outcome, nothing, nothing);
  },
  TeamArenaField: () => standBattle(65502040, SysRef.teamArenaField),
  TeamArenaHallPanel: ask(TeamQuery.HALL),
  // Matches are made by day only.
  TeamArenaOrderPanel: () => {
    const robots = TplTable.getTbl(TeamArenaRobotTpl).getFlattenList().slice(0, 6);
    const entries = robots.map(({ id }) => ({ hide: false, robot: true, mixonlyid: Number(id), info: null }));
    const order = { onlyId: 1, teamId: 1, secval: 30 };
    TeamArenaOrderPanel.getMe().openPanel({
      ...order,
      leftInfos: entries.slice(0, 3),
      rightInfos: entries.slice(3),
    } as never);
  },
  TeamArenaRankPanel: ask(TeamQuery.RANKS),
  TeamArenaRecordPanel: ask(TeamQuery.RECORDS),
  TeamArenaRecordDetailPanel: () => TeamArenaRecordDetailPanel.getMe().openPanel({ infos: [] }),
};
