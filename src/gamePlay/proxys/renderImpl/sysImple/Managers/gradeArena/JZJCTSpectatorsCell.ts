import type { RecordEntry } from '#game';
import { RecordBox, recordedOf, StrTools, SysRef, Texts } from '#game';
import type { pbFightBriefing } from '#netData';

/** A fight of a match, as records show it. */
interface MatchFight extends RecordEntry {
  readonly fightId: pbFightBriefing['fightindex'];
  /** How often it was watched again. */
  readonly replays: number;
}

/** How battle records number the arena. */
const CENTER_ARENA = 46;
/** A replay leads back to the field itself. */
const OWN_FIELD = 3;
/** It only shows the statistics. */
const STATISTICS = 0;
const UNRANKED = 677; // 未上榜
const RANKED = 1358; // 第&0&名

export class JZJCTSpectatorsCell extends RecordBox<MatchFight> {
  override set dataSource(entry: MatchFight) {
    super.dataSource = entry;
    if (entry?.replays) this.nodes.labRound.text += `　重看${entry.replays}次`;
  }

  override onPlay(): void {
    SysRef.videoManager.replay(CENTER_ARENA, this.dataSource.fightId, OWN_FIELD);
  }

  override onData(): void {
    SysRef.videoManager.replay(CENTER_ARENA, this.dataSource.fightId, STATISTICS);
  }
}

/** A briefing as a record. */
export function entryOf(fight: pbFightBriefing, id: number): MatchFight {
  const { fightindex: fightId, replaycount: replays, roundsmax, timetick: time } = fight;
  const words = [wordsOf(fight.leftPlayer, fight, '攻'), wordsOf(fight.rightPlayer, fight, '守')] as const;
  return { id, time, fightId, replays, rounds: roundsmax, words, info: recordedOf(fight) };
}

/** Who attacked, their power, and their rank where the fight was about one. */
function wordsOf(player: pbFightBriefing['leftPlayer'], { chapion }: pbFightBriefing, side: string): string {
  const { arena = false, fightscore = 0, racerank = 0 } = player ?? {};
  const rank = racerank ? StrTools.getLocalText(RANKED, [racerank]) : StrTools.getLocalText(UNRANKED);
  const power = StrTools.getLocalText(Texts.POWER, [StrTools.getCurrencyStr(Number(fightscore))]);
  return [!chapion && side, power, arena && rank].filter(Boolean).join(' ');
}
