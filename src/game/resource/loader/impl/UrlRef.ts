import { device, loader } from '#engine';
import { ResUrls } from '../ResUrls';
import { ResRef } from './ResRef';

/** Units of a picture's area from which phones can't keep it for ever. */
const LARGE = 100_000;

/** The users of what tasks have loaded from a URL. */
export class UrlRef extends ResRef {
  protected override becomeFree(): void {
    if (!this._stays) super.becomeFree();
  }

  /** Atlases of panels do, as their views. So do pictures that code chooses, but all large ones together would end a phone's page. */
  private get _stays(): boolean {
    if (this._is('uiAtlas')) return true;
    const picture = this._is('uiOvCode') ? loader.get(this.resName, 'image') : null;
    return !!picture && !(device.hasLittleMemory && picture.height * picture.width > LARGE);
  }

  private _is(type: 'uiAtlas' | 'uiOvCode'): boolean {
    return ResUrls.getMe().isResTypePath(this.resName, type);
  }
}
