import { Box, Label } from '#engine';
import { EditorImg, StarRow } from '#game';
import type { StarLord } from './StarLords';

/** A star lord in a list. */
export class StarKingIocnBox extends Box<StarLord & { readonly dot: boolean }> {
  override get dataSource(): (StarLord & { readonly dot: boolean }) | null {
    return super.dataSource;
  }
  override set dataSource(lord: (StarLord & { readonly dot: boolean }) | null) {
    super.dataSource = lord;
    if (!lord) return;
    const head = this.getChildByName('imgHead', EditorImg)!;
    head.resID = lord.itemIcon;
    head.gray = !lord.isActive;
    this.getChildByName('labName', Label)!.text = lord.tpl.name;
    this.getChildByName('lv', Label)!.text = lord.qhLv ? `${lord.qhLv}` : '';
    const stars = this.getChildByName('star', StarRow)!;
    stars.visible = lord.jyLv > 0;
    if (lord.jyLv) stars.render(lord.jyLv, { width: 16, height: 16, space: -2, isHero: true });
    this.getChildByName('worn')!.visible = lord.caid_id > 0;
    this.getChildByName('dot')!.visible = lord.dot;
  }
}
