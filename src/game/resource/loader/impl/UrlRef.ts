import { device, loader } from '#engine';
import { ResUrls } from '../ResUrls';
import { ResRef } from './ResRef';

/** Units of a picture's area from which phones can't keep it for ever. */
const LARGE = 100_000;

/** The users of what tasks have loaded from a URL. */
export class UrlRef extends ResRef {
  constructor(
    url: string,
    private readonly _freed: () => void,
    private readonly _disposed: () => void,
  ) {
    super(url);
  }

  /** Atlases of panels stay, as their views do. */
  override disposeRes(): void {
    if (!this._is('uiAtlas')) super.disposeRes();
    this._disposed();
  }

  protected override becomeFree(): void {
    if (this._is('uiOvCode') && !this._isTooLarge) return;
    this._freed();
    super.becomeFree();
  }

  /** Those that code chooses stay, but all of them together would end the page. */
  private get _isTooLarge(): boolean {
    const { height = 0, width = 0 } = loader.get(this.resName, 'image') ?? {};
    return device.hasLittleMemory && height * width > LARGE;
  }

  private _is(type: 'uiAtlas' | 'uiOvCode'): boolean {
    return ResUrls.getMe().isResTypePath(this.resName, type);
  }
}
