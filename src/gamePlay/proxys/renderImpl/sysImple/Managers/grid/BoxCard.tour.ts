/*
 * Opens BoxCard with a generated card, set beforehand because opening draws it.
 */
import { BoxCard, CardTool } from '#game';

export default {
  BoxCard: () => {
    const box = BoxCard.getMe();
    box.dataSource = CardTool.genCard(100105, 40);
    box.openMe();
  },
};
