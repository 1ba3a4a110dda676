import { Box } from '#engine';
import type { AnyCard } from '../card/cardBase/Card';
import { FellowGrid } from '../grid/FellowGrid';

/** A hero of a line-up, or the back of its card. */
export class BoutHero extends Box<AnyCard | { readonly isCovered: boolean }> {
  override set dataSource(hero: AnyCard | { readonly isCovered: boolean }) {
    super.dataSource = hero;
    if (!hero) return;
    const isCovered = 'isCovered' in hero;
    this.getChildByName('imgBack')!.visible = isCovered;
    const face = this.getChildByName('ctn', FellowGrid)!;
    face.visible = !isCovered;
    if (!isCovered) face.dataSource = { templateInfo: { icon: hero.Tpl.icon ?? '', quality: hero.Tpl.quality } };
  }
}
