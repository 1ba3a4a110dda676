import { feature } from '#game';
import { CardInfo } from './CardInfo';
import { CSScoreRankInfoCus } from './CSScoreRankInfoCus';
import { DuelCus } from './DuelCus';
import { FightField } from './FightField';
import { MemberViewCus } from './MemberViewCus';
import { ObsCus } from './ObsCus';
import { PartnerPanel } from './PartnerPanel';
import { PlayerInterMenu } from './PlayerInterMenu';
import { RET_CHARTACH_SIMPLE_CUS } from './RET_CHARTACH_SIMPLE_CUS';
import { stRelationListAddorChangeCus } from './stRelationListAddorChangeCus';

/** Friends: who another player is, their heroes, and friendly duels. */
export default feature({
  managers: { cardInfo: CardInfo, fightField: FightField, partnerPanel: PartnerPanel, playerInter: PlayerInterMenu },
  decoders: {
    '2.17': ObsCus,
    '10.8': stRelationListAddorChangeCus,
    '28.2': RET_CHARTACH_SIMPLE_CUS,
    '29.22': DuelCus,
    '31.85': CSScoreRankInfoCus,
    '31.207': MemberViewCus,
  },
});
