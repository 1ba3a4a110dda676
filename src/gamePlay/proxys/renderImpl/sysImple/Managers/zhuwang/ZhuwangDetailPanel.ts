/*
 * Lists the fights of one series in a dialog sized to fit them. `show` must store the fights
 * before opening, because `preOpen` and `afterOpen` both read them.
 */
import { ManagerBase, UIStage } from '#game';
import type { pbZhuwangDetail } from '#netData';
import { zhengba7UI } from '#views';

const FRAME = 164;
const FIGHT = 352;

/** The fights of a series. */
export class ZhuwangDetailPanel extends ManagerBase<zhengba7UI> {
  private _fights: readonly pbZhuwangDetail[] = [];

  constructor() {
    super(zhengba7UI);
  }

  show(fights: readonly pbZhuwangDetail[]): void {
    this._fights = fights;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  /** As high as its fights. */
  protected override preOpen(): void {
    // Three fights give 164 + 3 * 352 = 1220.
    this._ui.height = FRAME + FIGHT * this._fights.length;
  }

  protected override afterOpen(): void {
    this._ui.listFight.array = [...this._fights];
  }
}
