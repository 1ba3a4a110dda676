/*
 * Keeps the player's own teams as entries that the list on the map can show directly. build()
 * makes them from the server's full account, apply() changes one of them in place when a single
 * state arrives, and setQiangDiLaiXi() adds or removes warnings of approaching enemies. The
 * entries are shared with whoever calls getMapTeamArr(), so a change made there shows here, too.
 * It also tests whether a team may be sent, opens the tips for tired and fallen ones, and holds
 * the latest lines about victories in a row.
 */
import type { AnyCard, ThreeRealmsBaseTpl } from '#game';
import {
  CardTool,
  nameOfSect,
  QueueType,
  StrTools,
  SysRef,
  TeamStatus,
  ThreeRealmsInfo,
  ThreeRealmsOtherData,
  ThreeRealmsTools,
} from '#game';
import type { Int64 } from '#netData';
import { FortManager } from './FortManager';
import { getMoveTime } from './Marches';
import type { OwnTeam, SeenTeam, TeamState } from './messages';
import { onlyIdOf } from './RoleData';
import { spotOf } from './roads';

const WHOLE = 10_000;
const COMING = 1025; // &0&的第&1&队正在来袭
const TEAM = 1026; // &0&队
const TIRED = 68212000;
const FALLEN = 68212001;
const FEED = 68202033; // 喂饱队伍
const REVIVE = 68202034; // 点灯引魂
/** Victories in a row that are worth a line. */
const MANY = 2;
/** Lines that there are. */
const LINES = 4;
/**
 * A team in one of these states can't be given a new goal; mapTeamCanSelected() accepts all
 * others.
 */
const busy: readonly number[] = [TeamStatus.TS_MOVING, TeamStatus.TS_FIGHTING, TeamStatus.TS_DEAD];

interface Alert {
  readonly onlyID: string;
  readonly sectName: string;
  readonly data: SeenTeam | null;
}

/** One of the player's teams. */
export interface TeamEntry {
  /**
   * The race's own row, null while no race is known; stamina is then divided by 1.
   */
  readonly baseTpl: ThreeRealmsBaseTpl | null;
  readonly serverInfo: OwnTeam;
  /** Its number. */
  readonly index: number;
  /** Shares, 0 to 1. */
  hpValue: number;
  stamValue: number;
  /**
   * Stamina as the server counts it. This is what gets compared with the cost of a march, while
   * stamValue is only for display.
   */
  stamRealValue: number;
  status: number;
  strongholdID: number;
  queue: number;
  /** Ms until it arrives. */
  lastTime: number;
  teamStatusSync: TeamState | null;
  readonly card: AnyCard;
  readonly cardName: string;
  /** Enemies on their way to where it stands. */
  qiangDiLaiXiArr: readonly Alert[];
}

/** The player's own teams, as their list on the map shows them. */
export class OwnTeams {
  private _mapTeamArr: readonly TeamEntry[] = [];
  private _kills: readonly { readonly text: string }[] = [];
  /** The list waits for a choice: alerts would only disturb. */
  blackZheZhaoVis: () => boolean = () => false;

  getMapTeamArr(): readonly TeamEntry[] {
    return this._mapTeamArr;
  }
  clear(): void {
    this._mapTeamArr = [];
  }

  /** Anew from what the server says; alerts stay. */
  build(teams: readonly OwnTeam[]): void {
    // An empty list changes nothing here; clear() is the way to empty it.
    if (!teams.length) return;
    const before = this._mapTeamArr;
    // Entries are matched by position, so alerts and the last state pass to the new entry with the
    // same index. Call clear() first when they must not survive.
    this._mapTeamArr = teams.map((team, i) => entryOf(team, i, before[i]));
  }

  apply(state: TeamState, earlier?: TeamEntry): void {
    // The server's teamID is the position in the list, which build() has stored as index.
    const entry = this._mapTeamArr.find(({ index }) => index === state.teamID);
    if (!entry) return;
    const { param1, param2, queue, strongholdID, teamStatus } = state;
    if (teamStatus === TeamStatus.TS_MOVING)
      entry.lastTime = marchTime({ x: Number(param1), y: Number(param2) }, strongholdID);
    // This must come before the new strongholdID is assigned below: a team with another goal loses
    // its alerts, and that shows only while the entry still has the old one.
    if (earlier) entry.qiangDiLaiXiArr = earlier.qiangDiLaiXiArr;
    else if (strongholdID !== entry.strongholdID) entry.qiangDiLaiXiArr = [];
    Object.assign(entry, { teamStatusSync: state, status: teamStatus, queue, strongholdID });
    if (teamStatus === TeamStatus.TS_DEAD) entry.hpValue = 0;
  }

  /** An enemy's team has set off, or does something else now. */
  setQiangDiLaiXi(roleID: Int64, teamID: number, strongholdID: number, teamStatus = -1): void {
    const onlyID = onlyIdOf(roleID, teamID);
    const manager = FortManager.getMe();
    const role = manager.getRoleDicByOnlyId(onlyID);
    // Teams of the player's guild raise no alert. A team that isn't known yet goes on, since its
    // guild can't be told.
    if (role && Number(role.sectID) === ThreeRealmsInfo.clanID) return;
    const fort = manager.getFortDicById(strongholdID);
    const isComing = teamStatus === TeamStatus.TS_MOVING;
    // True when exactly one side of the fort has teams: 3 against 0 counts, 3 against 2 or 0
    // against 0 doesn't, nor does a fort that isn't found.
    const isOneSided = !!fort?.rolesLeft.size !== !!fort?.rolesRight.size;
    // Only new alerts depend on the sides. Any other status goes on, because the loop has to
    // remove the enemy's old alert.
    if (isComing && !isOneSided) return;
    for (const entry of this._mapTeamArr) {
      // The list without this enemy. It serves both to remove the alert and to see whether there
      // was one, so nobody is listed twice.
      const others = entry.qiangDiLaiXiArr.filter((alert) => alert.onlyID !== onlyID);
      const isListed = others.length < entry.qiangDiLaiXiArr.length;
      if (this.blackZheZhaoVis() || entry.status === TeamStatus.TS_DEAD) entry.qiangDiLaiXiArr = [];
      else if (!isComing || entry.strongholdID !== strongholdID) entry.qiangDiLaiXiArr = others;
      else if (!isListed && entry.queue !== QueueType.QT_DESTINATION) {
        const data = role?.data ?? null;
        const who = data?.sectName && nameOfSect(data.sectName, data.sectID);
        // Without a known name the text stays empty, but the alert still counts towards the number
        // on the team's cell. Teams count from 0, so teamID 1 is shown as 2.
        const sectName = who ? StrTools.getLocalText(COMING, [who, data.teamID + 1]) : '';
        entry.qiangDiLaiXiArr = [...others, { onlyID, sectName, data }];
      }
    }
  }

  // --- Sending them
  mapTeamCanSelected(status: number): boolean {
    return !busy.includes(status);
  }

  isHaveEnoughStamByTeamInfo({ baseTpl, stamRealValue }: TeamEntry): boolean {
    const featureData = ThreeRealmsInfo.enterBattleInfo?.featureData ?? [];
    const cost = ThreeRealmsTools.affectViewBySeasonId('stamCostValue', { tpl: baseTpl ?? undefined, featureData });
    return stamRealValue >= cost;
  }

  openThreeRealmsRecoverTips(entry: TeamEntry): void {
    const { index: teamId, stamRealValue } = entry;
    const title = StrTools.getLocalText(FEED);
    SysRef.threeRealmsFeedTip.open({ title, teamId, stringId: TIRED, stamValue: stamRealValue, value: entry });
  }

  /** Lights the way back for one that has fallen. */
  openRevival(entry: TeamEntry): void {
    const { index: teamId, stamRealValue: stamValue } = entry;
    const title = StrTools.getLocalText(REVIVE);
    SysRef.threeRealmsReviveTip.open({ title, teamId, stringId: FALLEN, stamValue, value: entry });
  }

  // --- Who wins again and again
  tellCombo(text: string, combo: number): boolean {
    if (combo < MANY) return false;
    // The newest comes first, and a fifth line pushes out the oldest.
    this._kills = [{ text }, ...this._kills].slice(0, LINES);
    return true;
  }
  getMoreKillsArr(): readonly { readonly text: string }[] {
    return this._kills;
  }
  clearKillsArr(): void {
    this._kills = [];
  }
}

function entryOf(serverInfo: OwnTeam, index: number, before?: TeamEntry): TeamEntry {
  const { heroes, position, queue, stamina, status, strongholdID } = serverInfo;
  const baseTpl = ThreeRealmsOtherData.race;
  // A team without heroes gets a card with ID 0 instead of failing.
  const card = CardTool.genCard(heroes[0]?.cardID ?? 0, 0);
  // Summed here and divided below by WHOLE for each hero: 10000 and 5000 make 15000 of 20000, so
  // hpValue is 0.75. With no heroes the divisor still counts one, which gives 0.
  const life = heroes.reduce((sum, { lifeValue }) => sum + lifeValue, 0);
  const isMoving = status === TeamStatus.TS_MOVING;
  const { x = 0, y = 0 } = position ?? {};
  return {
    baseTpl,
    serverInfo,
    index,
    status,
    strongholdID,
    queue,
    card,
    stamRealValue: stamina,
    hpValue: life / (WHOLE * Math.max(1, heroes.length)),
    stamValue: stamina / (baseTpl?.initStamina || 1),
    lastTime: isMoving ? marchTime({ x, y }, strongholdID) : 0,
    teamStatusSync: before?.teamStatusSync ?? null,
    cardName: StrTools.getLocalText(TEAM, [card.Tpl?.name ?? '']),
    qiangDiLaiXiArr: before?.qiangDiLaiXiArr ?? [],
  };
}

function marchTime(from: { readonly x: number; readonly y: number }, fortId: number): number {
  const row = ThreeRealmsInfo.getFortTplById(fortId);
  const featureData = ThreeRealmsInfo.enterBattleInfo?.featureData ?? [];
  // A fort without a row gives 0, as if the team had arrived.
  return row ? getMoveTime(from, spotOf(row.fortPos), { featureData, sectID: ThreeRealmsInfo.clanID }) : 0;
}
