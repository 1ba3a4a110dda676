import type { Sprite } from '#engine';
import { Box } from '#engine';
import type { ActivitySubTpl, ItemRecord } from '#game';
import { SysRef, TipsWrapper } from '#game';

export interface PreCardDay {
  readonly item: ItemRecord;
  readonly day: number;
  readonly hasGet: boolean;
  /** It can be claimed, or bought. */
  readonly tip?: boolean;
  /** The panel answers a tap. */
  readonly canSelect?: boolean;
  readonly isPre?: boolean;
  /** The day on which the hero comes. */
  readonly isCard?: boolean;
  /** A tap claims it. */
  readonly clickRwd?: boolean;
  readonly tpl: ActivitySubTpl;
}

const INK = '#242424';
const PALE = '#ffffff';

/** What a day of a new hero brings. */
export class PreCardRwdBox extends Box<PreCardDay> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, this._tapped);
  }

  override set dataSource(entry: PreCardDay) {
    super.dataSource = entry;
    if (!entry) return;
    const { day, hasGet, isPre, item, tip = false } = entry;
    const icon = this.nodes.imgIcon;
    icon.dataSource = item;
    icon.gray = hasGet;
    this._show(this.nodes.imgligt, tip);
    this._show(this.nodes.tip, tip);
    this._show(this.nodes.imgMask, tip || hasGet);
    this._show(this.nodes.img_rmb, tip && !!isPre);
    this._show(this.nodes.imgGot, hasGet);
    this.nodes.dayText.color = tip || hasGet ? INK : PALE;
    const number = this.nodes.day;
    number.text = `${day}`.padStart(2, '0');
    number.color = tip || hasGet ? INK : PALE;
  }

  /** The light that calls for a look is there until the player has looked, though it shines among the packs alone. */
  get isCalling(): boolean {
    return !!this.nodes.imgligt;
  }
  calm(): void {
    const light = this.nodes.imgligt;
    if (light?.visible) light.destroy();
  }

  /** Tells what its thing is. */
  explain(): void {
    TipsWrapper.getMe().showTips(this.nodes.imgIcon.info);
  }

  private _show(node: Sprite | undefined, on: boolean): void {
    if (node) node.visible = on;
  }

  private _tapped(): void {
    const { canSelect, clickRwd, hasGet, tip, tpl } = this.dataSource;
    if (canSelect) return;
    if (clickRwd && tip && !hasGet) SysRef.sendRpcNotice('28.12', { mainid: tpl.mainID, subid: tpl.subID });
    else this.explain();
  }
}
