import { CardCamp, ManagerBase, SysRef, UIStage } from '#game';
import { tujian3UI } from '#views';
import { CardCollectRwdTpl } from './CardCollectRwdTpl';
import type { Gallery } from './Gallery';

/** All that the points of a camp bring. */
export class GalleryRewards extends ManagerBase<tujian3UI> {
  private _camp = 0;
  private _gallery: Gallery | null = null;

  constructor() {
    super(tujian3UI);
  }

  protected override initManager(): void {
    this.followOpen({ updateBagWealth: this._render });
  }

  open(camp: number, gallery: Gallery): void {
    this._camp = camp;
    this._gallery = gallery;
    this.openMe();
  }

  /** Something was claimed. */
  refresh(): void {
    if (this.isOpen) this._render();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnGet.on('click', this, () => SysRef.cardLibraManager.claimPoints(this._camp));
  }

  protected override afterOpen(): void {
    this._render();
    const next = this._ui.listIntegral.array.findIndex(({ isClaimed }) => !isClaimed);
    this._ui.listIntegral.scrollTo(Math.max(0, next));
  }

  private _render(): void {
    const { _camp: camp, _gallery: gallery, _ui } = this;
    if (!gallery) return;
    const next = gallery.nextReward(camp);
    _ui.camptitle.text = CardCamp.getNameTitle(camp, false);
    _ui.labPoints.text = `${gallery.pointsOf(camp)}`;
    _ui.listIntegral.array = CardCollectRwdTpl.ofCamp(camp).map((reward) => ({
      score: reward.score,
      rwd: reward.rwd,
      isClaimed: gallery.isClaimed(reward),
      isOpen: gallery.canClaim(reward),
    }));
    _ui.btnGet.disabled = !next || !gallery.canClaim(next);
  }
}
