import type { ManagerBase } from '#game';
import { neighboursOf } from '#game';

/** An icon of the main screen that opens a frame. */
interface IconFrame {
  readonly mainIconData: { readonly isDirectlyBind: boolean; readonly tpl?: { readonly id: number } };
  readonly subBtnInfo: readonly object[];
}

interface Guide {
  readonly progs: readonly { readonly closeAct: number }[];
  readonly step: { readonly row: { readonly compName: string } } | null;
}

/** Managers that the main screen speaks to, as soon as there are such. */
interface Neighbours {
  readonly actADTipPanel?: ManagerBase & { refreshPanel(): void; readonly isOffered: boolean };
  readonly activityMan?: { actLevlelOpen?(): void };
  readonly activityNotice?: { open(args: object): void };
  readonly autoHuntingManager?: ManagerBase;
  readonly bottomViewManager?: {
    refreshBox?(): void;
    readonly bottomViewArr?: readonly IconFrame[];
    setEndTime?(name: string, time: string): void;
  };
  readonly cardMain?: ManagerBase;
  readonly combatChlgManager?: { canJumpOut(): boolean; readonly curField: ManagerBase | null };
  readonly combatInfoManager?: ManagerBase;
  readonly cpChangeTip?: { showCPChange(before: number, now: number): void };
  readonly funcopenManager?: {
    sysAvailable(funID: number): boolean;
    panelCanOpen(funID: number, bShowTips?: boolean): boolean;
    panelOpenDesc?(funID: number): string;
    checkAwaitSysGuide?(): void;
  };
  readonly gameClubManager?: { showMe(): void; readonly isOffered: boolean };
  readonly guideManager?: {
    pushGuide(id: number): void;
    readonly running: boolean;
    readonly curGuide: Guide | null;
  };
  readonly hitRwdManager?: { autoCheck(): void };
  readonly mainTaskManager?: ManagerBase;
  readonly nextDoorManager?: ManagerBase;
  readonly levChange?: { checkOpen(): void };
  readonly luxFChargeMan?: { needOpenLuxFirstCharge(): void };
  readonly pushBox?: ManagerBase;
  readonly recordManager?: ManagerBase & { stopRecord(): void; readonly isOffered: boolean };
  readonly soundCtrl?: { checkPlayBGM?(): void; playFollowingSound?(name: string): void };
  readonly threeRealmsMainManager?: { setActEntranThreeRealmsMainTime(): void };
  readonly threeRealmsPracticeMainManager?: { setActEntranThreeRealmsMainTime(): void };
  readonly upcomingManager?: ManagerBase;
}

export const neighbours = neighboursOf<Neighbours>();

/** The manager behind a field of `SysRef`; null while no feature brings it. */
export const managerOf = (field: string): ManagerBase | null =>
  neighboursOf<Readonly<Record<string, ManagerBase | undefined>>>()[field] ?? null;
