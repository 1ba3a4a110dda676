import type { AudioOutput } from '../host/Host';
import { mixerOf } from './mixerOf';
import { SoundChannel } from './SoundChannel';

/** Seconds in which a sound comes and goes that begins or ends in its middle: it would click. */
const FADE = 0.03;

/** Plays a decoded sound in the browser. */
export class WebChannel extends SoundChannel {
  private readonly _source: AudioBufferSourceNode;
  private readonly _edge: GainNode;
  private readonly _gain: GainNode;
  /** Seconds of the output at which the file would have begun. */
  private readonly _began: number;

  /** `startTime` in ms; 0 loops go on for ever. */
  constructor(
    private readonly _output: AudioOutput,
    private readonly _buffer: AudioBuffer,
    startTime: number,
    loops: number,
    private readonly _speed = 1,
  ) {
    super();
    const { currentTime } = _output;
    const start = startTime / 1000;
    this._began = currentTime - start / _speed;
    this._gain = _output.createGain();
    this._gain.connect(mixerOf(_output));
    this._edge = _output.createGain();
    this._edge.connect(this._gain);
    if (start) {
      this._edge.gain.setValueAtTime(0, currentTime);
      this._edge.gain.linearRampToValueAtTime(1, currentTime + FADE);
    }
    this._source = _output.createBufferSource();
    this._source.buffer = _buffer;
    this._source.loop = loops !== 1;
    this._source.playbackRate.value = _speed;
    this._source.connect(this._edge);
    this._source.onended = () => this.end();
    this._source.start(0, start);
    if (loops > 1) this._source.stop(this._began + (_buffer.duration * loops) / _speed);
  }

  get volume(): number {
    return this._gain.gain.value;
  }

  set volume(volume: number) {
    this._gain.gain.value = volume;
  }

  override get position(): number {
    const played = (this._output.currentTime - this._began) * this._speed;
    return (played % this._buffer.duration) * 1000;
  }

  override stop(): void {
    if (this.isStopped) return;
    super.stop();
    const { currentTime, state } = this._output;
    this._source.onended = () => this._gain.disconnect();
    // A silent output would play the rest when it wakes.
    const fade = state === 'running' ? FADE : 0;
    if (fade) this._edge.gain.setTargetAtTime(0, currentTime, fade / 5);
    this._source.stop(currentTime + fade);
  }
}
