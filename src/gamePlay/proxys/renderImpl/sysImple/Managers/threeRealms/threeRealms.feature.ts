import { feature } from '#game';
import { ThreeRealmsFormatManager } from './forts/ThreeRealmsFormatManager';
import { ThreeRealmsFuHuoTip } from './forts/ThreeRealmsFuHuoTip';
import { ThreeRealmsTiLiHuiFuTip } from './forts/ThreeRealmsTiLiHuiFuTip';
import { ThreeRealmsRankManager } from './honours/ThreeRealmsRankManager';
import { ThreeRealmsResultPanel } from './honours/ThreeRealmsResultPanel';
import { ThreeRealmsGoToTip } from './races/ThreeRealmsGoToTip';
import { ThreeRealmsMainManager } from './races/ThreeRealmsMainManager';
import { ThreeRealmsPracticeMainManager } from './races/ThreeRealmsPracticeMainManager';
import { ThreeRealmsRecord } from './records/ThreeRealmsRecord';
import { ThreeRealmsRecordField } from './records/ThreeRealmsRecordField';
import { QueryBattlefieldRankCus, QueryRaceSignUpListCus, QuerySeasonHonorListCus } from './seasons/customizers';
import { ThreeRealmsSeasonPanel } from './seasons/ThreeRealmsSeasonPanel';
import { ThreeRealmsSelectPanel } from './seasons/ThreeRealmsSelectPanel';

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
