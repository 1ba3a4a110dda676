import type { Label, Sprite } from '#engine';
import { Box, create } from '#engine';
import { ResImage } from '#src/game/orv/render/sysTools/comp/ResImage';
import { ResLoader } from '#src/game/resource/loader/ResLoader';

/** Edges, centre and size within the cell. */
export type Place = Partial<
  Pick<Sprite, 'left' | 'right' | 'top' | 'bottom' | 'centerX' | 'centerY' | 'width' | 'height' | 'scaleX' | 'scaleY'>
>;

/** A layer of small marks over a cell. Each is made when it is first needed, and kept. */
export class Marks extends Box {
  private readonly _marks = new Map<string, Sprite>();

  constructor() {
    super();
    Object.assign(this, { left: 0, right: 0, top: 0, bottom: 0 });
  }

  /** The mark of that name; null before it was needed. */
  find<T extends Sprite>(name: string): T | null {
    return (this._marks.get(name) as T | undefined) ?? null;
  }

  hideAll(): void {
    for (const mark of this._marks.values()) mark.visible = false;
  }

  /** A picture that code chooses; '' and false hide it. `index` puts it below others. */
  picture(name: string, file: string | false | null | undefined, place: Place, index?: number): void {
    this._image(name, (file && ResLoader.getFullResUrl('uiOvCode', file)) || '', place, index);
  }

  /** The icon of another thing. */
  icon(name: string, id: string, place: Place): void {
    this._image(name, (id && ResLoader.getFullResUrl('icon', `${id}.png`)) || '', place);
  }

  /** A text; '' hides it. */
  text(name: string, text: string, make: () => Label): void {
    const mark = this.show(name, text !== '', make) ?? this.find<Label>(name);
    if (mark) mark.text = text;
  }

  /** Anything else. Answers it while it shows. */
  show<T extends Sprite>(name: string, visible: boolean, make: () => T, index?: number): T | null {
    let mark = this.find<T>(name);
    if (!mark && visible) {
      mark = make();
      mark.name = name;
      this._marks.set(name, mark);
      this.addChildAt(mark, index ?? this.children.length);
    }
    if (mark) mark.visible = visible;
    return visible ? mark : null;
  }

  private _image(name: string, skin: string, place: Place, index?: number): void {
    const mark = this.show(name, skin !== '', () => create(ResImage, { ...place }), index);
    if (mark) mark.skin = skin;
  }
}
