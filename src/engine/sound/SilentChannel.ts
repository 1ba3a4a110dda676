import { timer } from '../time/Timer';
import { SoundChannel } from './SoundChannel';

/** Takes as long as the sound would, for hosts that play nothing now. */
export class SilentChannel extends SoundChannel {
  volume = 1;

  /** In ms; a sound without end takes Infinity. */
  constructor(duration: number) {
    super();
    if (duration < Number.POSITIVE_INFINITY) timer.once(duration, this, this.end);
  }

  override stop(): void {
    super.stop();
    timer.clearAll(this);
  }
}
