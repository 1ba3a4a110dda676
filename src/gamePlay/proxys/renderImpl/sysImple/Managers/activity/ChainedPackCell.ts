import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import type { RmbTpl } from '../economy/RmbTpl';
import { isChained, PackCell } from './PackCell';

const TAKE_THE_LAST = 67404000; // 先取上一份

/** A pack of a chain: one that waits for another has no price yet. */
export class ChainedPackCell extends PackCell {
  override set dataSource(pack: { readonly tpl: RmbTpl }) {
    super.dataSource = pack;
    if (!pack) return;
    const waits = isChained(pack.tpl);
    this.alpha = waits ? 0.6 : 1;
    if (!waits) return;
    this.nodes.btnMoney.visible = this.nodes.btnCoin.visible = false;
    this.nodes.labSold.text = StrTools.getLocalText(TAKE_THE_LAST);
  }
}
