import type { Label, Picture } from '#engine';
import { ShopType } from './ShopType';

/** What each shop's banner shows and says. */
const faces: Readonly<Record<number, readonly [art: string, words: string]>> = {
  [ShopType.ITEM]: ['ui/banner/banner_market.webp', '鸣玉、灵贝、灵露都收，概不赊账。'],
  [ShopType.POINT]: ['ui/banner/banner_lanterns.webp', '在哪儿挣的，就在哪儿花。'],
  [ShopType.SKILL]: ['ui/banner/banner_stars.webp', '字认得你，你未必认得字。'],
  [ShopType.SKIN]: ['ui/banner/banner_reeds.webp', '雾里行走，也要穿得像样。'],
  [ShopType.GEM]: ['ui/banner/banner_hoard.webp', '石头不说话，只会发光。'],
  [ShopType.MAX]: ['ui/banner/banner_tide.webp', '功勋换不来安稳，换得来别的。'],
  [ShopType.AD]: ['ui/banner/banner_market.webp', '看完一出戏，带走一件货。'],
};

interface Face {
  readonly imgFace: Picture;
  readonly labCity: Label;
  readonly labWords: Label;
}

export function showFace({ imgFace, labCity, labWords }: Face, type: number, name: string): void {
  const [art, words] = faces[type] ?? faces[ShopType.ITEM];
  imgFace.skin = art;
  labCity.text = name;
  labWords.text = words;
}
