import { feature } from '#game';
import { MiniGame } from './mini/MiniGame';

export default feature({ managers: { pushBox: MiniGame } });
