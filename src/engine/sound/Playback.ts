import { timer } from '../time/Timer';
import type { Sound } from './Sound';
import { SoundChannel } from './SoundChannel';

/** Ms between two steps of a fade. */
const STEP = 30;
/** Ms after which a sound that had to load belongs to nothing that is still seen. */
const LATE = 2000;

/** The channel that a caller holds: its sound may still be loading. */
export class Playback extends SoundChannel {
  private _channel: SoundChannel | null = null;
  private readonly _asked = timer.now;

  constructor(
    private _volume: number,
    private readonly _startTime: number,
    private readonly _loops: number,
    private readonly _speed = 1,
  ) {
    super();
  }

  get volume(): number {
    return this._volume;
  }

  set volume(volume: number) {
    this._volume = volume;
    if (this._channel) this._channel.volume = volume;
  }

  /** It can be heard, or could be. */
  get hasBegun(): boolean {
    return this._channel !== null;
  }

  /** Grows louder or softer for so many ms. */
  fade(volume: number, ms: number, done?: () => void): void {
    timer.clearAll(this);
    const from = this.volume;
    const start = timer.now;
    const step = (): void => {
      const part = Math.min(1, (timer.now - start) / ms);
      this.volume = from + (volume - from) * part;
      if (part < 1) return;
      timer.clearAll(this);
      done?.();
    };
    timer.loop(STEP, this, step);
  }

  override get position(): number {
    return this._channel?.position ?? this._startTime;
  }

  /** Null when it could not be loaded. Music and other endless ones are never too late. */
  begin(sound: Sound | null): void {
    if (this.isStopped) return;
    const isLate = this._loops > 0 && timer.now - this._asked > LATE;
    this._channel = (!isLate && sound?.play(this._startTime, this._loops, this._speed)) || null;
    if (!this._channel) {
      // Who waits for its end goes on.
      this.end();
      return;
    }
    this._channel.volume = this._volume;
    this._channel.once('complete', this, this.end);
  }

  override stop(): void {
    if (this.isStopped) return;
    timer.clearAll(this);
    super.stop();
    this._channel?.stop();
  }
}
