import type { Texture } from '#engine';
import { device, loader, Picture, timer } from '#engine';
import { LoaderTask } from '#src/game/resource/loader/impl/LoaderTask';
import { LoadQueue } from '#src/game/resource/loader/impl/LoadQueue';
import { shownDelay } from '#src/game/resource/loader/impl/releaseDelay';

/** The picture of all scenes: gives its file back some time after it was last shown. */
export class ResImage extends Picture {
  private _path = '';
  /** Its picture is a file of its own, which goes some time after the last image that shows it. */
  private _isStandalone = false;
  private _image2atlas = '';

  override get skin(): string {
    return this._path;
  }
  override set skin(value: string) {
    if (this._path === value) return;
    this._letGo();
    this._path = value;
    this._isStandalone = value !== '' && !loader.isInAtlas(value);
    const known = value ? loader.get(value, 'image') : null;
    // Nothing rather than the old picture: a reused cell would show another one's face.
    if (known) this._put(known);
    else if (this.texture) super.texture = null;
    this.checkLoadImgRes();
  }

  override get texture(): Texture | null {
    return super.texture;
  }
  override set texture(value: Texture | null) {
    this._letGo();
    this._path = '';
    this._isStandalone = false;
    super.texture = value;
  }

  /** The shared texture that its picture is copied to, by name. */
  get image2atlas(): string {
    return this._image2atlas;
  }
  set image2atlas(value: string) {
    if (this._image2atlas === value) return;
    this._image2atlas = value;
    const known = value && this._path ? loader.get(this._path, 'image') : null;
    if (known) this._put(known);
  }

  private get _loadTask(): LoaderTask<'uiAtlasClip'> {
    return LoaderTask.getTask('uiAtlasClip');
  }

  protected override stageChanged(): void {
    super.stageChanged();
    if (this.onStage) this.checkLoadImgRes();
    else this.checkClearImgRef();
  }

  protected override onDestroy(): void {
    this._letGo();
    super.onDestroy();
  }

  /** Only what is on the stage loads, and counts as a user of its picture. */
  checkLoadImgRes(): void {
    if (!this.onStage || !this._isStandalone) return;
    timer.clear(this, this.clearImgRef);
    const known = this.texture ?? loader.get(this._path, 'image');
    if (known) LoaderTask.addRefOnceByUrl(this, this._path);
    if (known && !this.texture) this._put(known);
    if (!known) this._loadTask.runByUrl(this._path, this.imgLoaded, this, { error: this.checkLoadLater });
  }

  /** The line was down: while it shows, it asks again. */
  checkLoadLater(): void {
    LoadQueue.getMe().whenBack(this._path, this, this.checkLoadImgRes);
  }

  imgLoaded(texture: Texture, { url }: { readonly url: string }): void {
    if (url === this._path) this._put(texture);
  }

  checkClearImgRef(): void {
    if (this.onStage || !this._isStandalone || this._isCached()) return;
    const delay = shownDelay(usualDelay());
    if (delay) timer.once(delay, this, this.clearImgRef);
    else this.clearImgRef();
  }

  clearImgRef(): void {
    this._letGo();
    if (this.texture) super.texture = null;
  }

  private _letGo(): void {
    if (!this._isStandalone) return;
    timer.clear(this, this.clearImgRef);
    this._loadTask.clearRefOnceByUrl(this, this._path);
  }

  private _put(texture: Texture): void {
    const name = this._image2atlas;
    super.texture = (name && LoaderTask.checkAdd2AutoAtlas(texture, this._path + name, name)) || texture;
  }

  /** Some scenes keep their pictures. */
  private _isCached(): boolean {
    for (let sprite = this.parent; sprite; sprite = sprite.parent) if (sprite.ui.cacheImg) return true;
    return false;
  }
}

/** Ms that a picture stays with an image that has left the stage. */
function usualDelay(): number {
  if (!device.isIOS) return 120_000;
  return device.isWeChat || device.isSafari ? 0 : 60_000;
}
