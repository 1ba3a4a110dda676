import type { PointerInput } from '#engine';
import { Tween, timer } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import type { FightResult } from '#src/gamePlay/proxys/logicImpl/cmd/pbFightResultCus';
import { ModelBox } from '#src/script/ModelBox';
import { lunjianjieguoUI } from '#views';
import { SysRef } from '../../SysRef';
import { UIStage } from '../../UIStage';
import type { FightRecord } from '../combat/FightRecord';
import { BattlePanel } from '../combat/results/BattlePanel';
import { turnBurst } from '../combat/results/turnBurst';
import { CombatStatisticsPanel } from '../combat/statistics/CombatStatisticsPanel';
import type { GridEntry } from '../grid/GridItem';
import { EventSoundRes } from '../sound/EventSoundRes';
import type { Bout } from './BoutCell';
import type { Duelist } from './Duelist';
import { modelOf } from './Duelist';
import type { Move } from './MoveCell';

/** How a fight ended, or a series of them, and what it has moved. */
export interface Outcome {
  readonly win: boolean;
  readonly mine: Duelist;
  readonly theirs: Duelist;
  readonly moves: readonly Move[];
  readonly gains: readonly GridEntry[];
  /** Handed over once the result was seen. */
  readonly presents?: readonly GridEntry[];
  readonly bouts: readonly Bout[];
  /** For the statistics; null when there is nothing to read. */
  readonly record: FightResult | null;
  /** One sentence, such as what is missing for the next tier. */
  readonly words?: string;
}

const BOUT = 106;
/** Of the sheet, beside its bouts. */
const REST = 236;
/** The row of what was gained. */
const GAINS = 84;
/** The picture's foot lies behind the sheet. */
const COVERED = 114;
/** Where the ribbon ends. */
const RIBBON = 160;
/** Height of a figure with its headdress. */
const FIGURE = 230;
const ENTER = 200;
const STEP = 160;
/** From one seal to the next. */
const SEALS = 200;

/** After a fight between players: the winner, rank and points on their way, line-ups and gains. */
export class ContestResult<V extends lunjianjieguoUI = lunjianjieguoUI> extends BattlePanel<V> {
  /** What a scene of its own has below the fights. */
  protected readonly extra: number = 0;
  protected _outcome: Outcome | null = null;
  private _then: (() => void) | null = null;

  constructor(view: new () => V = lunjianjieguoUI as unknown as new () => V) {
    super(view as never);
    UIStage.getMe().registerChlgRetPanel(this);
  }

  /** `then` follows when the player has seen it. */
  show(outcome: Outcome, then: () => void): void {
    this._outcome = outcome;
    this._then = then;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.on('resize', this, this._fillSky);
  }

  protected override afterOpen(): void {
    const { _outcome: outcome, _ui } = this;
    if (!outcome) {
      this.closeMe();
      return;
    }
    const { bouts, gains, mine, moves, record, theirs, win, words = '' } = outcome;
    UIStage.getMe().closeOtherChlgRetPanel(this);
    SysRef.soundCtrl.playEffectSound(win ? EventSoundRes.SUCCESS : EventSoundRes.FAILED, true);
    // Without gains their row gives way.
    const spared = gains.length || words ? 0 : GAINS;
    _ui.boxSheet.height = REST + BOUT * bouts.length + this.extra - spared;
    _ui.listBout.bottom = REST - 20 + this.extra - spared;
    _ui.boxExtra.bottom = REST - 24 - spared;
    _ui.boxScene.bottom = _ui.boxSheet.height - COVERED;
    this._fillSky();
    _ui.labResult.text = win ? '胜' : '败';
    _ui.imgWon.visible = _ui.imgBurst.visible = win;
    _ui.imgLost.visible = !win;
    if (win) turnBurst(_ui.imgBurst);
    _ui.modelFirst.getComponent(ModelBox).show(modelOf(win ? mine : theirs));
    _ui.modelSecond.getComponent(ModelBox).show(modelOf(win ? theirs : mine));
    _ui.labFirst.text = StrTools.asWritten((win ? mine : theirs).name);
    _ui.labSecond.text = StrTools.asWritten((win ? theirs : mine).name);
    _ui.listMove.array = [...moves];
    _ui.listBout.array = [...bouts];
    _ui.listGain.array = [...gains];
    _ui.labGain.visible = gains.length > 0;
    _ui.labWords.text = words;
    _ui.btnStatistics.visible = !!record?.carobjs.length;
    for (const [i, row] of _ui.listBout.cells.entries()) {
      row.alpha = 0;
      Tween.to(row, { alpha: 1 }, ENTER, { delay: STEP * (i + 1), coverBefore: true });
      row.seal(ENTER + SEALS * (i + 1));
    }
    timer.once(ENTER, this, this._cheer);
  }

  /**
   * With a low sheet or on a tall screen the sky grows up to the upper edge; the bridge stays under their feet. With a high sheet
   * they are smaller, and keep their heads below the ribbon.
   */
  private _fillSky(): void {
    const { _ui } = this;
    const free = _ui.height - Number(_ui.boxScene.bottom) - _ui.boxScene.height;
    _ui.boxSky.scaleX = _ui.boxSky.scaleY = 1 + Math.max(0, free) / _ui.boxSky.y;
    for (const model of [_ui.modelFirst, _ui.modelSecond]) {
      const room = free + model.y - RIBBON;
      model.scaleX = model.scaleY = Math.min(Number(model.ui.scaleY), room / FIGURE);
    }
  }

  /** The winner cheers, the loser reels. */
  private _cheer(): void {
    if (!this.isOpen) return;
    this._ui.modelFirst.getComponent(ModelBox).act('cast1');
    this._ui.modelSecond.getComponent(ModelBox).act('beaten');
  }

  protected override afterClose(): void {
    const then = this._then;
    this._then = null;
    then?.();
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { btnClose, btnStatistics } = this._ui;
    if (target === btnClose) this.closeMe();
    const record = this._outcome?.record;
    if (target === btnStatistics && record) CombatStatisticsPanel.getMe().showStatistics(record as FightRecord);
  }
}
