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
    const glow = this.getChildByName('eff');
    if (!isOpen) glow?.destroy();
    else if (!glow) this._shine();
  }

  private _shine(): void {
    const effect = ResGetTools.playEffect(this, GLOW, 'start', true);
    if (!effect) return;
    effect.name = 'eff';
    this.addChildAt(effect, this.children.length - 2);
  }
}
