import type { Video } from './MiniHost';

/** The host's video for an ad, which later plays use again. */
export class VideoRecord {
  /** 1 while it is to be played. */
  state: 0 | 1 = 0;
  /** The host has shown it, or given up: it can be asked again. */
  showSuccess = true;
  private _closed: ((end?: { readonly isEnded?: boolean }) => void) | null = null;

  constructor(readonly video: Video) {}

  /** `closed` hears of this play alone: a reward is due once. */
  begin(closed: (watched: boolean) => void): void {
    this.end();
    this.state = 1;
    this._closed = (end) => {
      this.end();
      closed(end?.isEnded === true);
    };
    this.video.onClose(this._closed);
  }

  /** Nobody waits for it any longer: loaded later, it doesn't play. One that the host already begins to show still counts. */
  giveUp(): void {
    this.state = 0;
    this.showSuccess = true;
  }

  end(): void {
    this.state = 0;
    if (this._closed) this.video.offClose(this._closed);
    this._closed = null;
  }
}
