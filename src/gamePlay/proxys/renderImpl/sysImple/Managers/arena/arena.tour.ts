/*
 * Leads to the arena's windows by name, through a battle, a request or the manager.
 */
import { SysRef, standBattle } from '#game';
import { opened } from '#test/walk/opened';
import { ArenaQuery } from './ArenaCmd';

const ask = (querytype: number) => SysRef.sendRpcNotice('16.6', { querytype });
/**
 * The manager has to be open before it is asked; true asks for the worship window, false for the
 * ranking.
 */
const press = async (name: 'btnRank' | 'btnWorship'): Promise<void> => {
  await opened(SysRef.arenaManager);
  SysRef.arenaManager.askRanks(name === 'btnWorship');
};

export default {
  ArenaField: () => standBattle(65502003, SysRef.arenaField),
  ArenaChaRecord: () => ask(ArenaQuery.RECORDS),
  ArenaRankPanel: () => press('btnRank'),
  ArenaTop3Panel: () => press('btnWorship'),
};
