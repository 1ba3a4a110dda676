import { feature } from '#game';
import { RaceMainPanel } from './RaceMainPanel';

export default feature({ managers: { raceMainPanel: RaceMainPanel } });
