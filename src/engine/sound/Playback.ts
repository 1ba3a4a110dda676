import { timer } from '../time/Timer';
import type { Sound } from './Sound';
import { SoundChannel } from './SoundChannel';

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
    super.stop();
    this._channel?.stop();
  }
}
