/*
 * Opens each perk's panel by the name of its manager or panel, in a state worth looking at. An
 * entry first gives the host the abilities that the panel asks for, or writes into the manager
 * what its channel would have answered, and then opens it. Entries that go on to work with an open
 * view wait for `opened` first.
 */
import { MyLogicData, SysRef, TplTable } from '#game';
import { PfApi } from '#src/pf/PfApi';
import { opened } from '#test/walk/opened';
import { pause } from '#test/walk/waiting';
import { PFActTpl } from './PFActTpl';
import { QQHBLogPanel } from './QQHBLogPanel';
import { RecordSharePanel } from './RecordSharePanel';

/** A page has none of this: it shows as on a host that does. */
function host(abilities: object): void {
  // Own properties come before those of the class, and nothing here takes them back.
  for (const [name, value] of Object.entries(abilities))
    Object.defineProperty(PfApi.getMe(), name, { value, configurable: true, writable: true });
}

/** As after an answer of its channel. */
const told = <T extends object>(manager: T, answer: object): T => Object.assign(manager, answer);

export default {
  GameClubManager: () => {
    host({ wxApp: true, showGameClub: true, isEnoughLowestSDKVersion: true });
    SysRef.gameClubManager.showMe();
  },
  AddDeskManager: () => {
    host({ canAddDesk: true });
    SysRef.addDeskManager.openMe();
  },
  FollowManager: () => {
    host({ canFollow: true });
    SysRef.followManager.openMe();
  },
  FavouriteManager: () => {
    host({ canAddFav: true });
    SysRef.favouriteManager.openMe();
  },
  LiveTaskManager: () => {
    host({ showLive: true });
    SysRef.liveTaskManager.openMe();
  },
  BindPhoneManager: () => SysRef.bindPhoneManager.openMe(),
  RecordManager: () => {
    host({ recorder: { start() {}, onStart() {}, onStop() {}, stop() {} } });
    SysRef.recordManager.openMe();
  },
  // Shown directly with the row of perk 112, so no recording has to be made first.
  RecordSharePanel: () => RecordSharePanel.getMe().showShare('', TplTable.getTbl(PFActTpl).getTplInfo(112)!),
  MoreGameManager: async () => {
    await opened(told(SysRef.moreGameManager, { _isThere: true }));
    const { btnExpand, listGame } = SysRef.moreGameManager.uiLoader!.view!;
    listGame.array = ['月下棋局', '拾贝', '一碗面', '猫与灯', '渡口打烊'].map((name, i) => ({
      name,
      icon: `icon/hero_${[1001, 1005, 2002, 3001, 4001][i]}.png`,
    }));
    btnExpand.emit('click', null as never);
    // It slides.
    await pause(1000);
  },
  ForeignLetter: () =>
    told(SysRef.foreignLetter, {
      _letter: { state: 1, entry_status: 1, image_url: 'ui/doorstep/doorRain.webp' },
    }).openMe(),
  HadrowManager: () => {
    const { data } = MyLogicData;
    // Lets the server open at this very second, so the panel's time has only just begun.
    data.openSrvSec = data.srvSysSec;
    SysRef.hadrowManager.openMe();
  },
  QQHBManager: () => {
    host({ hasExclusiveGifts: true });
    SysRef.qqHongBao.openMe();
  },
  QQHBLogPanel: async () => {
    host({ hasExclusiveGifts: true });
    // In this log `itemid` holds the time and `itemcount` the money in hundredths: 1050 stands for
    // 10.5元.
    const log = [{ itemid: MyLogicData.data.srvSysSec, itemcount: 1050, bind: false }];
    await opened(told(SysRef.qqHongBao, { state: { ...SysRef.qqHongBao.state, rmbtxlog: log } }));
    QQHBLogPanel.getMe().openMe();
  },
};
