import type { ManagerBase } from '#game';
import { neighboursOf, SendMsgTools, SysRef } from '#game';

export const guild = neighboursOf<{
  readonly clanManager: ManagerBase;
  readonly myClanData: { readonly ClanName: string; getJobByName(name: string): string };
}>();

const GUILD = 1;
const NO_GUILD = 1543; // 加入宗门后开放

/** Red packets are for members. */
export function mayOpen(): boolean {
  if (!SysRef.funcopenManager.panelCanOpen(GUILD, true)) return false;
  if (!guild.myClanData.ClanName) SendMsgTools.messageLocalText(NO_GUILD);
  return !!guild.myClanData.ClanName;
}
