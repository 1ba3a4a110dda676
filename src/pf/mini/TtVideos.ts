import { RewardedVideos } from './RewardedVideos';

/** They show once they are loaded, one at a time. */
export class TtVideos extends RewardedVideos {
  protected override readonly _loads = true;
  protected override readonly _options = {};
  private _isPlayAD = false;

  override play(adId: number, adUnitId: string, closed: (watched: boolean) => void): void {
    if (this._isPlayAD) return;
    this._isPlayAD = true;
    super.play(adId, adUnitId, (watched) => {
      this._isPlayAD = false;
      closed(watched);
    });
  }

  protected override _goOnWithout(tells: boolean): void {
    this._isPlayAD = false;
    super._goOnWithout(tells);
  }
}
