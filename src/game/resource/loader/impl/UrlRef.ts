import { ResUrls } from '../ResUrls';
import { ResRef } from './ResRef';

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
    if (this._is('uiOvCode')) return;
    this._freed();
    super.becomeFree();
  }

  private _is(type: 'uiAtlas' | 'uiOvCode'): boolean {
    return ResUrls.getMe().isResTypePath(this.resName, type);
  }
}
