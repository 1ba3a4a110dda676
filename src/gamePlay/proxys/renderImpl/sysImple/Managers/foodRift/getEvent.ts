import { SysRef } from '#game';
import { FRiftCmd } from './FRiftCmd';

/** Asks for what lies on a place of the floor, with an answer where it wants one. */
export function getEvent(subID: number, eventIndex: number, parm1 = 0, parm2 = 0): void {
  SysRef.fRiftManager.sendRpcNotice(FRiftCmd.REQ_MYTH_EVENT, { monsterId: subID, nIndex: eventIndex, parm1, parm2 });
}
