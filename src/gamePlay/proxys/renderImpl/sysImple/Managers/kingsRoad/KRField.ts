/*
 * Plays a fight of the ladder that is already decided, then shows how points and rank have moved.
 * fight keeps the answer before it starts the battle, because showOutcome needs the old and new
 * points from it at the end.
 */
import type { Duelist, Outcome } from '#game';
import { boutOf, ContestField, ItemTool, MapActType, SysRef } from '#game';
import type { FoughtBattle } from './customizers';
import { KRChlgRetPanel } from './KRChlgRetPanel';
import { KRLevTpl } from './KRLevTpl';

/** Where the ladder is fought for. */
export class KRField extends ContestField {
  private _fought: FoughtBattle | null = null;

  protected get act(): number {
    return MapActType.KINGS_ROAD;
  }

  override get endOpenPanel() {
    return SysRef.krManager;
  }

  fight(fought: FoughtBattle, mine: Duelist, theirs: Duelist): void {
    const { fightresult: record, prizes } = fought;
    // An answer without a record, or whose battle has begun, is dropped before it can replace the
    // kept one.
    if (!record || this.hasBegun(record)) return;
    this._fought = fought;
    const gains = ItemTool.srv2Client(prizes);
    this.fightOut(record, { win: record.win, mine, theirs, moves: [], gains, bouts: [boutOf(record, 1)], record });
  }

  /** The ladder has told the new rank meanwhile. */
  protected override showOutcome(outcome: Outcome, then: () => void): void {
    const { krManager } = SysRef;
    const { newId, newVal, oldVal } = this._fought!;
    // The bar starts at the bottom of the new tier, which is the top of the tier one id lower, or
    // 0 without one. Above a bottom of 120, going from 130 to 145 shows as 10 to 25.
    const base = KRLevTpl.query(newId - 1)?.totalPoints ?? 0;
    const moves: Outcome['moves'] = [
      { label: '积分', from: oldVal - base, to: newVal - base, full: KRLevTpl.query(newId)?.reqPoints },
      ...this.rankMove(krManager.rank),
    ];
    KRChlgRetPanel.getMe().showRet(this._fought!, { ...outcome, moves, words: krManager.aim }, then, () => {
      this.checkCloseFieldRelative(false);
      // It has stayed open behind the battle.
      krManager.closeMe();
    });
  }
}
