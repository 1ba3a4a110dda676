import type { ItemRecord } from '#game';
import { GetWayTip, SendMsgTools, TipsBase } from '#game';
import type { Int64 } from '#netData';
import { shenzhuang7UI } from '#views';
import { alike } from './piece';
import { SZTpl } from './SZTpl';

const MOST = 2229; // 最多选择&0&件

interface Offer {
  readonly info: ItemRecord;
  readonly select: readonly Int64[];
  /** Hears of the choice. */
  confirmSelect(ids: readonly Int64[]): void;
}

/** Chooses the pieces that a breakthrough uses up. */
export class RiseListTips extends TipsBase<shenzhuang7UI, Offer> {
  static readonly MAX_NUM = 2;
  private _chosen: readonly Int64[] = [];

  constructor() {
    super(shenzhuang7UI);
  }

  override get holdsEdits(): boolean {
    return this._chosen.length > 0;
  }

  override open(offer: Offer): void {
    this._chosen = offer.select;
    super.open(offer);
  }

  /** Whether one more may be taken. */
  checkSelect(): boolean {
    const { riseNum = 0 } = SZTpl.queryByID(this._info.info.dwBaseId) ?? {};
    const most = Math.min(riseNum, RiseListTips.MAX_NUM);
    if (this._chosen.length < most) return true;
    SendMsgTools.messageLocalText(MOST, [most]);
    return false;
  }

  protected override initPanel(): void {
    super.initPanel();
    const { btnDone, btnWay, listPiece } = this._ui;
    listPiece.on('select', this, (index: number) => {
      const piece = listPiece.array[index]?.item;
      listPiece.selectedIndex = -1;
      if (piece) this._toggle(piece.i64Id!);
    });
    btnWay.on('click', this, () => GetWayTip.getMe().openID(this._info.info.dwBaseId));
    btnDone.on('click', this, () => {
      this._info.confirmSelect(this._chosen);
      this.closeMe();
    });
  }

  protected override renderInfo(): void {
    const pieces = alike(this._info.info);
    // What is gone makes room for others.
    this._chosen = pieces.flatMap(({ i64Id }) => (this._chosen.includes(i64Id) ? i64Id : []));
    this._ui.btnDone.visible = pieces.length > 0;
    this._ui.btnWay.visible = !pieces.length;
    this._ui.listPiece.array = pieces.map((item) => ({
      item,
      isChosen: this._chosen.includes(item.i64Id),
    }));
  }

  private _toggle(id: Int64): void {
    if (this._chosen.includes(id)) this._chosen = this._chosen.filter((each) => each !== id);
    else if (this.checkSelect()) this._chosen = [...this._chosen, id];
    this.renderInfo();
  }
}
