/*
 * Shows a tier's name and its first reward. `open` stores the tier before it opens the panel,
 * because `afterOpen` reads it from there; without a tier both stay empty.
 */
import { ItemTool, ManagerBase, UIStage } from '#game';
import { zhengba2UI } from '#views';
import type { ZhuwangTpl } from './ZhuwangTpl';

/** What a tier gives when it is reached for the first time. */
export class ZhuwangRankRwd extends ManagerBase<zhengba2UI> {
  private _tier: ZhuwangTpl | null = null;

  constructor() {
    super(zhengba2UI);
  }

  open(tier: ZhuwangTpl): void {
    this._tier = tier;
    this.openMe();
  }

  /**
   * Its button only closes the panel; nothing is claimed here.
   */
  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnGet.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    const { labRankName, listPrevRwd } = this._ui;
    labRankName.text = this._tier?.rankName ?? '';
    listPrevRwd.array = ItemTool.splitAsItems(this._tier?.firstRwd ?? '');
  }
}
