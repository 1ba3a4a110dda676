/*
 * Lists the player's series and redraws them when fresh data comes in while it is open.
 */
import { TipsBase, UITools } from '#game';
import type { pbLeiTaiFightRecSql } from '#netData';
import { kfltzhanbao1UI } from '#views';

/** The player's series in the ring. */
export class RecsTip extends TipsBase<kfltzhanbao1UI, pbLeiTaiFightRecSql> {
  constructor() {
    super(kfltzhanbao1UI);
  }

  override beforeOpen(): boolean {
    // `renderInfo` reads `recs` straight from `_info`, so it must not open without it.
    return !!this._info;
  }

  protected override initManager(): void {
    super.initManager();
    // Somebody comes while they are read.
    this.followOpen({
      '31.4': ({ rec }) => {
        // An answer without `rec` keeps the list that is shown.
        this._info = rec ?? this._info;
        this.refresh();
      },
    });
  }

  protected override initPanel(): void {
    super.initPanel();
    UITools.bindListScrollTip(this._ui.listRecs, this._ui.imgArrow, null, true);
  }

  protected override renderInfo(): void {
    // A new array each time, so the list does not work on the one in `_info`.
    this._ui.listRecs.array = [...this._info.recs];
  }
}
