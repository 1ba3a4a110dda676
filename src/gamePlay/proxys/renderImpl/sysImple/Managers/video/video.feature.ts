import { feature } from '#game';
import { RetReplayCus } from './RetReplayCus';
import { VideoManager } from './VideoManager';

/** Battles: recordings of battles (录像), to watch, like, share and collect. */
export default feature({
  managers: { videoManager: VideoManager },
  decoders: { '2.72': RetReplayCus },
});
