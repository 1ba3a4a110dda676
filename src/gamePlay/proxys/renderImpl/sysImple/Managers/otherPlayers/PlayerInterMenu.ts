import { GameAction, isWanted, ManagerBase, MyLogicData, RTTool, SendMsgTools, StrTools, SysRef } from '#game';
import type { Int64 } from '#netData';
import type { Duel } from './DuelCus';
import { neighbours } from './neighbours';
import type { Observed } from './ObsCus';
import { PartnerPanel } from './PartnerPanel';

/** Duels that can be played again. */
const KEPT = 100;
/** Where the chat has news that nobody said. */
const NEWS = 991;
const RESULT = 1438; // &0&向&1&发起切磋，&2&获胜
const WATCH = 988; // 查看录像
const GONE = 1444; // 该录像已过期
const GREEN = '#489e0b';
/** Any target, any time. */
const ANY = -1;

/** Names a duel: whoever challenged, whom, and when. */
interface DuelKey {
  readonly attId?: Int64;
  readonly tarId?: Int64;
  readonly fighttime?: number;
}

/** Shows the player that was asked for, and keeps the duels among players. */
export class PlayerInterMenu extends ManagerBase {
  /** The oldest first. */
  fightInfo: readonly Duel[] = [];
  /** Whom the player looks at. */
  playerInfo: object | null = null;

  protected override initManager(): void {
    this.follow({ '2.17': this._show, '29.22': this._fought });
    GameAction.bind(GameAction.eActionID.friendDuel, (key) => this.playbackVedio(key, true));
  }

  open4Player(playerInfo: { readonly dwOnlyId: Int64 }): void {
    this.playerInfo = playerInfo;
    SysRef.othersManager.reqTargetInfo(playerInfo.dwOnlyId);
  }

  /** The newest duel of this challenger. */
  getfightInfo(attId: Int64, tarId: Int64 = ANY, time = ANY): Duel | null {
    const fits = ({ attonlyid, fightrecord, taronlyid }: Duel): boolean =>
      `${attonlyid}` === `${attId}` &&
      (tarId === ANY || `${taronlyid}` === `${tarId}`) &&
      (time === ANY || !fightrecord || fightrecord.fighttime === time);
    return (Number(attId) && this.fightInfo.findLast(fits)) || null;
  }

  /** The key also comes out of links: "challenger_target_time". */
  playbackVedio(request: string | DuelKey, showTip = false): void {
    const { attId, fighttime, tarId } = typeof request === 'string' ? keyOf(request) : request;
    const duel = this.getfightInfo(attId || 0, Number(tarId) ? tarId : ANY, fighttime || ANY);
    if (duel?.fightrecord) SysRef.combatChlgManager.handleChlgCombat(duel.fightrecord, true);
    else if (showTip) SendMsgTools.messageLocalText(GONE);
  }

  private _show({ displayInfo, errorcode }: Observed): void {
    const panel = PartnerPanel.getMe();
    if (errorcode || !displayInfo) SendMsgTools.msgByOper('2.17', errorcode || 1);
    else if (isWanted('2.16', panel)) panel.showPanel({ displayInfo });
  }

  private _fought(duel: Duel): void {
    SendMsgTools.msgByOper('29.22', duel.thecode);
    // Whom the player avoids can't get at them by duels.
    if (duel.thecode || neighbours.friendManager?.isBlocked(duel.attonlyid)) return;
    this.fightInfo = [...this.fightInfo, duel].slice(-KEPT);
    const { attonlyid, fightrecord, tardisplayinfo, taronlyid } = duel;
    const [challenger, target] = [fightrecord?.attackername, tardisplayinfo?.simpleinfo?.myname].map((name) =>
      StrTools.foreignText(name ?? ''),
    );
    const text = StrTools.getLocalText(RESULT, [challenger, target, fightrecord?.win ? challenger : target]);
    const link = RTTool.linkStr(
      RTTool.cStr(StrTools.getLocalText(WATCH), GREEN),
      `${GameAction.eActionID.friendDuel}?${attonlyid}_${taronlyid}_${fightrecord?.fighttime ?? 0}`,
    );
    SysRef.sendCall('addNotice2Chat', { notice: { btChatType: NEWS, szChatMsg: `${text}&nbsp;${link}` } });
    if (fightrecord && `${attonlyid}` === `${MyLogicData.roleOnlyId}`)
      SysRef.combatChlgManager.handleChlgCombat(fightrecord);
  }
}

function keyOf(link: string): DuelKey {
  const [attId, tarId, time] = link.split('_');
  return { attId, tarId, fighttime: Number(time) };
}
