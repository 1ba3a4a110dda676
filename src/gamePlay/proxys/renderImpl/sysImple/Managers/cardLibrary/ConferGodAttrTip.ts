import type { Card } from '#game';
import { AttrType, TipsBase } from '#game';
import { yingxiongxinxi4UI } from '#views';

/** What the altar adds to a hero. */
export class ConferGodAttrTip extends TipsBase<yingxiongxinxi4UI, Card> {
  constructor() {
    super(yingxiongxinxi4UI);
  }

  protected override renderInfo(): void {
    const { labAttrs } = this._ui;
    const attrs = AttrType.splitAsPair(this._info.Tpl.conferAttr);
    labAttrs.text = attrs
      .map(({ type, value }) => `${AttrType.toName(type, false)}:${AttrType.toStr(type, value)}`)
      .join('\n');
    this.fit(labAttrs);
  }
}
