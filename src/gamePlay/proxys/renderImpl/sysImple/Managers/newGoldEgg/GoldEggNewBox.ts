import { Box, Tween } from '#engine';
import type { GridEntry } from '#game';
import { EffBox, SysRef, setVisible } from '#game';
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
    setVisible(this.nodes, { effCanRec: isCanRec, imgDi: !isRecAward });
    this._settle();
    if (isPlayEff) this._crack();
  }

  /** As it is when nothing moves. */
  private _settle(): void {
    const { isRecAward } = this.dataSource;
    setVisible(this.nodes, { effect: false, imgEgg: !isRecAward, boxSelect: isRecAward });
    this.nodes.ctn.alpha = 1;
    this.gray = isRecAward;
  }

  private _crack(): void {
    const { ctn, effect, imgDi: ground } = this.nodes;
    // Prizes of lines have fewer parts.
    if (!effect || !ground) return;
    this.gray = false;
    setVisible(this.nodes, { imgEgg: false, boxSelect: false, effect: true, imgDi: true });
    ground.alpha = 1;
    ctn.alpha = 0;
    Tween.to(ctn, { alpha: 1 }, FADE, { delay: PRIZE });
    Tween.to(ground, { alpha: 0 }, FADE, { delay: SHELL });
    effect.getComponent(EffBox).playOnce('texiao', null, () => {
      Tween.clearAll(ctn);
      Tween.clearAll(ground);
      ground.alpha = 1;
      ground.visible = false;
      this._settle();
      SysRef.goldEggNewManager.goldEggNewAct.showItemPanel();
    });
  }
}
