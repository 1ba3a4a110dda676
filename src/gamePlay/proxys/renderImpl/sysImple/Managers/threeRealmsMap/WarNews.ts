/*
 * Turns messages about the war into what the player reads: a running line and a ribbon when a fort
 * changes hands, a ribbon for each result of an own fight, and a list of winning streaks that
 * fades. Fights need two messages: the beginning stores the opponent's name in _foes, and the end
 * looks it up there by the same role. showNotice compares with the holder that FortManager still
 * has, so it must run before the new one is stored. The ribbons are shared static state, which
 * clear empties along with the line.
 */
import { Tween } from '#engine';
import {
  FightNews,
  FightResultType,
  isOwnRole,
  nameOfSect,
  StrTools,
  ThreeRealmsInfo,
  ThreeRealmsOtherData,
} from '#game';
import type { Receives } from '#netData';
import { Logger } from '#src/kelto/tools/log/Logger';
import type { xianmengditu1UI } from '#views';
import { FortManager } from './FortManager';
import type { Stronghold, TeamState } from './messages';
import { NoticeLine } from './NoticeLine';
import type { OwnTeams } from './OwnTeams';
import { onlyIdOf } from './RoleData';
import { ThreeRealmsSendMsgTools as Notices } from './ThreeRealmsSendMsgTools';

const COMBO = 68212002; // &0& 连胜&1&场
const WHITE = '#FFFFFF';
/** Ms that the list of victories stays. */
const KILLS_STAY = 3000;
/** Ms in which it fades. */
const KILLS_FADE = 600;

/** What the map tells of the war: forts that change hands, how the player's fights go, and who wins again and again. */
export class WarNews {
  private readonly _line: NoticeLine;
  /** Names of those whom the player's teams fight, by role. */
  private readonly _foes = new Map<string, string>();

  constructor(
    private readonly _ui: Pick<xianmengditu1UI, 'boxNotice' | 'htmlNotice' | 'moreKillsList'>,
    private readonly _teams: OwnTeams,
  ) {
    this._line = new NoticeLine(_ui);
  }

  clear(): void {
    this._line.hide();
    Notices.clearAllMessage();
  }

  /** A fort gets another holder: before that is written down. */
  showNotice({ ID, sectID, sectName }: Stronghold): void {
    const row = ThreeRealmsInfo.getFortTplById(ID);
    const before = Number(FortManager.getMe().getFortDicById(ID)?.info.sectID ?? 0);
    // Silent when the fort falls to nobody (0) or when its holder stays the same.
    if (!Number(sectID) || Number(sectID) === before) return;
    // Only forts with a noticeId get the running line; the ribbon below depends on the two names
    // alone.
    if (row?.noticeId) this._line.show(StrTools.toStr(row.noticeId, [StrTools.foreignText(sectName), row.fortName]));
    if (!row?.fortName || !sectName) {
      Logger.getMe().warn(`noticeId or fortName is null ${ID}`, this);
      return;
    }
    const side = (name: string) => ({ str: `【${name}】`, color: WHITE });
    Notices.messageOccupy(2, side(nameOfSect(sectName, sectID)), side(row.fortName));
  }

  /** How the player's own fights begin and end. */
  airingMessage({ param1, param2, param3, roleID, teamID }: TeamState): void {
    if (!ThreeRealmsOtherData.race || !isOwnRole(roleID)) return;
    const foe = `${param3}`;
    if (Number(param1) === FightNews.BEGINS) this._meet(foe, ThreeRealmsOtherData.race.teamNum);
    else if (Number(param1) === FightNews.ENDS) this._tellResult(this._foes.get(foe), teamID, Number(param2));
  }

  private _meet(foe: string, teams: number): void {
    // The message names only the role, while FortManager knows single teams. So an id is built for
    // each possible team, with 3 teams for 0, 1 and 2, and the first one that yields a name wins.
    const ids = Array.from({ length: teams }, (_, i) => onlyIdOf(foe, i));
    const name = ids.map((id) => FortManager.getMe().getRoleDicByOnlyId(id)?.roleName).find(Boolean);
    if (!name) Logger.getMe().warn('未找到敌方小队名字', this);
    else if (!this._foes.has(foe)) this._foes.set(foe, name);
  }

  private _tellResult(foe: string | undefined, teamID: number, result: number): void {
    // Without a stored name, for instance when the beginning was missed, the result is dropped
    // silently.
    if (!foe) return;
    const own = this._teams.getMapTeamArr().find(({ index }) => index === teamID);
    if (!own) {
      Logger.getMe().warn('编队设置有问题', this);
      return;
    }
    const isEven = FightResultType.isFlat(result);
    const names = [own.cardName, foe].map((str) => ({ str, color: WHITE }));
    // The winner stands on the left: after a defeat [own, foe] becomes [foe, own]. A draw keeps
    // the own team first and gets another ribbon through bg.
    const [left, right] = isEven || FightResultType.isWin(result) ? names : names.toReversed();
    Notices.message(1, left, right, isEven ? { bg: 1 } : {});
  }

  updateBattleResult({ combo, nickName, sectID }: Receives['5.10']): void {
    const text = StrTools.getLocalText(COMBO, [nameOfSect(nickName, sectID), combo]);
    if (this._teams.tellCombo(text, combo)) this.freshMoreKillsList(true);
  }

  freshMoreKillsList(fades = false): void {
    const { moreKillsList } = this._ui;
    // A fade still waiting from the last victory would otherwise take the fresh list away too
    // early.
    Tween.clearAll(moreKillsList);
    moreKillsList.array = [...this._teams.getMoreKillsArr()];
    // A finished fade leaves alpha at 0 while visible stays true, so both are set anew. With fades
    // the list is full for 3000 ms and gone at 3600; without, it stays.
    moreKillsList.alpha = 1;
    moreKillsList.visible = moreKillsList.array.length > 0;
    if (fades) Tween.to(moreKillsList, { alpha: 0 }, KILLS_FADE, { delay: KILLS_STAY });
  }
}
