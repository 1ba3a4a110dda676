import type { LoginScreens } from '../game/orv/login/LoginScreens';
import { DataReporter } from './proxys/logicImpl/DataReporter';
import { SysRef } from './proxys/renderImpl/sysImple/SysRef';
import { UIStage } from './proxys/renderImpl/sysImple/UIStage';

/** What comes later than login, by its field of `SysRef`; null while no feature brings it. */
const later = (field: string): Record<string, (...args: unknown[]) => void> | null =>
  (SysRef as unknown as Record<string, Record<string, () => void>>)[field] ?? null;

export const loginScreens: LoginScreens = {
  reporter: DataReporter,
  setHasRole(hasRole) {
    SysRef.actEntranceManager.hasRole = hasRole;
  },
  startFirstGuide() {
    // Also to those who lost the line on the way.
    later('guideManager')?.pushGuide(1, true);
    return !!later('guideManager');
  },
  openMiniGame(mode) {
    if (mode === 7) later('mgKnifeMain')?.openPassById(1, 1000);
    // The way there is told first.
    const runner = mode === 2 ? later('guysManager') : null;
    if (runner) later('storyManager')?.playFerry(() => runner.open(1, false));
    return !!runner || (mode === 7 && !!later('mgKnifeMain'));
  },
  goHome() {
    UIStage.getInstance().closeALLFloatUI();
    later('funEntranceManager')?.selectHome?.();
  },
};
