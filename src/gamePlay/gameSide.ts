/*
 * Answers what the channel layer asks about the running game and passes its requests on to the
 * game's managers. Most answers come from getters that read the data at the moment of asking, so
 * this object holds no state of its own to keep in step. Managers that may be absent are reached
 * through `neighbours` with optional calls: questions then fall back to null, false or an empty
 * list, and requests do nothing. `index.ts` puts the object into `PfApi.game` before the features
 * start.
 */
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { OrvRender } from '../game/orv/render/OrvRender';
import { SendMsgTools } from '../game/orv/render/sysTools/utils/SendMsgTools';
import type { AdAnswer, AdOutcome, AdUnits, GameSide, Played } from '../pf/GameSide';
import { beforeTheGame } from '../pf/GameSide';
import { MyLogicData } from './proxys/logicImpl/MyLogicData';
import { EconomySrv } from './proxys/renderImpl/sysImple/Managers/economy/EconomySrv';
import { MessageBox } from './proxys/renderImpl/sysImple/Managers/messageBox/MessageBox';
import { neighboursOf } from './proxys/renderImpl/sysImple/neighboursOf';
import { SysRef } from './proxys/renderImpl/sysImple/SysRef';

/** Who knows what channels ask for. */
interface Neighbours {
  readonly adManager?: {
    isADPrivilege(): boolean;
    unitsOf(adId: number): AdUnits | null;
    playADCall(outcome: AdOutcome, answer?: AdAnswer): void;
  };
  readonly gameClubManager?: {
    isGetGameClubDataPrivacy: boolean;
    readonly dataTypes: readonly object[];
  };
  readonly addDeskManager?: { openMe(): boolean };
  readonly svipManager?: { showMe(): void };
}
const neighbours = neighboursOf<Neighbours>();

export const gameSide: GameSide = {
  get played(): Played {
    // Some channels ask while the player is still on the way.
    if (!OrvRender.logicData) return beforeTheGame.played;
    // Reached only once `logicData` is there. The object built below is a snapshot with new arrays
    // of ids, so whoever wants later values has to read `played` again.
    const { VipLev: vip, MyYB: jade, pkValue, sex } = MyLogicData;
    const { friendManager, myClanData: clan, reChargeData } = SysRef;
    return {
      level: MyLogicData.getLevel(),
      vip,
      jade,
      power: MyLogicData.getCP(),
      pkValue,
      sex,
      paid: reChargeData.Total,
      guild: {
        id: clan.ClanId,
        name: clan.ClanName,
        level: clan.ClanLev,
        masterName: clan.MasterName,
        position: clan.ClanPower,
        isMaster: clan.isMaster(),
      },
      friends: friendManager.friend.map(({ dwOnlyId }) => dwOnlyId),
      blocked: friendManager.blocked.map(({ dwOnlyId }) => dwOnlyId),
    };
  },
  get now() {
    return MyLogicData.data.srvSysSec;
  },
  get serverDay() {
    return MyLogicData.data.openSrvDay;
  },
  // An absent manager yields undefined here; `??` turns it into the null that the type promises.
  adUnits: (adId) => neighbours.adManager?.unitsOf(adId) ?? null,
  get hasAdPrivilege() {
    return neighbours.adManager?.isADPrivilege() ?? false;
  },
  adPlayed: (outcome, answer) => neighbours.adManager?.playADCall(outcome, answer),
  get clubDataTypes() {
    return neighbours.gameClubManager?.dataTypes ?? [];
  },
  clubDataAllowed() {
    // Sets a flag instead of making a call. Without the manager the permission is dropped, not
    // kept for one that comes later.
    if (neighbours.gameClubManager) neighbours.gameClubManager.isGetGameClubDataPrivacy = true;
  },
  ask: ({ label, text, title }, sure) => MessageBox.ask(text, { sure, title, sureLabel: label }),
  copied: (isThere) => SendMsgTools.messageLocalText(isThere ? Texts.COPIED : Texts.NOT_COPIED),
  offerDesktop: () => neighbours.addDeskManager?.openMe(),
  pay: (goods, exts) => EconomySrv.payByRoute(goods, exts),
  offerSvip: () => neighbours.svipManager?.showMe(),
};
