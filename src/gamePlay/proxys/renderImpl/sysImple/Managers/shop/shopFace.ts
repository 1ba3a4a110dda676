/*
 * Dresses the head of a shop panel with a picture, a name and a line of words. Two constant tables
 * hold the pictures, one by shop type and one by shelf of the point shop, and showFace picks
 * between them and writes straight into the controls it is given. It keeps no state, so it can be
 * called again at each change of tab.
 */
import type { Label, Picture } from '#engine';
import { ShopType } from './ShopType';

/** What each shop's banner shows and says. */
const faces: Readonly<Record<number, readonly [art: string, words: string]>> = {
  [ShopType.ITEM]: ['ui/banner/banner_market.webp', '钱收，用剩的也收，概不赊账。'],
  [ShopType.POINT]: ['ui/banner/banner_lanterns.webp', '在哪儿挣的，就在哪儿花。'],
  [ShopType.SKILL]: ['ui/banner/banner_stars.webp', '字认得你，你未必认得字。'],
  [ShopType.SKIN]: ['ui/banner/banner_reeds.webp', '雾里行走，也要穿得像样。'],
  [ShopType.GEM]: ['ui/banner/banner_hoard.webp', '石头不说话，只会发光。'],
  [ShopType.MAX]: ['ui/banner/banner_tide.webp', '功勋换不来安稳，换得来别的。'],
  [ShopType.AD]: ['ui/banner/banner_drums_2005.webp', '看完一出戏，带走一件货。'],
};

/** Shelves of the point shop have somebody of their own behind the counter. */
const shelves: Readonly<Record<number, string>> = {
  1: 'ui/banner/banner_skySail_1005.webp', // 远行铺
  2: 'ui/banner/banner_drums_4001.webp', // 论剑铺
  3: 'ui/banner/banner_snowfall_2012.webp', // 英魂铺
  4: 'ui/banner/banner_belfry_1007.webp', // 贡献铺
  5: 'ui/banner/banner_blossoms_2005.webp', // 声望铺
  6: 'ui/banner/banner_snowfall_1004.webp', // 云梯铺
  7: 'ui/banner/banner_stars_3012.webp', // 转轮铺
  8: 'ui/banner/banner_skySail_6002.webp', // 巅峰铺
  9: 'ui/banner/banner_lotusPond_3007.webp', // 运势铺
  11: 'ui/banner/banner_geodes_4010.webp', // 地脉铺
  12: 'ui/banner/banner_smithy_2007.webp', // 仙器铺
  13: 'ui/banner/banner_blossoms_4002.webp', // 情谊铺
  14: 'ui/banner/banner_drums_6010.webp', // 夺魁铺
  16: 'ui/banner/banner_hoard_4012.webp', // 商盟铺
  19: 'ui/banner/banner_smithy_1009.webp', // 神兵铺
  20: 'ui/banner/banner_reeds_6004.webp', // 群雄铺
  21: 'ui/banner/banner_tide_2004.webp', // 渊廊铺
  22: 'ui/banner/banner_tide_5003.webp', // 雾市
  23: 'ui/banner/banner_market_6003.webp', // 旧货摊
};

interface Face {
  readonly imgFace: Picture;
  readonly labCity: Label;
  readonly labWords: Label;
}

/**
 * Only the picture depends on the shelf; the words stay those of the shop type. In the point shop,
 * shelf 4 gives banner_belfry_1007, while shelf 10 or the default 0 has no entry and falls back to
 * banner_lanterns.
 */
export function showFace({ imgFace, labCity, labWords }: Face, type: number, name: string, shelf = 0): void {
  // A type without a face borrows the item shop's, so that entry must stay in the table.
  const [art, words] = faces[type] ?? faces[ShopType.ITEM];
  imgFace.skin = (type === ShopType.POINT && shelves[shelf]) || art;
  labCity.text = name;
  labWords.text = words;
}
