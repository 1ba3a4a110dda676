import { feature } from '#game';
import { CardCommentPanel } from './CardCommentPanel';
import { CardLegendTip } from './CardLegendTip';
import { CardLibraryManager } from './CardLibraryManager';
import { CardRecommTeamPanel } from './CardRecommTeamPanel';
import { CardRecommTeamTip } from './CardRecommTeamTip';

/** Heroes: the gallery (图鉴) of all heroes, with their stories, players' comments and recommended line-ups. */
export default feature({
  managers: {
    cardLibraManager: CardLibraryManager,
    cardComment: CardCommentPanel,
    cardRecommTeamPanel: CardRecommTeamPanel,
    cardRecommTeamTip: CardRecommTeamTip,
    cardStory: CardLegendTip,
  },
  pages: { cardFrame: [{ manager: CardLibraryManager, tab: 1, label: '图鉴', dot: 20026 }] },
});
