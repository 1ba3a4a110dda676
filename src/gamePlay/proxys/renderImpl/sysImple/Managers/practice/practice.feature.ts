import { feature } from '#game';
import { PracticeFormat } from './PracticeFormat';
import { PracticeTowerField } from './PracticeTowerField';
import { PracticeTowerManager } from './PracticeTowerManager';
import { pbMultiFightCus } from './pbMultiFightCus';

/** Battles: the trial tower, one fixed battle a floor, with recordings of those who won. */
export default feature({
  managers: {
    practiceTower: PracticeTowerManager,
    practiceTowerField: PracticeTowerField,
    practiceTowerCha2Teams: PracticeFormat,
  },
  decoders: { '7.29': pbMultiFightCus },
  redDots: ['PRACTICE_TOWER', 'PRACTICE_TOWER_RWD', 'PRACTICE_TOWER_LIMITED', 'RACETOWER_PRAC'],
});
