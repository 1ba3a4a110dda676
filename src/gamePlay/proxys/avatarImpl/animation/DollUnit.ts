import { ResUrls } from '../../../../game/resource/loader/ResUrls';
import { ModelDyeType } from '../publics/ModelDyeType';
import { SkAnimation } from './SkAnimation';

/** A figure, or one part of it. */
export class DollUnit extends SkAnimation {
  private _dyeType = 0;

  get url(): string | null {
    const { resID } = this;
    return resID ? ResUrls.getMe().getFullResUrl('avatar', resID, `${resID}.sk`) : null;
  }

  /** Takes "model-dye", too. */
  override set resID(value: string) {
    const [id, dye] = `${value ?? ''}`.split('-');
    super.resID = id;
    this.dyeType = Number(dye) || 0;
  }

  /** 0 is undyed. */
  get dyeType(): number {
    return this._dyeType;
  }
  set dyeType(value: number) {
    if (value === this._dyeType) return;
    this._dyeType = value;
    const filter = value ? ModelDyeType.getColorFilter(value) : null;
    this.filters = filter ? [filter] : [];
  }
}
