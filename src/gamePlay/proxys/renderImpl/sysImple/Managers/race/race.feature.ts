import { feature } from '#game';
import { RaceMainPanel } from './RaceMainPanel';
import { RaceTowerField } from './RaceTowerField';
import { RaceTowerManager } from './RaceTowerManager';

export default feature({
  managers: { raceMainPanel: RaceMainPanel, raceTower: RaceTowerManager, raceTowerField: RaceTowerField },
  redDots: ['PRACTICE_TOWER'],
});
