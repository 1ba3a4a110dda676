import { feature } from '#game';
import { INFO_CHLG_RCD_CUS, INFO_TOP_PLAYER_CUS, RET_CHLG_CUS } from './customizers';
import { KingsRoadManager } from './KingsRoadManager';
import { KRField } from './KRField';

export default feature({
  managers: { krManager: KingsRoadManager, krField: KRField },
  decoders: { '31.74': RET_CHLG_CUS, '31.78': INFO_CHLG_RCD_CUS, '31.80': INFO_TOP_PLAYER_CUS },
});
