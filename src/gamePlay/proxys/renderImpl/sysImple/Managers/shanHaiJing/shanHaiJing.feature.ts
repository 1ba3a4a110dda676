import { feature } from '#game';
import { ShanHaiJingBeastField } from './beast/ShanHaiJingBeastField';
import { pbShanHaiJingAutoTravelSyncDecoder } from './pbShanHaiJingAutoTravelSyncDecoder';
import { pbShanHaiJingEventDecoder } from './pbShanHaiJingEventDecoder';
import { ShanHaiJingChapterDetail } from './ShanHaiJingChapterDetail';
import { ShanHaiJingChapterEvent } from './ShanHaiJingChapterEvent';
import { ShanHaijingMain } from './ShanHaijingMain';

/** Battles: a scroll of mountains and seas (山海行), chapters to travel, with beasts, people and questions. */
export default feature({
  managers: {
    shanHaiJing: ShanHaijingMain,
    shanHaiJingDetail: ShanHaiJingChapterDetail,
    shanHaiJingEvents: ShanHaiJingChapterEvent,
    shanHaiJingField: ShanHaiJingBeastField,
  },
  decoders: { '2.189': pbShanHaiJingEventDecoder, '2.196': pbShanHaiJingAutoTravelSyncDecoder },
  redDots: ['SHAN_HAI_JING', 'SHAN_HAI_JING_TRAVEL_TAB', 'SHAN_HAI_JING_TRAVEL_BUTTON', 'SHAN_HAI_JING_EVENT'],
});
