import { feature } from '#game';
import { PlotManager } from './PlotManager';
import { StoryField } from './StoryField';
import { StoryManager } from './StoryManager';

export default feature({
  managers: { storyManager: StoryManager, storyField: StoryField, plotManager: PlotManager },
});
