/*
 * Stands up a battle on dailyInsField, only once the entry is called.
 */
import { SysRef, standBattle } from '#game';

const FIRST = 65214001;

export default { DailyInsField: () => standBattle(FIRST, SysRef.dailyInsField) };
