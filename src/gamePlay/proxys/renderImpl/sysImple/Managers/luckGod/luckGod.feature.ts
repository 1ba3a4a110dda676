import { feature } from '#game';
import { LuckGodFrame } from './LuckGodFrame';

export default feature({ managers: { tfyManger: LuckGodFrame } });
