import { loader, Point, Rectangle, Texture, TexturePage } from '#engine';

const SIDE = 2048;
/** Largest icons that are gathered, in units. */
const ICON = 124;

interface Shared {
  readonly page: TexturePage;
  /** Pictures placed so far. */
  count: number;
}

/** Gathers small pictures on large textures, so that many are drawn in one go. They stay there. */
export class AutoAtlas {
  /** For icons by their size, for others by a name. */
  private readonly _autoAtlas = new Map<string, Shared>();

  constructor(
    /** Told of each picture that was gathered. */
    private readonly _gathered: (url: string) => void,
  ) {}

  /** The copy that now stands in the cache at the URL. Null when the picture is not to be gathered, or the page is full. */
  add(texture: Texture, url: string, atlasName = ''): Texture | null {
    const isIcon = texture.mark === 'icon' && texture.width === texture.height && texture.width <= ICON;
    if (this._holds(texture) || !(atlasName || isIcon)) return null;
    const known = loader.get(url, 'image');
    if (known && this._holds(known)) return known;
    const { width, height } = texture.frame;
    const shared = this._find(atlasName ? `rtname_${atlasName}` : `${width}_${height}`);
    const place = atlasName ? shared.page.findPlace(width, height) : slot(shared.count, width, height);
    if (!place || !shared.page.draw(texture, place.x, place.y)) return null;
    shared.count++;
    const { resolution, offsetX, offsetY, sourceWidth, sourceHeight, mark } = texture;
    const trim = { x: offsetX, y: offsetY, width: sourceWidth, height: sourceHeight };
    const copy = new Texture(shared.page.page, new Rectangle(place.x, place.y, width, height), resolution, trim);
    copy.mark = mark;
    loader.set(url, 'image', copy);
    this._gathered(url);
    return copy;
  }

  private _holds({ page }: Texture): boolean {
    for (const shared of this._autoAtlas.values()) if (shared.page.page === page) return true;
    return false;
  }

  private _find(key: string): Shared {
    let shared = this._autoAtlas.get(key);
    if (!shared) {
      shared = { page: new TexturePage(SIDE, SIDE), count: 0 };
      this._autoAtlas.set(key, shared);
    }
    return shared;
  }
}

/** Pictures of one size stand in rows. */
function slot(index: number, width: number, height: number): Point | null {
  const columns = Math.floor(SIDE / width);
  const row = Math.floor(index / columns);
  return (row + 1) * height <= SIDE ? new Point((index % columns) * width, row * height) : null;
}
