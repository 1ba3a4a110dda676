import { feature } from '#game';
import { SidebarManager } from './SidebarManager';

export default feature({ managers: { sidebarManager: SidebarManager } });
