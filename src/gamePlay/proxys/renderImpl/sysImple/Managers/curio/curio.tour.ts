/*
 * Opens the milestone track through the manager, which supplies its rows and counts.
 */
import { SysRef } from '#game';

export default { CurioRwdPanel: () => SysRef.curioTreaManager.openRwd() };
