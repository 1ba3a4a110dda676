import { Sprite } from '../display/Sprite';
import { Skin } from './Skin';

/** A sprite that shows an image file. */
export abstract class Skinned extends Sprite {
  protected readonly look = new Skin(this, () => this.lookChanged());

  /** Path of the file; '' shows nothing. Loaded while displayed when the cache lacks it. */
  get skin(): string {
    return this.look.path;
  }
  set skin(value: string) {
    this.look.path = value;
  }

  /** "top,right,bottom,left": these borders keep their size, the middle stretches. */
  get sizeGrid(): string {
    return this.look.sizeGrid;
  }
  set sizeGrid(value: string) {
    if (this.look.sizeGrid === value) return;
    this.look.sizeGrid = value;
    this.contentChanged();
  }

  /** Another picture is there, or none. */
  protected lookChanged(): void {
    this.contentChanged();
  }

  protected override stageChanged(): void {
    if (this.onStage) this.look.load();
  }
}
