import { feature } from '#game';
import { WarDrumPanel } from './WarDrumPanel';

/** Gear: the war drum (战鼓) that a hero carries. */
export default feature({ managers: { warDrumPanel: WarDrumPanel } });
