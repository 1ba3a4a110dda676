import type { Outcome } from '#game';
import { boutOf, ContestField, MapActType, SysRef } from '#game';
import type { TeamFight } from './FightListCus';
import { TeamArenaBattleRwdPanel } from './TeamArenaBattleRwdPanel';

/** Where the fights of two teams play, one after the other. */
export class TeamArenaField extends ContestField {
  protected get act(): number {
    return MapActType.TEAMARENA;
  }

  override get endOpenPanel() {
    return SysRef.teamArenaManager;
  }

  playerRec(list: readonly TeamFight[], match: Pick<Outcome, 'mine' | 'theirs' | 'moves'>): void {
    const records = list.flatMap(({ result }) => result ?? []);
    const bouts = records.map((record, i) => boutOf(record, i + 1));
    const won = bouts.filter(({ win }) => win).length;
    const record = records.at(-1) ?? null;
    this.fightOut(records, { ...match, win: 2 * won > bouts.length, bouts, gains: [], record });
  }

  protected override showOutcome(outcome: Outcome, then: () => void): void {
    const { from, to } = outcome.moves[0];
    TeamArenaBattleRwdPanel.getMe().showPoints(from ?? 0, to, outcome, then, () => {
      this.checkCloseFieldRelative(false);
      // It has stayed open behind the battle.
      SysRef.teamArenaManager.closeMe();
    });
  }
}
