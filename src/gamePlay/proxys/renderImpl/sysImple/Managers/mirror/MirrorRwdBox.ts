/*
 * Shows one chapter's chest as opened, waiting or not yet earned, and claims it with a click. New
 * data stops the old hop, puts the button back and starts hopping again only if the chest waits.
 * The same test decides whether a click sends the claim or shows what the chest asks for.
 */
import type { Picture, PointerInput } from '#engine';
import { Box, Tween, timer } from '#engine';
import type { ActivitySubTpl } from '#game';
import { SendMsgTools, StrTools, SysRef, Texts } from '#game';

const REST = { y: 91, height: 90 };
const BEAT = 1000;
const SWING = 200;

interface ShownChest {
  readonly tpl: ActivitySubTpl;
  readonly hasGet: boolean;
  readonly canGet: boolean;
}

/** The chest of a chapter: it hops while it can be opened. */
export class MirrorRwdBox extends Box<ShownChest> {
  protected override onAwake(): void {
    super.onAwake();
    this._button.on('click', this, this._claim);
  }

  override set dataSource(shown: ShownChest) {
    super.dataSource = shown;
    const button = this._button;
    // Both the loop and its tweens have to stop before REST is applied, or a hop still under way
    // would move the button off its place again.
    timer.clear(this, this._hop);
    Tween.clearAll(button);
    Object.assign(button, REST);
    if (!shown) return;
    button.skin = shown.hasGet ? 'ui/code/img_box1.png' : 'ui/code/img_box.png';
    this.nodes.imgTipRwd.visible = this._waits;
    this.nodes.labName.text = StrTools.getLocalText(Texts.CHAPTER, [shown.tpl.subID]);
    if (this._waits) timer.loop(BEAT, this, this._hop);
  }

  private get _button(): Picture {
    return this.nodes.btnRwd;
  }
  private get _waits(): boolean {
    return !!this.dataSource?.canGet && !this.dataSource.hasGet;
  }

  /**
   * Three tweens of 200 follow each other through their delays and end at 600, well before the
   * next beat at 1000.
   */
  private _hop(): void {
    const button = this._button;
    Tween.to(button, { height: 92 }, SWING);
    Tween.to(button, { y: 101, height: 100 }, SWING, { delay: SWING });
    Tween.to(button, REST, SWING, { delay: 2 * SWING });
  }

  private _claim(event: PointerInput): void {
    const { hasGet, tpl } = this.dataSource;
    if (this._waits) {
      // Only a claim keeps the click from travelling on. An opened chest does nothing and lets it
      // through.
      event.stopPropagation();
      SysRef.sendRpcNotice('28.12', { mainid: tpl.mainID, subid: tpl.subID });
    } else if (!hasGet) SendMsgTools.message(tpl.param4Desc);
  }
}
