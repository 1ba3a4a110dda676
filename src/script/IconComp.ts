import { Component, Label } from '#engine';
import { getFirstChildByName } from '../game/orv/render/sysTools/utils/ui/findNodes';
import type { ItemEntry } from '../game/resource/pattern/resource/templates/ItemEntry';
import { IconGrid } from '../gamePlay/proxys/renderImpl/sysImple/Managers/grid/IconGrid';
import { UITools } from '../gamePlay/proxys/renderImpl/sysImple/UITools';

/** Pixels. */
const SIDE = 124;

/** Shows the item of a list cell's data, with its name. */
export class IconComp extends Component {
  /** Field of the data that holds the item; '' when the data is the item. */
  _itemKey = '';
  /** Gets the icon; the node itself when there is none of that name. */
  _ctnName = 'ctn';
  _labName = 'labName';
  /** -1 makes the icon as large as its container. */
  _scaleIndex = 0;
  _blockTips = false;
  /** Without the ground and the effect of its quality. */
  _blockQBg = false;
  _blockQEff = false;
  _showNum = true;
  private _icon: IconGrid | null = null;

  get icon(): IconGrid | null {
    return this._icon;
  }

  set blockTips(value: boolean) {
    this._blockTips = value;
    if (this._icon) this._icon.mouseEnabled = !value;
  }

  /** From the next data on. */
  set showNum(value: boolean) {
    this._showNum = value;
  }

  protected override onAttach(): void {
    // The data is for this component, not for the children.
    this.owner.superSet = true;
  }

  protected override onDataSource(data: unknown): void {
    const source = data as (Readonly<Record<string, unknown>> & { readonly visible?: boolean }) | null;
    if (source?.visible === false) return;
    const item = (this._itemKey && source ? source[this._itemKey] : source) as ItemEntry | null | undefined;
    if (item) this._show(item);
    else if (this._icon) this._icon.visible = false;
  }

  protected override onDestroy(): void {
    this._icon?.destroy();
  }

  private _show(item: ItemEntry): void {
    const { owner } = this;
    if (this._icon) this._icon.info = item;
    else {
      const ctn = getFirstChildByName(owner, this._ctnName) ?? owner;
      const [width, height] = this._scaleIndex === -1 ? [ctn.width, ctn.height] : [SIDE, SIDE];
      this._icon = new IconGrid(item, width, height, null, this._blockQBg, this._blockQEff);
      UITools.addIcon(ctn, this._icon);
    }
    this._icon.mouseEnabled = !this._blockTips;
    this._icon.updateCount(this._showNum ? -1 : 0);
    this._icon.visible = true;
    const label = getFirstChildByName(owner, this._labName, Label);
    if (label) label.text = this._icon.info?.baseInfo?.name ?? '';
  }
}
