import { Box } from '#engine';
import type { SkEffect } from '#game';
import { CardJob, QualityType, ResGetTools } from '#game';
import type { StarLord } from './StarLords';

/** Around a lord that has come all the way. */
const GLOW = 1249;

/** A star lord in a list. */
export class StarKingIocnBox extends Box<StarLord & { readonly dot: boolean }> {
  private _glow: SkEffect | null = null;

  override get dataSource(): (StarLord & { readonly dot: boolean }) | null {
    return super.dataSource;
  }
  override set dataSource(lord: (StarLord & { readonly dot: boolean }) | null) {
    super.dataSource = lord;
    if (!lord) return;
    const head = this.nodes.imgHead;
    head.resID = lord.itemIcon;
    head.gray = !lord.isActive;
    this.nodes.imgQua.resID = lord.isActive ? QualityType.getGridBg(lord.tpl.quality) : '';
    this.nodes.job.resID = CardJob.getIcon(lord.tpl.occupation);
    if (lord.isMax !== (this._glow !== null)) {
      this._glow?.dispose();
      this._glow = lord.isMax ? ResGetTools.playSkEffect(this.nodes.imgEff, GLOW, 'texiao', true) : null;
    }
    this.nodes.labName.text = lord.tpl.name;
    this.nodes.lv.text = lord.qhLv ? `${lord.qhLv}` : '';
    const stars = this.nodes.star;
    stars.visible = lord.jyLv > 0;
    if (lord.jyLv) stars.render(lord.jyLv, { width: 16, height: 16, space: -2, isHero: true });
    this.nodes.worn.visible = lord.caid_id > 0;
    this.nodes.dot.visible = lord.dot;
  }
}
