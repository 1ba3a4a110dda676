import type { AudioOutput } from '../host/Host';
import { mixerOf } from './mixerOf';
import { SoundChannel } from './SoundChannel';

/** Seconds in which a sound that is cut off fades: it would click. */
const FADE = 0.03;

/** Plays a decoded sound in the browser. */
export class WebChannel extends SoundChannel {
  private readonly _source: AudioBufferSourceNode;
  private readonly _gain: GainNode;

  /** `startTime` in ms; 0 loops go on for ever. */
  constructor(
    private readonly _output: AudioOutput,
    buffer: AudioBuffer,
    startTime: number,
    loops: number,
    speed = 1,
  ) {
    super();
    this._gain = _output.createGain();
    this._gain.connect(mixerOf(_output));
    this._source = _output.createBufferSource();
    this._source.buffer = buffer;
    this._source.loop = loops !== 1;
    this._source.playbackRate.value = speed;
    this._source.connect(this._gain);
    this._source.onended = () => this.end();
    const start = startTime / 1000;
    this._source.start(0, start);
    if (loops > 1) this._source.stop(_output.currentTime + (buffer.duration * loops - start) / speed);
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
    const { currentTime, state } = this._output;
    this._source.onended = () => this._gain.disconnect();
    // A silent output would play the rest when it wakes.
    const fade = state === 'running' ? FADE : 0;
    if (fade) this._gain.gain.setTargetAtTime(0, currentTime, fade / 5);
    this._source.stop(currentTime + fade);
  }
}
