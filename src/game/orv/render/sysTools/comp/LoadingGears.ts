import { timer } from '#engine';
import { chilunjiazaiUI } from '#views';

/** Ms of one turn. */
const TURN = 2000;

/** Two gears that turn against each other, and how much is loaded. */
export class LoadingGears extends chilunjiazaiUI {
  constructor(private readonly _text = '全力加载UI中...') {
    super();
    this.anchorX = 0.5;
    this.anchorY = 0.5;
    this.show(0);
  }

  /** 0 to 1. */
  show(done: number): void {
    this.labProgress.text = `${this._text}${Math.floor(done * 100)}%`;
  }

  protected override stageChanged(): void {
    super.stageChanged();
    if (this.onStage) timer.frameLoop(1, this, this._turn);
    else timer.clear(this, this._turn);
  }

  private _turn(): void {
    const angle = ((timer.now % TURN) / TURN) * 360;
    this.imgGear1.rotation = angle;
    this.imgGear2.rotation = -angle;
  }
}
