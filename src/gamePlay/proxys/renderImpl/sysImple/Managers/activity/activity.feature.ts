import { feature } from '#game';
import { ActivityManager } from './ActivityManager';
import { ActivityNoticeManager } from './ActivityNoticeManager';
import { RET_UPDATE_MAIN_ENTR } from './RET_UPDATE_MAIN_ENTR';
import { SpecialActivityManager } from './SpecialActivityManager';

/** Events: what all events share, from lists of goals, packs and rankings to the preview of what begins soon. */
export default feature({
  managers: {
    activityMan: ActivityManager,
    activityNotice: ActivityNoticeManager,
    specialActivityManager: SpecialActivityManager,
  },
  redDots: ['SPECIAL_ACTIVITY'],
  decoders: { '28.4': RET_UPDATE_MAIN_ENTR },
});
