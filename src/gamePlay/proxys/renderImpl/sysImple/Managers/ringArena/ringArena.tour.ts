import { SysRef, standBattle, TplTable } from '#game';
import { opened } from '#test/walk/opened';
import { pause, until } from '#test/walk/waiting';
import { CSArenaBotTpl } from './CSArenaBotTpl';
import { CSArenaCmd } from './CSArenaCmd';
import { CSArenaObsTip } from './CSArenaObsTip';
import { CSArenaRetPanel } from './CSArenaRetPanel';
import { RecTip } from './RecTip';

/** A challenge of somebody who is shown, whose fights are skipped. */
const fight = async (): Promise<void> => {
  const { csArenaManager } = SysRef;
  await opened(csArenaManager);
  const { listModel } = csArenaManager.uiLoader!.view!;
  await until(() => listModel.array.length);
  const [{ botid }] = listModel.array;
  CSArenaObsTip.getMe().skip = true;
  SysRef.sendRpcNotice('31.3', { querytype: CSArenaCmd.TYPE_FIGHT, parm2: botid });
};

/** The server tells of the series a little later. */
async function recorded(): Promise<void> {
  await until(() => SysRef.csArenaManager.records.length);
}

export default {
  CSArenaField: () => standBattle(65502021, SysRef.csArenaField),
  CSArenaObsTip: () => {
    const bot = TplTable.getTbl(CSArenaBotTpl).getTplInfo(-60)!;
    CSArenaObsTip.getMe().open({ bot, rank: 1, point: bot.rank });
  },
  CSArenaRetPanel: fight,
  RecsTip: async () => {
    await fight();
    await pause(500);
    CSArenaRetPanel.getMe().closeMe();
    const { csArenaManager } = SysRef;
    await opened(csArenaManager);
    await recorded();
    csArenaManager.showRecords();
  },
  RecTip: async () => {
    await fight();
    await pause(500);
    CSArenaRetPanel.getMe().closeMe();
    await opened(SysRef.csArenaManager);
    await recorded();
    RecTip.getMe().open(SysRef.csArenaManager.records[0]);
  },
};
