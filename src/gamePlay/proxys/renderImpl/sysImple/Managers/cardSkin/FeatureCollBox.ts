import { Box, Label, RichText } from '#engine';
import { AttrType, StrTools } from '#game';
import type { FeatureCollectTpl } from './FeatureCollectTpl';

export interface CollectionTier {
  readonly tpl: FeatureCollectTpl;
  /** How large the player's collection is. */
  readonly count: number;
}

const OFF = '#969696';

/** A tier of the collection, grey until it is reached. */
export class FeatureCollBox extends Box<CollectionTier> {
  override set dataSource(tier: CollectionTier) {
    super.dataSource = tier;
    if (!tier) return;
    const { count, tpl } = tier;
    const isReached = tpl.lev <= count;
    const words = StrTools.formatHTML(tpl.desc, '#242424', 20);
    this.getChildByName('htmlDesc', RichText)!.innerHTML = isReached ? words : StrTools.replaceAllColors(words, OFF);
    const attrs = tpl.attr2.map(({ type, value }) => `${AttrType.toName(type, false)}+${AttrType.toStr(type, value)}`);
    this.getChildByName('labAttr', Label)!.text = attrs.join('　');
    this.getChildByName('reached')!.visible = isReached;
    this.gray = !isReached;
  }
}
