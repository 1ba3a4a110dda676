import { feature } from '#game';
import { RaceMainPanel } from './RaceMainPanel';
import { RaceTowerField } from './RaceTowerField';
import { RaceTowerManager } from './RaceTowerManager';

/** Battles: the towers of the camps (阵营塔), which let in heroes of their own. */
export default feature({
  managers: { raceMainPanel: RaceMainPanel, raceTower: RaceTowerManager, raceTowerField: RaceTowerField },
  redDots: ['PRACTICE_TOWER'],
});
