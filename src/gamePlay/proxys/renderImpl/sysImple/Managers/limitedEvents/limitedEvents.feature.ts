import { feature } from '#game';
import { ChipScoreManager } from './ChipScoreManager';
import { GemScore } from './GemScore';
import { LimitManager } from './LimitManager';

export default feature({
  managers: { limitManager: LimitManager, gemScore: GemScore, chipScoreManager: ChipScoreManager },
});
