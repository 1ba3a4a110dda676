/*
 * Opens the wardrobe and its three dialogs with data at hand, under the name of each, so that they
 * can be seen without playing up to them.
 */
import { CardTool, SysRef } from '#game';
import { CardFeatureTpl } from './CardFeatureTpl';
import { FashionAniPanel } from './FashionAniPanel';
import { FeatureCollectTip } from './FeatureCollectTip';
import { FeatureUpTip } from './FeatureUpTip';

const SKIN = 1003001;
/**
 * A player without this hero gets a new card in its place.
 */
const hero = () => CardTool.getCardsBySign(1003)[0] ?? CardTool.getNewCard(100305);
/**
 * Owned for good, at level 1 and worn.
 */
const look = () => ({ card: hero(), tpl: CardFeatureTpl.queryByID(SKIN), time: 0, lev: 1, used: true });

export default {
  CardFeatureTip: () => SysRef.cardFeatureTip.open({ card: hero(), fashionid: SKIN }),
  FashionAniPanel: () => FashionAniPanel.getMe().showPanel({ fashion: look().tpl!, card: hero() }),
  FeatureCollectTip: () => FeatureCollectTip.getMe().open({ count: 4 }),
  FeatureUpTip: () => FeatureUpTip.getMe().open(look()),
};
