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
});
