import { feature } from '#game';
import { CardCommentPanel } from './CardCommentPanel';
import { CardLegendTip } from './CardLegendTip';
import { CardLibraryManager } from './CardLibraryManager';

export default feature({
  managers: {
    cardLibraManager: CardLibraryManager,
    cardComment: CardCommentPanel,
    cardStory: CardLegendTip,
  },
  pages: { cardFrame: [{ manager: CardLibraryManager, tab: 1, label: '图鉴', dot: 20026 }] },
});
