import { feature } from '#game';
import { AdventureManager } from './AdventureManager';
import { AutoHuntingManager } from './AutoHuntingManager';

export default feature({
  managers: { autoHuntingManager: AutoHuntingManager, adventureManager: AdventureManager },
});
