import { ResUrls } from '#src/game/resource/loader/ResUrls';
import { ModelDyeType } from '../publics/ModelDyeType';
import { SkAnimation } from './SkAnimation';

const SHARED: readonly string[] = ['idle', 'die', 'beaten'];

/** A figure, or one part of it. */
export class DollUnit extends SkAnimation {
  /** As the doll knows it. */
  unitName = '';
  /** Where it lies among the doll's units, by direction. */
  zIndices: readonly number[] = [];
  private _dyeType = 0;
  private _dir = 0;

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

  getZIndex(dir: number): number {
    return this.zIndices[dir] ?? 0;
  }

  /** It is drawn for direction 0; all others see it mirrored. */
  changeDir(dir: number): void {
    if (dir === this._dir) return;
    this._dir = dir;
    this.scaleX = dir === 0 ? 1 : -1;
  }

  /** What is seen all the time may share its frames. */
  override get mode(): 0 | 2 {
    return SHARED.includes(this.motion) ? 0 : 2;
  }

  /** Who has no motion for walking stands meanwhile. */
  protected override get shownMotion(): string {
    return this.motion === 'run' && this.motion2Index('run') < 0 ? 'idle' : this.motion;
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
