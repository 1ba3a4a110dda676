import { SkEffect } from './SkEffect';

/** Pictures that are kept for each second of playing. */
const FRAMES = 15;

/** An effect that comes and goes: it keeps its file meanwhile. */
export class SkLongEff extends SkEffect {
  override playbackRate(rate: number): void {
    super.playbackRate(rate);
    this.frameCacheRate = Math.ceil(FRAMES / rate);
  }

  override checkReleaseRef(): void {
    if (this.destroyed || !this.template) super.checkReleaseRef();
  }
}
