import { Box } from '#engine';
import { SysRef } from '#game';
import type { BattleSwordTpl } from './BattleSwordTpl';
import { mayEnter } from './mayEnter';

interface ShownStage {
  /** None below the lowest one. */
  readonly tpl: BattleSwordTpl | null;
  /** The furthest that can be entered. */
  readonly canchapter: number;
  readonly canstage: number;
  readonly bFight: boolean;
  readonly maxStage: number;
}

/** Where an isle lies, and the stones that lead on from it: they wind, and begin anew after four. */
const places = [
  { bg: [75, 46], step: [273, 3] },
  { bg: [313, 83], step: [250, 39] },
  { bg: [75, 103], step: [275, 23] },
  { bg: [313, 63], step: [278, -33] },
] as const;

/** Stones that nobody has stepped on yet. */
const AHEAD = 0.55;

/** A stage of the way, as an isle in the sky. */
export class BattleSwordStageBox extends Box<ShownStage> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.bg.on('click', this, this._challenge);
  }

  override set dataSource(shown: ShownStage) {
    super.dataSource = shown;
    if (!shown) return;
    const { bFight, maxStage, tpl } = shown;
    this.visible = !!tpl;
    if (!tpl) return;
    const { chapter, stage } = tpl;
    const place = places[(stage - 1) % places.length];
    const { bg: isle, step: steps } = this.nodes;
    [isle.x, isle.y] = place.bg;
    [steps.x, steps.y] = place.step;
    steps.scaleX = stage % 2 ? -1 : 1;
    isle.nodes.level.text = `${chapter}-${stage}`;
    isle.nodes.fight.visible = bFight;
    steps.visible = stage !== maxStage;
    isle.skin = this._isReached ? 'ui/mini/swordIsle.webp' : 'ui/mini/swordIsleDark.webp';
    steps.alpha = this._isReached ? 1 : AHEAD;
  }

  private get _isReached(): boolean {
    const { canchapter = 0, canstage = 0, tpl } = this.dataSource ?? {};
    return !!tpl && (tpl.chapter < canchapter || (tpl.chapter === canchapter && tpl.stage <= canstage));
  }

  private _challenge(): void {
    const { tpl } = this.dataSource ?? {};
    if (!tpl || !mayEnter(tpl, this._isReached)) return;
    SysRef.sendRpcNotice('28.172', { level: tpl.chapter, stage: tpl.stage });
  }
}
