import { feature } from '#game';
import { SoundCtrl } from './SoundCtrl';

export default feature({ managers: { soundCtrl: SoundCtrl } });
