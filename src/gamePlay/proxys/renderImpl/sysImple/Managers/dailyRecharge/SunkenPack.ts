import { Box } from '#engine';
import type { RmbTpl } from '#game';
import { ReChargeTpl, StrTools, Texts } from '#game';

/** Crates and words change sides from one to the next. */
const CRATE = [130, 280];
const WORDS = [486, 92];
const TILT = [-1, 1];
const FREE = '#7CF0C4';
const GILT = '#FFD16D';

/** A pack of a chain that still lies in the water: what is in it, and its price. */
export class SunkenPack extends Box<{ readonly tpl: RmbTpl }> {
  override set dataSource(pack: { readonly tpl: RmbTpl }) {
    super.dataSource = pack;
    if (!pack) return;
    const { id, name, order, resNum, resType, rwd } = pack.tpl;
    const { crate, labName, labPrice } = this.nodes;
    const side = order % 2;
    crate.x = CRATE[side];
    crate.rotation = TILT[side];
    labName.x = labPrice.x = WORDS[side];
    crate.nodes.listItem.array = rwd;
    labName.text = name;
    const goods = resType ? null : ReChargeTpl.queryByID(id);
    const isFree = !resType && !goods?.needMoney;
    labPrice.text = isFree ? StrTools.getLocalText(Texts.FREE) : (goods?.name ?? `${resNum}`);
    labPrice.color = isFree ? FREE : GILT;
  }
}
