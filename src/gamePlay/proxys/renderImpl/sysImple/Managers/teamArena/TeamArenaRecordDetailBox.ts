/*
 * Turns the details of a fight into the entry that RecordBox shows, and starts its replay by
 * fightId. entryOf is the way in: it builds fighters, words and ranks for both sides through the
 * helpers below, which take a robot's data from its table row and a player's from the message.
 */
import type { RecordEntry, RecordedHero } from '#game';
import { FightType, MyLogicData, OperType, RecordBox, StrTools, SysRef, setTexts } from '#game';
import type { Int64, pbDisPlayFormationSingle, pbTeamRaceFightSide, pbTeamRaceRecordDetail } from '#netData';
import { TeamArenaRobotTpl } from './TeamArenaRobotTpl';

/** A fight of a match, as records show it. */
interface TeamRecord extends RecordEntry {
  readonly fightId: Int64;
  /** Their places in the ranking; 0 or less is none. */
  readonly ranks: readonly [left: number, right: number];
}

const RANKED = 1358; // 第&0&名

export class TeamArenaRecordDetailBox extends RecordBox<TeamRecord> {
  override set dataSource(entry: TeamRecord) {
    super.dataSource = entry;
    if (!entry) return;
    const [labRank1, labRank2] = entry.ranks.map((rank) => (rank > 0 ? StrTools.getLocalText(RANKED, [rank]) : ''));
    setTexts(this.nodes, { labRank1, labRank2 });
  }
  /**
   * A class that defines just the setter hides the inherited getter, and onPlay and onData would
   * then read undefined.
   */
  override get dataSource(): TeamRecord {
    return super.dataSource;
  }

  override onPlay(): void {
    SysRef.videoManager.replay(FightType.TEAM_ARENA, this.dataSource.fightId, OperType.TEAM_ARENA);
  }

  override onData(): void {
    SysRef.videoManager.replay(FightType.TEAM_ARENA, this.dataSource.fightId, OperType.STATUS);
  }
}

export function entryOf(detail: pbTeamRaceRecordDetail): TeamRecord {
  const { doTime: time, fightId, formationdetail, leftInfo, rightInfo, roundVal: id, winSide } = detail;
  const { left = [], right = [] } = formationdetail ?? {};
  const carobjs = [...fightersOf(leftInfo, left, true), ...fightersOf(rightInfo, right, false)];
  const words = [whoIs(leftInfo), whoIs(rightInfo)] as const;
  const ranks = [rankOf(leftInfo), rankOf(rightInfo)] as const;
  // A winSide of 1 means that the right side won; other values count as a win for the left.
  const info = { win: winSide !== 1, rounds: 0, carobjs, z1: leftInfo?.zhenfatype, z2: rightInfo?.zhenfatype };
  return { id, time, fightId, words, ranks, info };
}

/** "s1.守钟人 7.7万" */
function whoIs(side: pbTeamRaceFightSide | null): string {
  const row = robotOf(side);
  const name = row?.name ?? StrTools.nameWithZone(side?.name ?? '', `${side?.onlyid}`);
  return `${name} ${StrTools.getCurrencyStr(row?.cp ?? Number(side?.fightscore ?? 0))}`;
}

const rankOf = (side: pbTeamRaceFightSide | null): number => (robotOf(side) ? 0 : (side?.racerank ?? 0));

/**
 * Negative ids belong to robots. A missing side gives NaN, which is not below 0, and so ends as
 * null like a player.
 */
const robotOf = (side: pbTeamRaceFightSide | null): TeamArenaRobotTpl | null =>
  Number(side?.onlyid) < 0 ? TeamArenaRobotTpl.queryByID(`${side?.onlyid}`) : null;

function fightersOf(
  side: pbTeamRaceFightSide | null,
  shown: readonly pbDisPlayFormationSingle[],
  isplayerteam: boolean,
): RecordedHero[] {
  const row = robotOf(side);
  if (row)
    return StrTools.splitAsInts(row.fmt).map(([cardid, cardpos]) => ({
      cardid,
      cardpos,
      cardlev: row.level,
      isplayerteam,
    }));
  const isOthers = `${side?.onlyid}` !== `${MyLogicData.roleOnlyId}`;
  // The index i is that of the unfiltered list, because shown runs parallel to fightobjs. Dropping
  // empty or unplaced heroes beforehand would give the later ones somebody else's looks.
  return (side?.fightobjs ?? []).flatMap(({ cardid, cardlev, fightpos: cardpos }, i) => {
    if (!cardid || cardpos < 0) return [];
    // The player's own heroes get no display, nor do heroes without shown data.
    const display = isOthers && shown[i]?.cardid ? { ...shown[i], onlyid: side!.onlyid } : undefined;
    return [{ cardid, cardlev, cardpos, isplayerteam, display }];
  });
}
