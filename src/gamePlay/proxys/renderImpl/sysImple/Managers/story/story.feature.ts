import { feature } from '#game';
import { PlotManager } from './PlotManager';
import { StoryField } from './StoryField';
import { StoryManager } from './StoryManager';

/** City: stories that are told before a player has a role, and scenes on the map of the world. */
export default feature({
  managers: { storyManager: StoryManager, storyField: StoryField, plotManager: PlotManager },
});
