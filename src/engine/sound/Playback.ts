import type { Sound } from './Sound';
import { SoundChannel } from './SoundChannel';

/** The channel that a caller holds: its sound may still be loading. */
export class Playback extends SoundChannel {
  private _channel: SoundChannel | null = null;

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

  /** Null when it could not be loaded. */
  begin(sound: Sound | null): void {
    if (this.isStopped) return;
    this._channel = sound?.play(this._startTime, this._loops, this._speed) ?? null;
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
