import type { PointerInput, Sprite } from '#engine';
import { canClaim, ItemTool } from '#game';
import { huodongzi19UI } from '#views';
import type { ReturnBox } from './PlayerRegreHYCell';
import { PlayerRegressionActImpl } from './PlayerRegressionActImpl';
import { ReturnType } from './ReturnType';

/** How far the bubble begins left of its box, of its width. */
const LEFT = 0.63;

/** Points for whatever the player does after coming back, and boxes that they open. */
export class PlayerRegreHY extends PlayerRegressionActImpl<huodongzi19UI> {
  constructor() {
    super(huodongzi19UI);
  }

  get Type(): number {
    return ReturnType.POINTS;
  }
  protected get title(): string {
    return '灯还亮着';
  }

  protected override initPanel(): void {
    this._ui.imgPreview.visible = false;
    this._ui.on('click', this, this._tapped);
  }

  private get _boxes(): readonly ReturnBox[] {
    return this._tpls.map((tpl) => ({
      tpl,
      canGet: (this._info?.value ?? 0) >= tpl.param1,
      hasGet: this.isGot(tpl.subID),
      tap: (box) => this._tapBox(tpl.subID, box),
    }));
  }

  protected override renderPanel(): void {
    const { _tpls: rows, _ui } = this;
    const value = this._info?.value ?? 0;
    const most = rows.at(-1)?.param1 ?? 0;
    _ui.labMax.text = `/${most}`;
    _ui.labProRwd.text = `${value}`;
    _ui.proRwd.value = most ? Math.min(1, value / most) : 0;
    _ui.listPrevRwd.array = ItemTool.splitAsItems(rows[0]?.desc).map((item) => ({ item }));
    _ui.listRwd.array = this._boxes;
  }

  protected override checkTip(): void {
    this.Master.setSubActTip(this.Type, this._boxes.some(canClaim));
  }

  /** A box that is earned opens; any other shows what is in it. */
  private _tapBox(subID: number, box: Sprite): void {
    const entry = this._boxes.find(({ tpl }) => tpl.subID === subID)!;
    if (entry.canGet && !entry.hasGet) this.onClick(entry.tpl.index);
    else this.renderPreviewRwd(box, entry);
  }

  onClick(index: number): void {
    this.sendRpcNotice('28.131', { index, type: this.Type });
  }

  renderPreviewRwd(box: Sprite, { tpl }: ReturnBox): void {
    const { imgPreview, listShowItem } = this._ui;
    listShowItem.array = tpl.rwd.map((item) => ({ item }));
    const middle = box.localToLocal(box.width / 2, 0, imgPreview.parent!).x;
    imgPreview.x = middle - LEFT * imgPreview.width;
    imgPreview.visible = true;
  }

  private _tapped({ target }: PointerInput): void {
    const { imgPreview } = this._ui;
    if (target.name !== 'btnRwd' && !liesIn(target, imgPreview)) imgPreview.visible = false;
  }
}

const liesIn = (node: Sprite | null, box: Sprite): boolean => !!node && (node === box || liesIn(node.parent, box));
