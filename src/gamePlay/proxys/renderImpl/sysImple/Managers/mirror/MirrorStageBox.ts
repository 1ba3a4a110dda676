/*
 * Places a stage on the map with its number and stars, and opens MirrorInfoTip when it is clicked.
 * The star list is set up once on waking; each new data source moves the box and has the stars
 * drawn again.
 */
import type { List } from '#engine';
import { Box } from '#engine';
import { SendMsgTools, StrTools, Texts } from '#game';
import type { stXiaoXiaoleGameLevel } from '#netData';
import { MirrorInfoTip } from './MirrorInfoTip';
import type { MirrorTpl } from './MirrorTpl';

const STARS = 3;

export interface ShownStage {
  readonly tpl: MirrorTpl;
  readonly canEnter: boolean;
  /** How the player did; null before the first try. */
  readonly data: stXiaoXiaoleGameLevel | null;
}

/** A stage on the map of its chapter. */
export class MirrorStageBox extends Box<ShownStage> {
  protected override onAwake(): void {
    super.onAwake();
    this._stars.array = Array.from({ length: STARS }, (_, i) => i);
    this._stars.onRender(this, this._renderStar);
    this.on('click', this, this._open);
  }

  override set dataSource(shown: ShownStage) {
    super.dataSource = shown;
    if (!shown) return;
    const { canEnter, tpl } = shown;
    [this.x, this.y] = tpl.pos;
    this.nodes.name.text = StrTools.getLocalText(Texts.STAGE, [tpl.stage]);
    // Grey is only a look: the box still takes clicks, and _open answers them with a message.
    this.gray = !canEnter;
    // The list's own array never changes, so new star counts show only when it is drawn again.
    this._stars.refresh();
  }

  private get _stars(): List<Box<number>> {
    return this.nodes.stars as List<Box<number>>;
  }

  private _renderStar(cell: Box<number>, index: number): void {
    // Two stars leave only index 2 grey; a stage never tried has null data and shows all three
    // grey.
    cell.gray = index >= (this.dataSource?.data?.star ?? 0);
  }

  private _open(): void {
    const shown = this.dataSource;
    if (shown?.canEnter) MirrorInfoTip.getMe().open(shown);
    else SendMsgTools.messageLocalText(Texts.STAGES_BEFORE);
  }
}
