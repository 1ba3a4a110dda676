import { feature } from '#game';
import { RET_FRUITMACHINE_ACTION } from './RET_FRUITMACHINE_ACTION';

export default feature({ decoders: { '28.179': RET_FRUITMACHINE_ACTION } });
