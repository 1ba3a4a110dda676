import { feature } from '#game';
import { TrainingManager } from './TrainingManager';

export default feature({ managers: { trainingManager: TrainingManager } });
