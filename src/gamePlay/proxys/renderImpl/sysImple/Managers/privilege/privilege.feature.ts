import { feature } from '#game';
import { SpMallManager } from './SpMallManager';

export default feature({ managers: { spMallManager: SpMallManager } });
