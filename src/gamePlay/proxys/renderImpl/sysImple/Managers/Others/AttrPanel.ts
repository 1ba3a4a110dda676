/*
 * Fills a tip with attributes and fits its height to them. `renderInfo` sets the list's height and
 * `resizePanel` adds it up with the foot, so the list has to be filled before the panel is
 * measured.
 */
import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import { fengshen2UI } from '#views';
import { UIStage } from '../../UIStage';
import { TipsBase } from '../tips/TipsBase';

const ROW = 33;
const FOOT = 90;

/** Lists attributes in two columns, as high as they are. */
export class AttrPanel extends TipsBase<fengshen2UI, { readonly attr: readonly AttrPair[] }> {
  constructor() {
    super(fengshen2UI);
  }

  protected override renderInfo(): void {
    const { attr } = this._info;
    const { listUplevAttr } = this._ui;
    const rows = Math.ceil(attr.length / 2);
    listUplevAttr.array = attr;
    // Five attributes need 3 rows, so 99 plus two gaps. `Math.max` keeps an empty list at 0
    // instead of minus one gap.
    listUplevAttr.height = ROW * rows + Math.max(0, rows - 1) * listUplevAttr.cellHeightSpace;
  }

  protected override resizePanel(): void {
    const { _ui } = this;
    _ui.height = _ui.imgBg.height = _ui.listUplevAttr.y + _ui.listUplevAttr.height + FOOT;
    UIStage.getMe().checkUpdateUIShield();
  }
}
