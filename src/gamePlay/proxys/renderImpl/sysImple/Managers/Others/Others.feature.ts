import { feature, OthersManager } from '#game';

export default feature({ managers: { othersManager: OthersManager } });
