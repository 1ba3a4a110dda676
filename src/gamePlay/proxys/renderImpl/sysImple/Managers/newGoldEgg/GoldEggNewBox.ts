import type { Sprite } from '#engine';
import { Box, Tween } from '#engine';
import type { GridEntry } from '#game';
import { EffBox, SysRef } from '#game';
import { EggAsk } from './eggBoard';

export const EGG = 1;
export const LINE_PRIZE = 2;
/** Ms until the prize comes in. */
const PRIZE = 350;
/** Ms until the shell goes. */
const SHELL = 550;
/** Ms that each of them takes. */
const FADE = 500;

export interface EggValue {
  readonly awarType: number;
  /** The egg, or the line. */
  readonly index: number;
  /** None until the egg is smashed. */
  readonly awardInfo: GridEntry | null;
  /** Smashed, or claimed. */
  readonly isRecAward: boolean;
  readonly isCanRec?: boolean;
  /** It cracks now. */
  readonly isPlayEff?: boolean;
}

/** An egg of the board, or the prize of a line beside it. */
export class GoldEggNewBox extends Box<EggValue> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => {
      const { awarType, index } = this.dataSource;
      if (awarType === LINE_PRIZE) SysRef.sendRpcNotice('28.221', { operate: EggAsk.LINE, pos: index });
    });
  }

  override set dataSource(value: EggValue) {
    super.dataSource = value;
    if (!value) return;
    const { awardInfo, awarType, isCanRec = false, isPlayEff, isRecAward } = value;
    const icon = this.nodes.ctn;
    icon.visible = !!awardInfo;
    if (awardInfo) icon.dataSource = awardInfo;
    // A tap on what can be claimed is for the whole cell.
    icon.canOperate = awarType === EGG || !isCanRec;
    this._display('effCanRec', isCanRec);
    this._display('imgDi', !isRecAward);
    this._settle();
    if (isPlayEff) this._crack();
  }

  /** As it is when nothing moves. */
  private _settle(): void {
    const { isRecAward } = this.dataSource;
    this._display('effect', false);
    this._display('imgEgg', !isRecAward);
    this._display('boxSelect', isRecAward);
    this.nodes.ctn.alpha = 1;
    this.gray = isRecAward;
  }

  private _crack(): void {
    const [ctn, ground, effect] = ['ctn', 'imgDi', 'effect'].map((name) => this._part(name)!);
    this.gray = false;
    this._display('imgEgg', false);
    this._display('boxSelect', false);
    this._display('effect', true);
    this._display('imgDi', true);
    ground.alpha = 1;
    ctn.alpha = 0;
    Tween.to(ctn, { alpha: 1 }, FADE, { delay: PRIZE });
    Tween.to(ground, { alpha: 0 }, FADE, { delay: SHELL });
    effect.getComponent(EffBox)!.playOnce('texiao', null, () => {
      Tween.clearAll(ctn);
      Tween.clearAll(ground);
      ground.alpha = 1;
      this._display('imgDi', false);
      this._settle();
      SysRef.goldEggNewManager.goldEggNewAct.showItemPanel();
    });
  }

  private _display(name: string, on: boolean): void {
    const part = this._part(name);
    if (part) part.visible = on;
  }
  /** Prizes of lines have fewer parts. */
  private _part(name: string): Sprite | null {
    return this.getChildByName(name);
  }
}
