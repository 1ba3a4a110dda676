import type { Video } from './MiniHost';
import { MiniSound } from './MiniSound';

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
    const own: typeof this._closed = (end) => {
      // Some hosts say it again, or to those who no longer listen.
      if (this._closed !== own) return;
      this.end();
      this.showSuccess = true;
      MiniSound.goOn();
      closed(end?.isEnded === true);
    };
    this._closed = own;
    this.video.onClose(own);
  }

  /** False when that is on its way: a host may say twice that it has loaded one. Fails when it can't. */
  async show(): Promise<boolean> {
    if (!this.showSuccess) return false;
    this.showSuccess = false;
    try {
      await this.video.show();
      this.state = 0;
      // It may be closed by now.
      if (this._closed) MiniSound.pauseMusic();
      return true;
    } finally {
      this.showSuccess = true;
    }
  }

  /** Nobody waits for it any longer: loaded later, it doesn't play. One that the host already begins to show still counts. */
  giveUp(): void {
    this.state = 0;
    this.showSuccess = true;
  }

  end(): void {
    this.state = 0;
    const closed = this._closed;
    this._closed = null;
    if (closed) this.video.offClose?.(closed);
  }
}
