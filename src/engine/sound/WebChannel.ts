import type { AudioOutput } from '../host/Host';
import { SoundChannel } from './SoundChannel';

/** Plays a decoded sound in the browser. */
export class WebChannel extends SoundChannel {
  private readonly _source: AudioBufferSourceNode;
  private readonly _gain: GainNode;

  /** `startTime` in ms; 0 loops go on for ever. */
  constructor(output: AudioOutput, buffer: AudioBuffer, startTime: number, loops: number, speed = 1) {
    super();
    this._gain = output.createGain();
    this._gain.connect(output.destination);
    this._source = output.createBufferSource();
    this._source.buffer = buffer;
    this._source.loop = loops !== 1;
    this._source.playbackRate.value = speed;
    this._source.connect(this._gain);
    this._source.onended = () => this.end();
    const start = startTime / 1000;
    this._source.start(0, start);
    if (loops > 1) this._source.stop(output.currentTime + (buffer.duration * loops - start) / speed);
  }

  get volume(): number {
    return this._gain.gain.value;
  }

  set volume(volume: number) {
    this._gain.gain.value = volume;
  }

  override stop(): void {
    if (this.isStopped) return;
    super.stop();
    this._source.onended = null;
    this._source.stop();
    this._gain.disconnect();
  }
}
