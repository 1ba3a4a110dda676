/*
 * Animates a gain of experience on a bar that runs from 0 to 1. show sets the state before the
 * battle and must come first, since gain adds to the level and experience kept there and then
 * fills one level after another.
 */
import { Ease, Tween } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { ExpTpl } from '#src/game/resource/pattern/resource/templates/ExpTpl';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import type { jiesuan2UI } from '#views';

const FILL = 300;

/** The level of the player's role, and how experience fills it. */
export class ExpBar {
  private _level = 0;
  private _exp = 0;

  constructor(private readonly _ui: Pick<jiesuan2UI, 'boxGot' | 'labLev' | 'labAddExp' | 'progExp'>) {}

  /** Before the gain. Level 0 is none. */
  show(level: number, exp: number): void {
    const { _ui } = this;
    this._level = level;
    this._exp = exp;
    // A fill still running from an earlier battle would overwrite the value set below.
    Tween.clearAll(_ui.progExp);
    _ui.boxGot.visible = level > 0;
    _ui.labLev.text = StrTools.getLocalText(Texts.LEVEL, [level]);
    _ui.labAddExp.text = '';
    _ui.progExp.value = exp / needOf(level);
  }

  /** Fills the bar, level after level. */
  gain(exp: number): void {
    if (!exp) return;
    this._ui.labAddExp.text = `+${StrTools.getCurrencyStr(exp)}`;
    this._exp += exp;
    this._fill();
  }

  /**
   * Each run fills at most one level. With 450 experience and 200 needed, value is 2.25: the bar
   * runs to 1, 250 remain, and the next level, needing 500, stops at 0.5.
   */
  private _fill(): void {
    const { progExp } = this._ui;
    const value = this._exp / needOf(this._level);
    Tween.to(progExp, { value: Math.min(1, value) }, FILL, {
      ease: Ease.quadOut,
      coverBefore: true,
      complete: () => {
        if (value < 1) return;
        this._exp -= needOf(this._level);
        this._level++;
        this._ui.labLev.text = StrTools.getLocalText(Texts.LEVEL, [this._level]);
        progExp.value = 0;
        this._fill();
      },
    });
  }
}

/** Nothing fills the last level. */
function needOf(level: number): number {
  const levels = TplTable.getTbl(ExpTpl);
  // Infinity makes every share 0, so _fill ends there.
  return (levels.getTplInfo(level + 1) && levels.getTplInfo(level)?.lvlUpExp) || Number.POSITIVE_INFINITY;
}
