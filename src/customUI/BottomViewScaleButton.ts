import type { Sprite } from '#engine';
import { create, Label, LayoutBox, loader, Rectangle } from '#engine';
import { ResImage } from '../game/orv/render/sysTools/comp/ResImage';
import { LateTables } from '../game/resource/loader/LateTables';
import { ResUrls } from '../game/resource/loader/ResUrls';
import { ScaleButton } from './ScaleButton';

/** What the table of the main screen's icons says of one. */
interface IconRow {
  readonly name: string;
  readonly order: number;
}

const SIDE = 88;
/** A tap on its name counts, too. */
const WITH_NAME = new Rectangle(-10, -6, 108, 112);

/** Opens an icon frame of the main screen, or one of its parts. */
export class BottomViewScaleButton extends ScaleButton {
  readonly textLabel: Label;
  /** How long it is still there, between the picture and its name. */
  readonly textTimeLabel: Label;
  readonly redImg: Sprite;
  tpl: IconRow | null = null;
  /** Under which the icon frames know it. */
  mainIconKey = '';
  private _redType = -1;

  /** `icon` is the path of the picture in its ring. */
  constructor(icon = '', redType = -1) {
    super();
    Object.assign(this, { width: SIDE, height: SIDE, anchorX: 0.5, anchorY: 0.5 });
    Object.assign(this, { mouseEnabled: true, skin: 'ui/kit/btn-round.png', hitArea: WITH_NAME });
    const picture = this.addChild(create(ResImage, { x: 15, y: 10, width: 58, height: 58 }));
    const show = (): void => {
      picture.skin = icon;
    };
    // Folded entries get theirs when it comes with the others.
    if (loader.get(icon, 'image')) show();
    else LateTables.getMe().when(picture, show);
    const text = { align: 'center', width: 108, x: -10, bold: true, stroke: 2, strokeColor: '#242424' } as const;
    const name = { name: 'textLabel', fontSize: 20, color: '#edeef0', valign: 'middle' } as const;
    this.textLabel = this.addChild(create(Label, { ...text, ...name, height: 32, y: 74 }));
    const time = { name: 'textTimeLabel', fontSize: 16, color: '#63fdd0' };
    this.textTimeLabel = this.addChild(create(Label, { ...text, ...time, height: 18, y: 61 }));
    const ball = ResUrls.getMe().getFullResUrl('uiOvCode', 'ball.png') ?? '';
    const corner = { x: 66, y: -6, width: 28, height: 28 };
    this.redImg = this.addChild(create(ResImage, { skin: ball, ...corner, visible: false }));
    this.redType = redType;
  }

  get redType(): number {
    return this._redType;
  }
  set redType(value: number) {
    if (value !== -1) this._redType = value;
  }

  /** The column's arrow tells of the dots that are folded away. */
  protected override childChanged(child: Sprite): void {
    super.childChanged(child);
    if (child instanceof ResImage && this.parent instanceof LayoutBox) this.parent.refresh();
  }

  /** Takes the names from its row, by which others find it. */
  freshData(): void {
    if (!this.tpl) return;
    const { name, order } = this.tpl;
    this.name = name;
    this.redImg.name = `${name}Red`;
    this.tag = `${order}`;
  }
}
