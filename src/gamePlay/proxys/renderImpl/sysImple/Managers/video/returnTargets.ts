import { SysRef, UIStage } from '#game';
import { neighbours } from './neighbours';
import { OperType } from './OperType';

/** Their fields end such a battle as any other replay. */
const ownFields: readonly number[] = [OperType.ARENA, OperType.CLAN_BATTLE, OperType.BOSS, OperType.WARGOD_BATTLE];

/** What a battle is given to play: whether it is a replay, and where it leads back to. */
export function wayOf(operType: number): [isReplay: boolean, video: number] {
  return ownFields.includes(operType) ? [true, 0] : [operType === OperType.VIDEO, operType];
}

/** Pages that come back with the reports or the pairing from which the battle was watched. */
const pages = {
  [OperType.KINGROAD]: 'krManager',
  [OperType.CS_CHAPION]: 'csChapion',
  [OperType.TRUGA]: 'trugaChapion',
  [OperType.CAMP_SUPREME]: 'factionSuremeManager',
} as const;

/** What opens above the home screen after the battle. Targets that aren't listed bring their screens back themselves. */
const screens: Readonly<Record<number, () => void>> = {
  [OperType.VIDEO]: () => SysRef.videoManager.comeBack(),
  [OperType.CHAT]: () => neighbours.chatManager?.openMe(),
  [OperType.CHLGBOOK]: () => {
    neighbours.chlgBookManager?.openMe();
    neighbours.chlgBookRecsTip?.openMe();
  },
  [OperType.LADDER]: () => {},
  [OperType.THREEREALMS]: () => neighbours.threeRealmsRecordField?.closeField(),
};

/** It opens the screen that the player came from; after others the mode's own does. */
export const bringsBack = (operType: number): boolean => operType in pages || operType in screens;

export function returnTo(operType: number): void {
  const page = neighbours[pages[operType as keyof typeof pages]];
  const open = screens[operType];
  if (page) {
    SysRef.funEntranceManager.changeUI2HomeMode();
    UIStage.getMe().reopen(page);
  } else if (open) {
    SysRef.funEntranceManager.changeUI2HomeMode(true);
    open();
  }
}
