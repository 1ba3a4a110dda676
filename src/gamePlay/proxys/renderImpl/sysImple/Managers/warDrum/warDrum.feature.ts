import { feature } from '#game';
import { WarDrumPanel } from './WarDrumPanel';

export default feature({ managers: { warDrumPanel: WarDrumPanel } });
