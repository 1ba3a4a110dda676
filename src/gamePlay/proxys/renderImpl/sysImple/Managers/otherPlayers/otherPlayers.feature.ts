import { feature } from '#game';
import { CSScoreRankInfoCus } from './CSScoreRankInfoCus';
import { DuelCus } from './DuelCus';
import { ObsCus } from './ObsCus';
import { PlayerInterMenu } from './PlayerInterMenu';
import { RET_CHARTACH_SIMPLE_CUS } from './RET_CHARTACH_SIMPLE_CUS';
import { stRelationListAddorChangeCus } from './stRelationListAddorChangeCus';

export default feature({
  managers: { playerInter: PlayerInterMenu },
  decoders: {
    '2.17': ObsCus,
    '10.8': stRelationListAddorChangeCus,
    '28.2': RET_CHARTACH_SIMPLE_CUS,
    '29.22': DuelCus,
    '31.85': CSScoreRankInfoCus,
  },
});
