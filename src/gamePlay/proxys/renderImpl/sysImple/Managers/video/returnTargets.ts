import { SysRef } from '#game';
import { neighbours } from './neighbours';
import { OperType } from './OperType';

/** Their fields end such a battle as any other replay. */
const ownFields: readonly number[] = [OperType.ARENA, OperType.CLAN_BATTLE, OperType.BOSS, OperType.WARGOD_BATTLE];

/** What a battle is given to play: whether it is a replay, and where it leads back to. */
export function wayOf(operType: number): [isReplay: boolean, video: number] {
  return ownFields.includes(operType) ? [true, 0] : [operType === OperType.VIDEO, operType];
}

/** What opens above the home screen after the battle. Targets that aren't listed bring their screens back themselves. */
const screens: Readonly<Record<number, () => void>> = {
  [OperType.VIDEO]: () => SysRef.videoManager.comeBack(),
  [OperType.CHAT]: () => neighbours.chatManager?.openMe(),
  [OperType.KINGROAD]: () => neighbours.krManager?.openMe(),
  [OperType.CHLGBOOK]: () => {
    neighbours.chlgBookManager?.openMe();
    neighbours.chlgBookRecsTip?.openMe();
  },
  [OperType.LADDER]: () => {},
  [OperType.CS_CHAPION]: () => neighbours.csChapion?.openMe(),
  [OperType.TRUGA]: () => neighbours.trugaChapion?.openMe(),
  [OperType.THREEREALMS]: () => neighbours.threeRealmsRecordField?.closeField(),
  [OperType.CAMP_SUPREME]: () => neighbours.factionSuremeManager?.openMe(),
};

export function returnTo(operType: number): void {
  const open = screens[operType];
  if (!open) return;
  SysRef.funEntranceManager.changeUI2HomeMode(true);
  open();
}
