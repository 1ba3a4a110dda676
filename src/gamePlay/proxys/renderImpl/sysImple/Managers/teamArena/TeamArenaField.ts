/*
 * Turns a match's fights into bouts, lets the base class play them, then shows what they changed.
 * playerRec keeps the earlier standing until showOutcome compares it with the manager's current
 * one.
 */
import type { Outcome } from '#game';
import { boutOf, ContestField, MapActType, SysRef } from '#game';
import type { pbTeamRaceMemberInfo } from '#netData';
import type { TeamFight } from './FightListCus';
import { TeamArenaBattleRwdPanel } from './TeamArenaBattleRwdPanel';

/** Where the fights of two teams play, one after the other. */
export class TeamArenaField extends ContestField {
  private _before: pbTeamRaceMemberInfo | null = null;

  protected get act(): number {
    return MapActType.TEAMARENA;
  }

  override get endOpenPanel() {
    return SysRef.teamArenaManager;
  }

  /** `before` is how the player stood. */
  playerRec(
    list: readonly TeamFight[],
    match: Pick<Outcome, 'mine' | 'theirs'>,
    before: pbTeamRaceMemberInfo | null,
  ): void {
    this._before = before;
    // A fight without a result drops out here, so the bouts are numbered without gaps.
    const records = list.flatMap(({ result }) => result ?? []);
    const bouts = records.map((record, i) => boutOf(record, i + 1));
    // More than half must be won: 2 of 3 gives 4 > 3, a win; 1 of 2 gives 2 > 2, no win.
    const won = bouts.filter(({ win }) => win).length;
    const record = records.at(-1) ?? null;
    this.fightOut(records, { ...match, win: 2 * won > bouts.length, moves: [], bouts, gains: [], record });
  }

  /** The server has told of the new standing meanwhile. */
  protected override showOutcome(outcome: Outcome, then: () => void): void {
    const { playVal: to = 0, rank = 0 } = SysRef.teamArenaManager.myInfo ?? {};
    // Without an earlier standing, from equals to and the points show no change.
    const { playVal: from = to, rank: oldRank = 0 } = this._before ?? {};
    const moves: Outcome['moves'] = [
      { label: '积分', from, to },
      ...(rank > 0 ? [{ label: '名次', from: oldRank > 0 ? oldRank : null, to: rank, isRank: true }] : []),
    ];
    TeamArenaBattleRwdPanel.getMe().showPoints(from, to, { ...outcome, moves }, then, () => {
      this.checkCloseFieldRelative(false);
      // It has stayed open behind the battle.
      SysRef.teamArenaManager.closeMe();
    });
  }
}
