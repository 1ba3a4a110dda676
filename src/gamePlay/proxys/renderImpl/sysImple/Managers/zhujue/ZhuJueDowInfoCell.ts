/*
 * Extends the common art cell for the list of all arts with a lock, a tip, a VIP mark and a word
 * on activation.
 */
import { MyLogicData, StrTools } from '#game';
import type { ListedArt } from './DaoArts';
import { ZhuJueDowIcon } from './ZhuJueDowIcon';

const READY = '#147558';
const LACKING = '#5A5A5A';

/** An art in the list of all. */
export class ZhuJueDowInfoCell extends ZhuJueDowIcon<ListedArt> {
  protected override renderArt(art: ListedArt): void {
    super.renderArt(art);
    const { act, tip, tpl } = art;
    // With a restrict of 3, VIP level 2 is barred and level 3 is not.
    const isBarred = tpl.restrict > MyLogicData.VipLev;
    this.show('lock', !act);
    this.show('tip', tip);
    this.show('restrict', tpl.restrict > 0);
    this.show('box_restrict', isBarred);
    this.nodes.box_restrict.nodes.lbl_restrict.text = StrTools.getVIPStr(tpl.restrict);
    const state = this.nodes.state;
    state.text = act ? '' : tip ? '可激活' : '未激活';
    state.color = tip ? READY : LACKING;
  }
}
