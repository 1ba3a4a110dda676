/*
 * Turns a StarCell into a chest on the board's star bar and decides by its state what a tap does.
 * Claiming is left to the board.
 */
import type { ClaimState } from '#game';
import { Claim, SendMsgTools, StarChest, Texts } from '#game';
import type { StarRow } from './gemRules';
import type { StageBoard } from './StageBoard';

export interface StarCell {
  readonly row: StarRow;
  readonly stars: number;
  readonly state: ClaimState;
  readonly board: StageBoard;
}

/** A chest of a board: a tap empties it, or tells what all of them hold. */
export class StarRwdBox extends StarChest<StarCell> {
  protected override chestOf({ row, state }: StarCell): { need: number; state: ClaimState } {
    return { need: row.need, state };
  }

  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, this._tap);
  }

  /**
   * The state is the one computed when the board last built its cells; a claim changes nothing
   * here until the board draws again.
   */
  private _tap(): void {
    const { board, row, state } = this.dataSource;
    if (state === Claim.GOT) SendMsgTools.messageLocalText(Texts.CLAIMED);
    else if (state === Claim.DUE) board.claimStars(row.need);
    else board.openRwd();
  }
}
