import { feature } from '#game';
import { StarKingManager } from './StarKingManager';
import { StarKingPage } from './StarKingPage';

export default feature({ managers: { starKingManager: StarKingManager, starKingPage: StarKingPage } });
