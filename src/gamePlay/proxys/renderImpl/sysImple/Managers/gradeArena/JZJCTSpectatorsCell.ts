import type { RecordEntry } from '#game';
import { RecordBox, recordedOf, StrTools, SysRef, Texts } from '#game';
import type { pbFightBriefing } from '#netData';

/** A fight of a match, as records show it. */
interface MatchFight extends RecordEntry {
  readonly fightId: pbFightBriefing['fightindex'];
}

/** How battle records number the arena. */
const CENTER_ARENA = 46;
/** A replay leads back to the field itself. */
const OWN_FIELD = 3;
/** It only shows the statistics. */
const STATISTICS = 0;

export class JZJCTSpectatorsCell extends RecordBox<MatchFight> {
  override onPlay(): void {
    SysRef.videoManager.replay(CENTER_ARENA, this.dataSource.fightId, OWN_FIELD);
  }

  override onData(): void {
    SysRef.videoManager.replay(CENTER_ARENA, this.dataSource.fightId, STATISTICS);
  }
}

/** A briefing as a record. */
export function entryOf(fight: pbFightBriefing, id: number): MatchFight {
  const { fightindex: fightId, leftPlayer, rightPlayer, roundsmax, timetick: time } = fight;
  const powerOf = (player: pbFightBriefing['leftPlayer']): string =>
    StrTools.getLocalText(Texts.POWER, [StrTools.getCurrencyStr(Number(player?.fightscore ?? 0))]);
  const words = [powerOf(leftPlayer), powerOf(rightPlayer)] as const;
  return { id, time, fightId, rounds: roundsmax, words, info: recordedOf(fight) };
}
