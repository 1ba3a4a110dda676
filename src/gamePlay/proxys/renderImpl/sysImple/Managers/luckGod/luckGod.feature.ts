import { feature } from '#game';
import { LuckGodFrame } from './LuckGodFrame';

/** Draws: the hall of the fortune god, who can be asked again. */
export default feature({ managers: { tfyManger: LuckGodFrame } });
