import { feature } from '#game';
import { ActivityManager } from './ActivityManager';
import { ActivityNoticeManager } from './ActivityNoticeManager';
import { RET_UPDATE_MAIN_ENTR } from './RET_UPDATE_MAIN_ENTR';
import { SpecialActivityManager } from './SpecialActivityManager';

export default feature({
  managers: {
    activityMan: ActivityManager,
    activityNotice: ActivityNoticeManager,
    specialActivityManager: SpecialActivityManager,
  },
  redDots: ['SPECIAL_ACTIVITY'],
  decoders: { '28.4': RET_UPDATE_MAIN_ENTR },
});
