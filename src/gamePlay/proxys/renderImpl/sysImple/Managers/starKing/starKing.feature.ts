import { feature } from '#game';
import { StarKingManager } from './StarKingManager';
import { StarKingPage } from './StarKingPage';

/** Character: the pavilion of the star lords (星君), twelve seats, one for each job of heroes. */
export default feature({ managers: { starKingManager: StarKingManager, starKingPage: StarKingPage } });
