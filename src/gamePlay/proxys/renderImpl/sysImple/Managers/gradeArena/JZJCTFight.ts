/*
 * Plays the fights of one match in a row, then shows the result with points and rank before and
 * after. fightMatch keeps the match and passes its fights to fightOut; showOutcome later reads the
 * kept match back and adds what the general outcome lacks. The ladder manager's isfighting flag
 * goes up at the start and down once the outcome is shown.
 */
import type { Duelist, Outcome } from '#game';
import { boutOf, ContestField, ItemTool, MapActType, SysRef } from '#game';
import type { MatchResult } from './customizers';
import type { GradeView } from './gradeView';
import { JuezhanTpl } from './JuezhanTpl';
import { JZJCTBattleResult } from './JZJCTBattleResult';
import { JZJCTSpectators } from './JZJCTSpectators';

/** Where the fights of a match play, one after the other. */
export class JZJCTFight extends ContestField {
  private _match: MatchResult | null = null;

  protected get act(): number {
    return MapActType.JZJCT;
  }

  override get endOpenPanel() {
    return SysRef.jzjctManager;
  }

  fightMatch(match: MatchResult, mine: Duelist, theirs: Duelist): void {
    const { fightresult: fights, iswin: win, prizes } = match;
    // Leaves before any state changes, so a match without fights doesn't raise isfighting.
    if (!fights.length || this.hasBegun(fights)) return;
    const { jzjctManager } = SysRef;
    this._match = match;
    jzjctManager.isfighting = true;
    jzjctManager.setWeapon();
    const bouts = fights.map((fight, i) => boutOf(fight, i + 1));
    const gains = ItemTool.srv2Client(prizes);
    this.fightOut(fights, { win, mine, theirs, moves: [], gains, bouts, record: fights.at(-1) ?? null });
  }

  /** The ladder has told the new rank meanwhile. */
  protected override showOutcome(outcome: Outcome, then: () => void): void {
    const { _match: match } = this;
    SysRef.jzjctManager.isfighting = false;
    if (!match) {
      super.showOutcome(outcome, then);
      return;
    }
    const { newId, newVal, oldVal } = match;
    // Both ends are measured from the base of the new grade. With a base of 100, a match from 130
    // to 155 reads as 30 to 55.
    const base = JuezhanTpl.queryByID(newId)?.base ?? 0;
    const { jzjctManager } = SysRef;
    const moves: Outcome['moves'] = [
      { label: '积分', from: oldVal - base, to: newVal - base, full: JuezhanTpl.queryByID(newId)?.reqPoints },
      ...this.rankMove(jzjctManager.rank),
    ];
    const shown = { ...outcome, moves, words: wordsOf(jzjctManager.standing) };
    JZJCTBattleResult.getMe().showRet(match, shown, then, () => {
      this.checkCloseFieldRelative(false);
      // It has stayed open behind the battle.
      jzjctManager.closeMe();
    });
  }

  protected override handleChlgFinish(isOpenWhenFinish: boolean): void {
    super.handleChlgFinish(isOpenWhenFinish);
    if (this.isReplay) JZJCTSpectators.getMe().openMe();
    else if (!isOpenWhenFinish) SysRef.jzjctManager.isfighting = false;
  }
}

/** What is missing for the next grade. */
function wordsOf(standing: GradeView | null): string {
  // Outside a promotion series the gap is in points: 100 required and 70 held give 30. Within one,
  // 3 wins needed and one 'win' mark give 2.
  if (!standing?.next) return '';
  const { next, points, row, series } = standing;
  if (!series) return `再得${row.reqPoints - points}分，打晋级赛`;
  const wins = row.upGrade[0] - series.filter((mark) => mark === 'win').length;
  return `晋级赛再胜${wins}场，到${next.name}`;
}
