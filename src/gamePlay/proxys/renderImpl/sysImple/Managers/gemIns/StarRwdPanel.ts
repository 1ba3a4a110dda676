/*
 * Lists all star chests of whichever board opened it, reading them anew from that board each time
 * gifts is asked for.
 */
import { Claim, StarGiftPanel } from '#game';
import { guanfuxuanshang1UI } from '#views';
import type { StageBoard } from './StageBoard';
import type { StarCell } from './StarRwdBox';

/** What the stars of a board give; those that were claimed come last. */
export class StarRwdPanel extends StarGiftPanel<guanfuxuanshang1UI> {
  private _board: StageBoard | null = null;

  constructor() {
    super(guanfuxuanshang1UI);
  }

  /**
   * The board is set before opening so that gifts already has its cells; until then the list is
   * empty.
   */
  showMe(board: StageBoard): void {
    this._board = board;
    this.openMe();
  }

  protected override get gifts(): readonly StarCell[] {
    const cells = this._board?.starCells ?? [];
    const isGot = ({ state }: StarCell): boolean => state === Claim.GOT;
    // Both filters keep the board's order within their group.
    return [...cells.filter((cell) => !isGot(cell)), ...cells.filter(isGot)];
  }
}
