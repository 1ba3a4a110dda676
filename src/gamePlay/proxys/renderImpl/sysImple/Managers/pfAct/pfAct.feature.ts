import { feature } from '#game';
import { AddDeskManager } from './AddDeskManager';
import { BindPhoneManager } from './BindPhoneManager';
import { DRFLManager } from './DRFLManager';
import { FavouriteManager } from './FavouriteManager';
import { FollowManager } from './FollowManager';
import { ForeignLetter } from './ForeignLetter';
import { GameClubManager } from './GameClubManager';
import { HadrowManager } from './HadrowManager';
import { LiveTaskManager } from './LiveTaskManager';
import { MoreGameManager } from './MoreGameManager';
import { PfStoreManager } from './PfStoreManager';
import { QQHBManager } from './QQHBManager';
import { RecordManager } from './RecordManager';
import { ServiceManager } from './ServiceManager';
import { SvipManager } from './SvipManager';
import { VipServiceManager } from './VipServiceManager';
import { ZSHLManager } from './ZSHLManager';

/** Channels: rewards for what players do in the host, such as sharing, its game club or an icon on the desktop. */
export default feature({
  managers: {
    vipServiceManager: VipServiceManager,
    gameClubManager: GameClubManager,
    addDeskManager: AddDeskManager,
    followManager: FollowManager,
    favouriteManager: FavouriteManager,
    serviceManager: ServiceManager,
    bindPhoneManager: BindPhoneManager,
    liveTaskManager: LiveTaskManager,
    recordManager: RecordManager,
    moreGameManager: MoreGameManager,
    drflManager: DRFLManager,
    hadrowManager: HadrowManager,
    zshlManager: ZSHLManager,
    foreignLetter: ForeignLetter,
    svipManager: SvipManager,
    pfStoreManager: PfStoreManager,
    qqHongBao: QQHBManager,
  },
  redDots: ['GAME_CLUB', 'RECORD'],
});
