import { TipsBase } from '#game';
import { wushentanzi9UI } from '#views';
import type { BetEntry } from './BetInfoBox';

/** The player's bets. */
export class WbBetInfoTip extends TipsBase<wushentanzi9UI, { readonly arr: readonly BetEntry[] }> {
  constructor() {
    super(wushentanzi9UI);
  }

  protected override renderInfo(): void {
    const { arr } = this._info;
    this._ui.listRecord.array = [...arr];
    this._ui.imgNil.visible = !arr.length;
  }
}
