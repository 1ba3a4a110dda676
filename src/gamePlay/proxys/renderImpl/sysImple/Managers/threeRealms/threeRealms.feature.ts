import { feature } from '#game';
import { QueryBattlefieldRankCus, QueryRaceSignUpListCus, QuerySeasonHonorListCus } from './customizers';
import { ThreeRealmsFormatManager } from './ThreeRealmsFormatManager';
import { ThreeRealmsFuHuoTip } from './ThreeRealmsFuHuoTip';
import { ThreeRealmsGoToTip } from './ThreeRealmsGoToTip';
import { ThreeRealmsMainManager } from './ThreeRealmsMainManager';
import { ThreeRealmsPracticeMainManager } from './ThreeRealmsPracticeMainManager';
import { ThreeRealmsRankManager } from './ThreeRealmsRankManager';
import { ThreeRealmsRecord } from './ThreeRealmsRecord';
import { ThreeRealmsRecordField } from './ThreeRealmsRecordField';
import { ThreeRealmsResultPanel } from './ThreeRealmsResultPanel';
import { ThreeRealmsSeasonPanel } from './ThreeRealmsSeasonPanel';
import { ThreeRealmsSelectPanel } from './ThreeRealmsSelectPanel';
import { ThreeRealmsTiLiHuiFuTip } from './ThreeRealmsTiLiHuiFuTip';

/** Guild: the war between guilds (三界战): signing up, teams, results, and its practice. */
export default feature({
  managers: {
    threeRealmsMainManager: ThreeRealmsMainManager,
    threeRealmsPracticeMainManager: ThreeRealmsPracticeMainManager,
    threeRealmsRecordField: ThreeRealmsRecordField,
    // What the map opens.

    threeRealmsFormat: ThreeRealmsFormatManager,
    threeRealmsFeedTip: ThreeRealmsTiLiHuiFuTip,
    threeRealmsReviveTip: ThreeRealmsFuHuoTip,
    threeRealmsGoToTip: ThreeRealmsGoToTip,
    threeRealmsRank: ThreeRealmsRankManager,
    threeRealmsRecord: ThreeRealmsRecord,
    threeRealmsResult: ThreeRealmsResultPanel,
    threeRealmsSeasonPanel: ThreeRealmsSeasonPanel,
    threeRealmsSelectPanel: ThreeRealmsSelectPanel,
  },
  encoders: { '5.4': QueryRaceSignUpListCus, '5.5': QuerySeasonHonorListCus, '5.13': QueryBattlefieldRankCus },
});
