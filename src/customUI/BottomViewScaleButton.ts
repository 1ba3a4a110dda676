import type { Sprite } from '#engine';
import { create, Label } from '#engine';
import { ResImage } from '../game/orv/render/sysTools/comp/ResImage';
import { ResUrls } from '../game/resource/loader/ResUrls';
import { ScaleButton } from './ScaleButton';

/** What the table of the main screen's icons says of one. */
interface IconRow {
  readonly name: string;
  readonly order: number;
}

/** Opens an icon frame of the main screen, or one of its parts. */
export class BottomViewScaleButton extends ScaleButton {
  readonly textLabel: Label;
  /** How long it is still there. */
  readonly textTimeLabel: Label;
  readonly redImg: Sprite;
  tpl: IconRow | null = null;
  /** Under which the icon frames know it. */
  mainIconKey = '';
  private _redType = -1;

  /** The picture lies on the round ground that all entries have. */
  constructor(picture = '', redType = -1) {
    super();
    Object.assign(this, { width: 100, height: 100, anchorX: 0.5, anchorY: 0.5 });
    Object.assign(this, { mouseEnabled: true, labelColors: '#f0fcfe' });
    this.addChild(create(ResImage, { skin: 'ui/kit/btn-round.png', x: 6, width: 88, height: 88 }));
    this.addChild(create(ResImage, { skin: picture, x: 20, y: 14, width: 60, height: 60 }));
    const text = { align: 'center', valign: 'middle', width: 100, bold: true } as const;
    const name = { name: 'textLabel', fontSize: 20, color: '#edeef0', stroke: 2, strokeColor: '#242424' };
    const time = { name: 'textTimeLabel', fontSize: 18, color: '#63fdd0', stroke: 4, strokeColor: '#242424' };
    this.textLabel = this.addChild(create(Label, { ...text, ...name, height: 20, y: 78 }));
    const middle = { anchorX: 0.5, anchorY: 0.5, x: 52, y: 108 };
    this.textTimeLabel = this.addChild(create(Label, { ...text, ...time, height: 18, ...middle }));
    const ball = ResUrls.getMe().getFullResUrl('uiOvCode', 'ball.png') ?? '';
    this.redImg = this.addChild(create(ResImage, { skin: ball, x: 70, width: 27, height: 27, visible: false }));
    this.redType = redType;
  }

  get redType(): number {
    return this._redType;
  }
  set redType(value: number) {
    if (value !== -1) this._redType = value;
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
