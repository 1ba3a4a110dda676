/*
 * Draws one tier as a row of a list. The setter takes the tier together with the player's count,
 * judges by the two whether it is reached, and writes text, attributes, mark and greyness from
 * that one answer.
 */
import { Box } from '#engine';
import { AttrType, StrTools } from '#game';
import type { FeatureCollectTpl } from './FeatureCollectTpl';

interface CollectionTier {
  readonly tpl: FeatureCollectTpl;
  /** How large the player's collection is. */
  readonly count: number;
}

const OFF = '#969696';

/** A tier of the collection, grey until it is reached. */
export class FeatureCollBox extends Box<CollectionTier> {
  override set dataSource(tier: CollectionTier) {
    super.dataSource = tier;
    // Without a tier the nodes keep what they last showed.
    if (!tier) return;
    const { count, tpl } = tier;
    const isReached = tpl.lev <= count;
    const words = StrTools.formatHTML(tpl.desc, '#242424', 20);
    // The colours inside the text are replaced as well, so that none stands out in a tier not
    // reached.
    this.nodes.htmlDesc.innerHTML = isReached ? words : StrTools.replaceAllColors(words, OFF);
    const attrs = tpl.attr2.map(({ type, value }) => `${AttrType.toName(type, false)}+${AttrType.toStr(type, value)}`);
    this.nodes.labAttr.text = attrs.join('　');
    this.nodes.reached.visible = isReached;
    this.gray = !isReached;
  }
}
