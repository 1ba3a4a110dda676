/*
 * Draws one segment per option on a bar, sized by its weight val2, and hands the option under the
 * arrow to the callback given to open. afterOpen builds the segments and starts the sweep after a
 * delay; a tap stops the arrow, and after a short wait closeMe gives the answer. drop clears the
 * callback first and so closes without one.
 */
import { Label, Tween } from '#engine';
import { ManagerBase, UIStage } from '#game';
import { dianbingzi3UI } from '#views';
import { wordsOf } from './GuysOptBox';
import type { Option } from './GuysTpl';

/** Ms until the arrow starts. */
const WAIT = 500;
/** Ms that it takes across. */
const SWEEP = 500;
/** Ms until its answer counts. */
const SHOWN = 1000;
const colours = ['#2CB48B', '#E0A23A', '#4C86B0'] as const;

interface Wheel {
  readonly rottes: readonly (Option & { readonly val2: number })[];
  readonly chosen: (option: Option) => void;
}

/** An arrow runs to and fro over a bar: whoever taps stops it. */
export class GuyRotteTip extends ManagerBase<dianbingzi3UI> {
  /**
   * Cleared by closeMe before it answers, so a second close finds null and chosen runs at most
   * once per open.
   */
  private _info: Wheel | null = null;
  private _accepts = false;

  constructor() {
    super(dianbingzi3UI);
  }

  open(info: Wheel): void {
    this._info = info;
    this.openMe();
  }

  /** The run is over: nobody waits for an answer. */
  drop(): void {
    this._info = null;
    this.closeMe();
  }

  /** Escape closes it as well: the run goes on with what the arrow shows. */
  override closeMe(): void {
    const info = this._info;
    this._info = null;
    super.closeMe();
    info?.chosen(info.rottes[this._shown]);
  }

  protected override initPanel(): void {
    UIStage.getMe().setStagePosConfig(this._ui, { strict4Close: true });
    this._ui.imgMask.on('click', this, this._stop);
  }

  protected override afterOpen(): void {
    const { imgArrow, imgBg } = this._ui;
    const { rottes = [] } = this._info ?? {};
    const sum = rottes.reduce((total, { val2 }) => total + val2, 0);
    this._accepts = false;
    for (const segment of [...imgBg.children]) segment.destroy();
    let x = 0;
    for (const [i, rotte] of rottes.entries()) {
      const segment = new Label();
      // Weights 1 and 3 on a bar 400 wide give segments of 100 and 300.
      const width = (rotte.val2 / sum) * imgBg.width;
      const look = { bgColor: colours[i % colours.length], color: '#ffffff', fontSize: 32, bold: true };
      Object.assign(segment, { ...look, x, width, height: imgBg.height, align: 'center', valign: 'middle' });
      segment.text = wordsOf(rotte);
      imgBg.addChild(segment);
      x += width;
    }
    imgArrow.x = imgBg.x;
    // An empty tween on the arrow serves as a delay, so clearing the arrow's tweens on close
    // cancels it too.
    Tween.to(imgArrow, {}, WAIT, {
      complete: () => {
        this._accepts = true;
        this._sweep(true);
      },
    });
  }

  protected override afterClose(): void {
    super.afterClose();
    Tween.clearAll(this._ui.imgArrow);
  }

  private _sweep(isRight: boolean): void {
    const { imgArrow, imgBg } = this._ui;
    const x = imgBg.x + (isRight ? imgBg.width : 0);
    Tween.to(imgArrow, { x }, SWEEP, { complete: () => this._sweep(!isRight) });
  }

  private _stop(): void {
    if (!this._accepts) return;
    // Further taps must not start the wait again.
    this._accepts = false;
    const { imgArrow } = this._ui;
    Tween.clearAll(imgArrow);
    Tween.to(imgArrow, {}, SHOWN, { complete: () => this.closeMe() });
  }

  /** The segment under the arrow. */
  private get _shown(): number {
    const { imgArrow, imgBg } = this._ui;
    // Segments were added from left to right, so the first whose right edge reaches the arrow
    // holds it: with edges at 100 and 400, an arrow at 150 gives 1. If none does, the first one
    // counts.
    const index = imgBg.children.findIndex(({ width, x }) => x + width >= imgArrow.x - imgBg.x);
    return Math.max(0, index);
  }
}
