import type { Label, Sprite } from '#engine';
import { Ease, Tween } from '#engine';
import type { EditorImg } from '#src/game/orv/render/sysTools/comp/EditorImg';
import { ResGetTools } from '#src/gamePlay/proxys/avatarImpl/ResGetTools';
import { readItemTemplate } from '#src/gamePlay/proxys/logicImpl/readItemTemplate';
import type { GridEntry } from '../grid/GridItem';
import type { IconGrid } from '../grid/IconGrid';

/** What `<ForgePage>` brings into a view. */
interface FurnaceView {
  readonly imgResult: EditorImg;
  readonly boxFlash: Sprite;
  readonly labResult: Label;
  readonly labTimes: Label;
  readonly labMore: Label;
  readonly boxIn0: IconGrid;
  readonly boxIn1: IconGrid;
  readonly boxIn2: IconGrid;
  readonly boxIn3?: IconGrid;
  readonly boxIn4?: IconGrid;
  readonly labStock: Label;
}

/** What a merger takes and gives. */
interface Melt {
  readonly result: GridEntry | null;
  /** How many come out. */
  readonly times?: number;
  /** In its windows; missing ones stay empty. */
  readonly inputs: readonly (GridEntry | null | undefined)[];
  /** "藏锋 6/7" */
  readonly stock?: string;
  /** What the result has more: "攻击 +860". */
  readonly more?: string;
}

const FLASH = '1035';

/** The furnace of the combine window, as its pages fill it. */
export class Furnace {
  constructor(
    private readonly _ui: FurnaceView,
    /** A window was tapped. Without it a tap explains what is in it. */
    private readonly _tapped: ((window: number) => void) | null = null,
  ) {
    if (!_tapped) return;
    for (const [i, cell] of this._windows.entries()) {
      cell.isFun = true;
      cell.clickFunc(() => _tapped(i));
    }
  }

  show({ inputs, more = '', result, stock = '', times = 1 }: Melt): void {
    const { _ui } = this;
    const row = result && (result.baseInfo ?? readItemTemplate({ ...result }).baseInfo);
    _ui.imgResult.resID = row ? `${row.icon}.png` : '';
    _ui.labResult.text = row?.name ?? '';
    _ui.labTimes.text = times > 1 ? `×${times}` : '';
    _ui.labMore.text = more;
    _ui.labStock.text = stock;
    for (const [i, cell] of this._windows.entries()) {
      cell.visible = !!inputs[i] || this._tapped !== null;
      cell.dataSource = inputs[i] ?? null;
    }
  }

  /** Something new has come out. */
  flash(): void {
    const { boxFlash, imgResult } = this._ui;
    ResGetTools.playSkEffect(boxFlash, FLASH);
    Object.assign(imgResult, { scaleX: 0.5, scaleY: 0.5 });
    Tween.to(imgResult, { scaleX: 1, scaleY: 1 }, 400, { ease: Ease.backOut, coverBefore: true });
  }

  private get _windows(): readonly IconGrid[] {
    const { boxIn0, boxIn1, boxIn2, boxIn3, boxIn4 } = this._ui;
    return [boxIn0, boxIn1, boxIn2, boxIn3, boxIn4].filter((cell) => cell !== undefined);
  }
}
