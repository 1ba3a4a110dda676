/*
 * Gathers the gameplay code into one object for the code that leads the game, and prepares engine
 * and game when `start` runs. `start` first makes `gameSide` reachable, then fills the engine's
 * tables of inks and scene classes, then ties the reconnect check to scene changes, and starts the
 * features last. Its promise resolves when `startFeatures` calls back.
 */
import { paperInks, scenes } from '#engine';
import { features, records } from '../../.cache/features';
import { sceneClasses } from '../../.cache/sceneClasses';
import type { GamePlayCode } from '../game/GamePlay';
import { ReconnectTip } from '../game/orv/login/view/ReconnectTip';
import { OrvRender } from '../game/orv/render/OrvRender';
import { EventBridge } from '../game/orv/render/sysTools/utils/EventBridge';
import { inksForPaper } from '../game/orv/render/sysTools/utils/inksForPaper';
import { PfApi } from '../pf/PfApi';
import { gameSide } from './gameSide';
import { loginScreens } from './loginScreens';
import { LogicProxy } from './proxys/logicImpl/LogicProxy';
import { MyLogicData } from './proxys/logicImpl/MyLogicData';
import { MapProxy } from './proxys/mapImpl/MapProxy';
import { startFeatures } from './proxys/renderImpl/sysImple/feature';
import { SysRef } from './proxys/renderImpl/sysImple/SysRef';

/** The gameplay code, as the leaders meet it. */
export const gamePlayCode: GamePlayCode = {
  LogicProxy,
  MapProxy,
  // Imported on demand, so the avatar code is not needed before the first call; later calls get
  // the same module again.
  loadAvatar: async () => (await import('./proxys/avatarImpl/AvatarProxy')).AvatarProxy,
  loginScreens,
  roleCard: () => ({ level: MyLogicData.getLevel(), head: SysRef.roleInfoManager.portrait }),
  endBattles: () => SysRef.combatChlgManager.freePlayer(),
  start() {
    PfApi.game = gameSide;
    for (const [ink, onPaper] of inksForPaper) paperInks.set(ink, onPaper);
    // Comes before `startFeatures`, so that a feature which opens a scene while starting finds its
    // class registered.
    for (const [name, type] of Object.entries(sceneClasses)) scenes.registerClass(name, type);
    OrvRender.proxy?.addFollower(ReconnectTip.getMe());
    // Hosts cut the line of a game that they hide.
    EventBridge.getMe().on('sceneChange', ReconnectTip.getMe(), () => ReconnectTip.getMe().checkReconnect());
    // Turns the callback into a promise. A throw during the call rejects it, but if `done` is
    // never called it stays pending.
    return new Promise((done) => startFeatures(features, records, done));
  },
};
