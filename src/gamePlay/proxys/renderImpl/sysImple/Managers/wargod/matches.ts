import { SendMsgTools, SysRef, Texts } from '#game';
import type { Pairing } from './pairing';
import { recordsOf } from './pairing';
import { SubPeriod } from './tournamentRules';
import { WgBattleRecTip } from './WgBattleRecTip';
import { WgBattleVsTip } from './WgBattleVsTip';

/** Who has won, as players may know it: while a round is fought, nobody does. */
export function knownWinner(pairing: Pairing | null | undefined): number {
  const { belongtype = 0, period, roundindex } = pairing?.info ?? {};
  const { wbInfoManager } = SysRef;
  const now = wbInfoManager.getRoundInfo(belongtype);
  const isFought =
    now?.subperiod === SubPeriod.FIGHT && period === wbInfoManager.period && roundindex === now.roundindex;
  return isFought ? -1 : (pairing?.winside ?? -1);
}

/** Shows the games of a match, or before them both line-ups. */
export function lookAtMatch(pairing: Pairing | null | undefined): void {
  const { info, p1, p2 } = pairing ?? {};
  if (!info) return;
  const winside = knownWinner(pairing);
  const fightids = recordsOf(info);
  if (!p1 || !p2) SendMsgTools.messageLocalText(Texts.NO_PAIR_YET);
  else if (winside < 0 || !fightids.length) WgBattleVsTip.getMe().open({ ...pairing!, winside });
  else {
    const [left, right] = info.playerinfos;
    WgBattleRecTip.getMe().open({ p1: left, p2: right, fightids, info });
  }
}
