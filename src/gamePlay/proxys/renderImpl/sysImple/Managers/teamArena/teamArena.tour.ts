import { SysRef, standBattle } from '#game';
import { opened } from '../../../../../../../test/walk/opened';
import { pause } from '../../../../../../../test/walk/waiting';
import { TeamArenaRecordDetailPanel } from './TeamArenaRecordDetailPanel';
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
  TeamArenaField: () => standBattle(65502040, SysRef.teamArenaField),
  TeamArenaHallPanel: ask(TeamQuery.HALL),
  TeamArenaOrderPanel: ask(TeamQuery.MATCH),
  TeamArenaRankPanel: ask(TeamQuery.RANKS),
  TeamArenaRecordPanel: ask(TeamQuery.RECORDS),
  TeamArenaRecordDetailPanel: () => TeamArenaRecordDetailPanel.getMe().openPanel({ infos: [] }),
};
