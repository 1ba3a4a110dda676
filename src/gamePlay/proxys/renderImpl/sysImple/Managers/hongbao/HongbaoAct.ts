import { ActFrameManager, ActivityType, BtnID } from '#game';
import { HongbaoManager } from './HongbaoManager';

const SUB_TYPE = 1;

/** Red packets rain twice a day. Its icon opens the panel alone. */
export class HongbaoAct extends ActFrameManager {
  readonly MainID: readonly number[] = [ActivityType.HONGBAO];
  readonly ButtonID = BtnID.HONGBAO;
  readonly RdType = 383;
  readonly hongbao: HongbaoManager;
  /** The player wants to see it: the server also lists its entries for other reasons. */
  private _isAsked = false;

  constructor() {
    super();
    this.hongbao = new HongbaoManager(ActivityType.HONGBAO, SUB_TYPE, this);
  }

  override open(): void {
    this._isAsked = true;
    super.open();
  }

  protected override onSubActChange(): void {
    if (this._isAsked) this.hongbao.openMe();
    this._isAsked = false;
  }
}
