import { Box } from '#engine';
import type { AnyCard } from '../card/cardBase/Card';

type Shown = AnyCard | { readonly isCovered: boolean } | { readonly hide: true };

/** A hero of a line-up, an empty place, or the back of its card. */
export class BoutHero extends Box<Shown> {
  override set dataSource(hero: Shown) {
    super.dataSource = hero;
    if (!hero) return;
    const isCovered = 'isCovered' in hero;
    this.visible = !('hide' in hero);
    this.nodes.imgBack.visible = isCovered;
    const face = this.nodes.ctn;
    face.visible = !isCovered;
    if (isCovered || 'hide' in hero) return;
    // Others may have heroes that only a newer client knows.
    const { icon = '', quality = 0 }: Partial<AnyCard['Tpl']> = hero.Tpl ?? {};
    face.dataSource = { templateInfo: { icon, quality } };
  }
}
