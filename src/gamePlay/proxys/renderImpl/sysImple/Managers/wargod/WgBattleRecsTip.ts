import type { Reply } from '#game';
import { TipsBase, UITools } from '#game';
import { wushentanzi8UI } from '#views';

/** The player's own fights. */
export class WgBattleRecsTip extends TipsBase<wushentanzi8UI, Reply<'31.111'>> {
  constructor() {
    super(wushentanzi8UI);
  }

  protected override initPanel(): void {
    super.initPanel();
    UITools.bindListScrollTip(this._ui.listRecs, this._ui.imgArrow);
  }

  protected override renderInfo(): void {
    const { fightinfos, formationdetail: formation } = this._info;
    this._ui.listRecs.array = fightinfos.map((fight) => ({ ...fight, formation }));
    this._ui.imgNil.visible = !fightinfos.length;
  }
}
