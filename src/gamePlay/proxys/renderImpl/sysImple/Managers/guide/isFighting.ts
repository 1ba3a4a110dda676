import { SysRef } from '#game';

/** A battle is on the screen. */
export const isFighting = (): boolean => SysRef.combatChlgManager.curField?.isOpen ?? false;
