import { Box } from '#engine';

/** A hero whose growth is rewarded. */
export interface GrowthHero {
  readonly herotype: number;
  readonly skin: string;
  readonly redFcn: (herotype: number) => boolean;
}

/** A tap shows the hero's stages. */
export class GrowthHeroCell extends Box<GrowthHero> {
  override set dataSource(hero: GrowthHero) {
    super.dataSource = hero;
    if (!hero) return;
    this.nodes.icon.resID = `${hero.skin}.png`;
    this.nodes.tip.visible = hero.redFcn(hero.herotype);
  }
}
