import { Claim, ManagerBase, UIStage } from '#game';
import { guanfuxuanshang1UI } from '#views';
import type { StageBoard } from './StageBoard';

/** What the stars of a board give; those that were claimed come last. */
export class StarRwdPanel extends ManagerBase<guanfuxuanshang1UI> {
  private _board: StageBoard | null = null;

  constructor() {
    super(guanfuxuanshang1UI);
  }

  showMe(board: StageBoard): void {
    this._board = board;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getInstance().setFree(this);
    this._ui.btnClose.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const cells = this._board?.starCells ?? [];
    const isGot = ({ state }: (typeof cells)[number]): boolean => state === Claim.GOT;
    this._ui.listRwd.array = [...cells.filter((cell) => !isGot(cell)), ...cells.filter(isGot)];
  }
}
