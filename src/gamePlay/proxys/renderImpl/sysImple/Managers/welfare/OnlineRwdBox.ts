import type { Sprite } from '#engine';
import { Box } from '#engine';
import type { ItemEntry } from '#game';
import { ResGetTools, SysRef } from '#game';
import type { OnlineRwdTpl } from './OnlineRwdTpl';

/** A gift for time in the game. */
export interface OnlineRwd extends ItemEntry {
  readonly tpl: OnlineRwdTpl;
  readonly canGet: boolean;
  readonly hasGet: boolean;
}

const GLOW = 10002;
const MINUTE = 60;

/** Its icon shines and claims as soon as it can be had; before and after that it explains itself. */
export class OnlineRwdBox extends Box<OnlineRwd> {
  private _glow: Sprite | null = null;

  protected override onAwake(): void {
    super.onAwake();
    this.nodes.imgIcon.clickFunc(() => {
      const { canGet, hasGet, tpl } = this.dataSource ?? {};
      if (tpl && canGet && !hasGet) SysRef.sendRpcNotice('28.45', { prizeindex: tpl.id });
    });
  }

  override set dataSource(entry: OnlineRwd) {
    super.dataSource = entry;
    if (!entry) return;
    const { canGet, dwBaseId, dwCount, hasGet, tpl } = entry;
    const isOpen = canGet && !hasGet;
    const icon = this.nodes.imgIcon;
    icon.dataSource = { dwBaseId, dwCount };
    icon.isFun = isOpen;
    this.nodes.labState.visible = hasGet;
    this.nodes.imgTip.visible = isOpen;
    this.nodes.labTime.text = `${tpl.seconds / MINUTE}分钟`;
    if (isOpen) this._glow ??= this._shine();
    else {
      this._glow?.destroy();
      this._glow = null;
    }
  }

  private _shine(): Sprite | null {
    const effect = ResGetTools.playEffect(this, GLOW, 'start', true);
    return effect && this.addChildAt(effect, this.children.length - 2);
  }
}
