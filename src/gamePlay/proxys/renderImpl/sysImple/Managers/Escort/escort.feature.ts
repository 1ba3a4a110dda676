import { FightRetCus, feature } from '#game';
import type { pbEscortQueryOpt } from '#netData';
import { EscortBuff } from './EscortBuff';
import { EscortClanHelp } from './EscortClanHelp';
import { EscortDetai } from './EscortDetai';
import { EscortField } from './EscortField';
import { EscortManager } from './EscortManager';
import { EscortMenu } from './EscortMenu';
import { EscortReport } from './EscortReport';
import { RET_ESCORTDETAIINFO_CUS } from './RET_ESCORTDETAIINFO_CUS';
import { RET_ESCORTSIMPLEINFO_CUS } from './RET_ESCORTSIMPLEINFO_CUS';

/** Contests: convoys (护商) that travel for hours with goods; others on the road may rob them. */
export default feature({
  managers: {
    escort: EscortManager,
    escortField: EscortField,
    escortMenu: EscortMenu,
    escortDetai: EscortDetai,
    escortHelp: EscortClanHelp,
    escortReport: EscortReport,
    escortBuff: EscortBuff,
  },
  redDots: ['CS_ENTER', 'CONVOY_NEWS'],
  decoders: {
    '31.119': FightRetCus<pbEscortQueryOpt>,
    '31.120': RET_ESCORTSIMPLEINFO_CUS,
    '31.121': RET_ESCORTDETAIINFO_CUS,
  },
});
