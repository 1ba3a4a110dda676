import { feature } from '#game';
import { WgEntranManager } from './WgEntranManager';
import { WorshipManager } from './WorshipManager';

export default feature({ managers: { wgEntranManager: WgEntranManager, worshipManager: WorshipManager } });
