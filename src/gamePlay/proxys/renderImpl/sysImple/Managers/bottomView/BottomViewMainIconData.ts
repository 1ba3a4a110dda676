import type { Sprite } from '#engine';
import { create } from '#engine';
import { BottomViewScaleButton } from '#src/customUI/BottomViewScaleButton';
import { ResImage } from '#src/game/orv/render/sysTools/comp/ResImage';
import { ResLoader } from '#src/game/resource/loader/ResLoader';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { PfApi } from '#src/pf/PfApi';
import { RDBinder } from '../../RDBinder';
import { SysRef } from '../../SysRef';
import { BtnPosTpl } from '../funEntrance/BtnPosTpl';

const RIGHT = 2;
/** The one icon of channels that sell nothing else. */
const RECHARGE = 2;

/** The icon in the city that opens a frame. */
export class BottomViewMainIconData {
  /** It opens one panel, without tabs. */
  isDirectlyBind = false;
  private readonly _redTypes = new Set<number>();
  private _btn: BottomViewScaleButton | null = null;
  /** What the bound manager says, or whether any tab shows. */
  private _shows = false;

  constructor(
    readonly tpl: BtnPosTpl,
    private readonly _tapped: () => void,
  ) {}

  /** Made when it is first needed: most icons never show. */
  get btn(): BottomViewScaleButton {
    if (this._btn) return this._btn;
    const { tpl } = this;
    const btn = new BottomViewScaleButton(ResLoader.getFullResUrl('icon', `${tpl.btnSource}.png`) ?? '');
    btn.tpl = tpl;
    btn.mainIconKey = `${tpl.id}`;
    btn.textLabel.text = tpl.btnText;
    btn.freshData();
    btn.on('click', this, () => this._tapped());
    this._btn = btn;
    for (const redType of this._redTypes) this._addDot(redType);
    return btn;
  }

  get btnVis(): boolean {
    const { id, level, vip } = this.tpl;
    const isOffered = BtnPosTpl.isInVersion(id) && (id === RECHARGE || !PfApi.getMe().isPureRecharge);
    return this._shows && isOffered && MyLogicData.getLevel() >= level && MyLogicData.VipLev >= vip;
  }

  setIsShowBtn(shows: boolean): void {
    this._shows = shows;
  }

  /** Takes its place in the city, or leaves it. */
  render(): void {
    if (!this.btnVis) {
      this._btn?.removeSelf();
      return;
    }
    const box = boxOf(this.tpl.type);
    if (!box || this.btn.parent === box) return;
    const next = box.children.findIndex(({ tag }) => Number(tag) > this.tpl.order);
    box.addChildAt(this.btn, next < 0 ? box.children.length : next);
  }

  /** Several tabs have their own: the icon shows a dot while any is on. */
  addRedType(redType: number): void {
    if (redType < 0 || this._redTypes.has(redType)) return;
    this._redTypes.add(redType);
    if (this._btn) this._addDot(redType);
  }

  /** The player opens what it leads to. */
  look(): void {
    for (const redType of this._redTypes) RDBinder.look(redType);
  }

  /** The dots lie on one another. */
  private _addDot(redType: number): void {
    const { name, skin, x, y, width, height } = this.btn.redImg as ResImage;
    RDBinder.bindDoor(this.btn.addChild(create(ResImage, { name, skin, x, y, width, height })), redType);
  }
}

/** The column at that side of the city, once it stands. */
function boxOf(type: number): Sprite | null {
  const city = SysRef.actEntranceManager.uiLoader?.view;
  return (type === RIGHT ? city?.boxRT1 : city?.boxLT1) ?? null;
}
