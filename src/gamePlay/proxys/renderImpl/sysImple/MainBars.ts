import type { View } from '#engine';
import type { ManagerBase } from './ManagerBase';
import { neighboursOf } from './neighboursOf';

const TOP = 1;
const FOOT = 2;
const KEEP = -1;

/** Which bars of the main screen stay while a panel is on top. */
const eDecoration: Readonly<Record<string, number>> = { 天栏: TOP, 地栏: FOOT, 天地栏: TOP | FOOT, 维持: KEEP };

/** What panels need of the main screen's managers, as soon as there are such. */
interface MainScreen {
  readonly topBannerManager?: ManagerBase;
  readonly funEntranceManager?: ManagerBase & {
    readonly HomeMode?: boolean;
    changeUI2HomeMode?(closeFloatUI: boolean, openCmder: ManagerBase): void;
    checkShowCPChangeTips?(): void;
    checkFunEntranceSelect?(): void;
  };
  readonly autoHuntingManager?: ManagerBase;
  readonly combatChlgManager?: { panelFailed?(): void };
}

export const mainScreen = (): MainScreen => neighboursOf<MainScreen>();

export const decorationOf = (panel: View | null): number => eDecoration[`${panel?.ui.decoration ?? '维持'}`] ?? 0;

const barsOf = ({ topBannerManager, funEntranceManager }: MainScreen) =>
  [topBannerManager?.uiLoader?.view, funEntranceManager?.uiLoader?.view] as const;

export const isBar = (panel: View): boolean => barsOf(mainScreen()).includes(panel);

/** Shows the bars that go with a panel. Until both are loaded they stay as they are. */
export function renderDecoration(decoration: number): void {
  const [top, foot] = barsOf(mainScreen());
  if (decoration === KEEP || !top || !foot) return;
  top.visible = (decoration & TOP) !== 0;
  foot.visible = (decoration & FOOT) !== 0;
}

export const keepsBars = (panel: View): boolean => decorationOf(panel) === KEEP;
