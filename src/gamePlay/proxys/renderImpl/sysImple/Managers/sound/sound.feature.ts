import { feature } from '#game';
import { SoundCtrl } from './SoundCtrl';

/** Ground: music, effects and voices. */
export default feature({ managers: { soundCtrl: SoundCtrl } });
