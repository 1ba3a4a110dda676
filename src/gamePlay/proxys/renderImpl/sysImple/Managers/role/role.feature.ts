import { feature } from '#game';
import { BubbleManager } from './BubbleManager';
import { FeatureManager } from './FeatureManager';
import { HeadSetManager } from './HeadSetManager';
import { ModelSetManager } from './ModelSetManager';
import { PortBorderManager } from './PortBorderManager';
import { RoleInfoManager } from './RoleInfoManager';
import { TitleManager } from './TitleManager';

/** Player: the player's own page, with name, looks, settings and account. */
export default feature({
  managers: {
    roleInfoManager: RoleInfoManager,
    featureManager: FeatureManager,
    headSetManager: HeadSetManager,
    portBorderManager: PortBorderManager,
    modelSetManager: ModelSetManager,
    bubbleManager: BubbleManager,
    titleManager: TitleManager,
  },
  redDots: ['ROLE_FEATURE', 'TITLE', 'BUBBLE'],
});
