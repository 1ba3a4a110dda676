/*
 * Shows a button in a given layer, keeps it in place when the window changes size and reports a
 * tap; it doesn't hide itself, so its owner must call `hide`.
 */
import type { Sprite } from '#engine';
import { Button, create, Rectangle, stage } from '#engine';
import { StrTools } from '#game';
import { OrvRender } from '#src/game/orv/render/OrvRender';

const SKIP = 1930; // 跳过
const WIDTH = 104;
const HEIGHT = 48;
/** So far around it taps count, too. */
const AROUND = 12;

type Place = { readonly x: number; readonly y: number };
/** As in stories of pictures. */
const corner = ({ width }: Sprite): Place => ({ x: width - WIDTH - 18, y: 24 });

/** Ends what plays. */
export class SkipButton {
  private _button: Button | null = null;

  constructor(
    private readonly _skip: () => void,
    private readonly _layer: Sprite = OrvRender.myTips,
    /** In its layer, which is narrower than a wide window. */
    private readonly _place: (layer: Sprite) => Place = corner,
  ) {}

  show(): void {
    // Made at the first `show` and used again after each `hide`.
    this._button ??= this._make();
    this._layer.addChild(this._button);
    stage.on('resize', this, this._fit);
    // The event comes only with a change of size, so the first placing is done here.
    this._fit();
  }

  hide(): void {
    stage.off('resize', this, this._fit);
    this._button?.removeSelf();
  }

  private _make(): Button {
    const look = {
      name: 'btnSkip',
      skin: 'ui/kit/pill.png',
      width: WIDTH,
      height: HEIGHT,
      hitArea: new Rectangle(-AROUND, -AROUND, WIDTH + 2 * AROUND, HEIGHT + 2 * AROUND),
      label: StrTools.getLocalText(SKIP),
    };
    const button = create(Button, { ...look, labelSize: 22, labelColors: '#EDEEF0' });
    button.on('click', this, this._skip);
    return button;
  }

  /**
   * Needs the button: `show` makes it before listening, and `hide` stops the listening.
   */
  private _fit(): void {
    Object.assign(this._button!, this._place(this._layer));
  }
}
