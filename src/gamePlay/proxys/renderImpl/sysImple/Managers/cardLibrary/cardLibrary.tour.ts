/*
 * Maps names of panels to functions that open them with fitting data. The data is fetched or built
 * at the call and not when the module loads.
 */
import { CardTool, TplTable } from '#game';
import { CardCommentPanel } from './CardCommentPanel';
import { CardLegendTip } from './CardLegendTip';
import { CardRecommTeamTip } from './CardRecommTeamTip';
import { ConferGodAttrTip } from './ConferGodAttrTip';
import { Gallery } from './Gallery';
import { GalleryRewards } from './GalleryRewards';
import { LibraCardPanel } from './LibraCardPanel';
import { NewCardRecommTpl } from './NewCardRecommTpl';

/**
 * Needs a player with at least one card.
 */
const hero = () => CardTool.getCards()[0];

export default {
  CardCommentPanel: () => CardCommentPanel.getMe().open(hero()),
  CardLegendTip: () => CardLegendTip.getMe().open(hero()),
  CardRecommTeamTip: () => CardRecommTeamTip.getMe().open(TplTable.getTbl(NewCardRecommTpl).getFlattenList()[0]),
  // Built from a fixed id, so it does not depend on the player's heroes.
  ConferGodAttrTip: () => ConferGodAttrTip.getMe().open(CardTool.getNewCard(100112)),
  GalleryRewards: () => GalleryRewards.getMe().open(0, new Gallery()),
  LibraCardPanel: () => LibraCardPanel.getMe().openByCardID(101105),
};
