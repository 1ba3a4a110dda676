import { Box, Picture } from '#engine';
import { ModelBox, ResGetTools, StrTools } from '#game';

const CHANGED = '1201';
const MORE = '900002';
const BEATEN = '107502';
/** Figures that show at most. */
const MOST = 28;
/** Figures in a row. */
const ROW = 7;
/** How far they stand from their neighbours. */
const WIDE = 38;
/** How far a row stands from the next. */
const DEEP = 30;
const SIZE = 0.54;
/** Where the number stands over a leader. */
const LABEL = -196;
/** Where it stands over the first row of foes. */
const CROWD = -140;

interface ShownCrowd {
  readonly hp: number;
  readonly model: number;
  /** Lives that one figure stands for. */
  readonly modelNum: number;
  readonly name?: string;
  /** Lives of a boss at the start: a bar shows what is left of them. */
  readonly max?: number;
}

/** A leader with a crowd behind them. */
export class GuyModel extends Box<ShownCrowd> {
  private _model = 0;

  override set dataSource(crowd: ShownCrowd) {
    super.dataSource = crowd;
    if (!crowd) return;
    const { hp, max = 0, model, modelNum, name = '' } = crowd;
    this.nodes.labHp.text = StrTools.getCurrencyStr(Math.max(0, hp));
    this.nodes.labName.text = name;
    const bar = this.nodes.bar;
    if (bar) Object.assign(bar, { visible: max > 0, value: max && hp / max });
    if (this._model !== model) {
      this.nodes.model.getComponent(ModelBox).show(model);
      if (this._model) ResGetTools.playSkEffect(this.nodes.eff, CHANGED);
      this._model = model;
    }
    this._gather(Math.min(MOST, Math.ceil(hp / modelNum) - 1));
  }

  addHp(): void {
    ResGetTools.playSkEffect(this.nodes.eff, MORE);
  }
  beaten(): void {
    ResGetTools.playSkEffect(this.nodes.eff, BEATEN);
  }
  attack(): void {
    this.nodes.model.getComponent(ModelBox).act('attack');
  }

  /** Those who follow stand in rows behind. */
  private _gather(count: number): void {
    const crowd = this.nodes.crowd;
    const isOwn = this.name === 'boxModel';
    const skin = isOwn ? 'ui/mini/wandererBack.png' : 'ui/mini/wandererFront.png';
    while (crowd.children.length > Math.max(0, count)) crowd.children.at(-1)!.destroy();
    while (crowd.children.length < count) {
      const i = crowd.children.length;
      const row = Math.floor(i / ROW);
      const at = i % ROW;
      const follower = new Picture();
      follower.skin = skin;
      const x = (at - (ROW - 1) / 2) * WIDE + (row % 2 ? WIDE / 2 : 0) - 50 * SIZE;
      const y = isOwn ? row * DEEP : -row * DEEP;
      Object.assign(follower, { x, y, zOrder: y, width: 100 * SIZE, height: 120 * SIZE });
      crowd.addChild(follower);
    }
    // Foes come with their leader in front: their number stands over the last row.
    const rows = isOwn ? 0 : Math.ceil(Math.max(0, count) / ROW);
    this.nodes.labHp.y = Math.min(LABEL, CROWD - rows * DEEP);
    this.nodes.labName.y = this.nodes.labHp.y - 36;
  }
}
