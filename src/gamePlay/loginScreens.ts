import type { LoginScreens } from '../game/orv/login/LoginScreens';
import { DataReporter } from './proxys/logicImpl/DataReporter';
import { ItemGetPanel } from './proxys/renderImpl/sysImple/Managers/item/ItemGetPanel';
import { neighboursOf } from './proxys/renderImpl/sysImple/neighboursOf';
import { SysRef } from './proxys/renderImpl/sysImple/SysRef';
import { UIStage } from './proxys/renderImpl/sysImple/UIStage';

/** Where login leads, as soon as there are such. */
interface Neighbours {
  readonly funEntranceManager?: { selectHome(): void };
  readonly guideManager?: { pushGuide(id: number, again: boolean): void; readonly running: boolean };
  readonly guysManager?: { open(pass: number, again: boolean): void };
  readonly mgKnifeMain?: { openPassById(gameId: number, passId: number): void };
  readonly storyManager?: { playFerry(done: () => void): void };
}
const neighbours = neighboursOf<Neighbours>();

export const loginScreens: LoginScreens = {
  reporter: DataReporter,
  setHasRole(hasRole) {
    SysRef.actEntranceManager.hasRole = hasRole;
  },
  startFirstGuide() {
    // Also to those who lost the line on the way.
    neighbours.guideManager?.pushGuide(1, true);
    // Where none begins, nothing else would lead to a role.
    return neighbours.guideManager?.running ?? false;
  },
  openMiniGame(mode) {
    if (mode === 7) neighbours.mgKnifeMain?.openPassById(1, 1000);
    // The way there is told first.
    const runner = mode === 2 ? neighbours.guysManager : null;
    if (runner) neighbours.storyManager?.playFerry(() => runner.open(1, false));
    return !!runner || (mode === 7 && !!neighbours.mgKnifeMain);
  },
  get playsAlone() {
    return UIStage.getMe().playsAlone;
  },
  goHome() {
    const uiStage = UIStage.getMe();
    const { holdsEdits, playsOn, showsChlgRet } = uiStage;
    // The result of a battle comes only once, and what was edited or written nobody wants to do again.
    if (playsOn || showsChlgRet || holdsEdits) return;
    uiStage.waysBack.loseLine();
    // Nor has anybody seen what came just then: the box that told of the lost line lay above it.
    uiStage.closeALLFloatUI(undefined, false, uiStage.windowsOf(ItemGetPanel));
    neighbours.funEntranceManager?.selectHome();
  },
};
