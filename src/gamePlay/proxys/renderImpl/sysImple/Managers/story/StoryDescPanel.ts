/*
 * Varies the picture story of `StorySumPanel`: pictures fade in where they stand instead of
 * sliding, and an effect loops behind them. Order, timing, taps and closing stay with the base
 * class.
 */
import type { Sprite, View } from '#engine';
import { Tween } from '#engine';
import type { StagePosConfig } from '#game';
import { SysRef, UIStage } from '#game';
import { ResGetTools } from '#src/gamePlay/proxys/avatarImpl/ResGetTools';
import { ENTER, StorySumPanel } from './StorySumPanel';

const MIST = '1009';

/** A story that fills the screen: its pictures fade in, and mist drifts over them. */
export class StoryDescPanel<V extends View & { readonly boxBgEff: Sprite }> extends StorySumPanel<V> {
  protected override readonly config: StagePosConfig = {
    strict4Close: true,
    noShield: true,
    noTween: true,
    noCheckHideActEntrance: true,
  };

  static showDesc<V extends View & { readonly boxBgEff: Sprite }>(
    uiClass: new () => V,
    uiCfg: string,
    closeCB?: () => void,
    open = true,
  ): StoryDescPanel<V> {
    const panel = new StoryDescPanel(uiClass, uiCfg, closeCB);
    // With `open` false the caller keeps the panel and opens it later, as `StoryManager` does for
    // the pictures after the battle.
    if (open) panel.openMe();
    return panel;
  }

  override beforeOpen(): boolean {
    UIStage.getMe().shieldFloatUI();
    return true;
  }

  protected override initPanel(): void {
    super.initPanel();
    ResGetTools.playSkEffect(this._ui.boxBgEff, MIST, 'texiao', true);
  }

  protected override afterClose(): void {
    super.afterClose();
    SysRef.soundCtrl.checkStopLastStorySound();
  }

  protected override enter(picture: Sprite, _index: number, options: { complete: () => void }): Tween {
    // The base has just set this to 1, so the fade needs its own start. It must pass `options` on:
    // their `complete` brings the next picture.
    picture.alpha = 0;
    return Tween.to(picture, { alpha: 1 }, ENTER, options);
  }
}
