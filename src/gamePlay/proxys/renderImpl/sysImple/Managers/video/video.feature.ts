import { feature } from '#game';
import { RetReplayCus } from './RetReplayCus';
import { VideoManager } from './VideoManager';

export default feature({
  managers: { videoManager: VideoManager },
  decoders: { '2.72': RetReplayCus },
});
