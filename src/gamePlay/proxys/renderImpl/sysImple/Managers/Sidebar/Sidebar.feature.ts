import { feature } from '#game';
import { SidebarManager } from './SidebarManager';

/** Channels: a reward for coming into the game from the host's sidebar (侧栏有礼). */
export default feature({ managers: { sidebarManager: SidebarManager } });
