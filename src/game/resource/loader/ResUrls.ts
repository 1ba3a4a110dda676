import { device, urls } from '#engine';
import { single } from '#src/kelto/framework/single';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { Logger } from '#src/kelto/tools/log/Logger';
import { ResMiniGameType } from './ResMiniGameType';
import { ResType } from './ResType';
import { countEntries, readFileTable, versionAt } from './readFileTable';

/** Suffixes of the folders that hold other contents for reviews, by level. */
const hxDirPostfix = ['', '_hx/', '_hx2/', '_hx3/'];
const COMPRESSED = ['.astc4.ktx', '.astc6.ktx'];

/** The three version files, as loaded. */
interface VersionFiles {
  readonly assetsid: ArrayBuffer;
  readonly allfiles: ArrayBuffer;
  readonly filetable: ArrayBuffer;
}

/** Where resources lie, and which variant and version of each is loaded. */
export class ResUrls {
  /** Pattern by type. */
  private readonly _resBaseUrls = new Map<string, string>(Object.entries(ResType));
  /** For each path, or folder of an effect, map or figure: bit n - 1 says that it has contents of level n. */
  private readonly _isHX = new Map<string, number>();
  /** The place of each file in the list, by its path from "/". */
  private _files: ReadonlyMap<string, number> = new Map();
  /** Whether a package of a mini-game host has the file. */
  isPackaged: (url: string) => boolean = () => false;

  static getMe(): ResUrls {
    return single(ResUrls);
  }

  /** The framework property that holds a type's pattern. */
  static propertyOf(type: ResType): string {
    return `resource.url.${type === 'uiAtlasClip' ? 'uiOv' : type}`;
  }

  setPattern(type: ResType, pattern: string): void {
    this._resBaseUrls.set(type, pattern);
  }

  /** Relative to the resource root; null for a type that has no place. */
  getFullResUrl(type: ResType, id: string | number, clip = '', miniGameSign = ''): string | null {
    const pattern = this._resBaseUrls.get(type);
    if (pattern === undefined) return null;
    return pattern
      .replace('{0}', () => (miniGameSign ? ResMiniGameType.getUrlBySign(miniGameSign) : ''))
      .replace('{1}', () => `${id}`)
      .replace(clip ? '{2}' : '/{2}', () => clip);
  }

  /** Whether a URL lies where resources of this type do, mini-games' own included. */
  isResTypePath(url: string, type: ResType): boolean {
    const [folder = ''] = this._resBaseUrls.get(type)?.replace('{0}', '').split('{') ?? [];
    return folder !== '' && url.replace(/^smallGame\/[^/]*\//, '').startsWith(folder);
  }

  /** What the pattern takes from the paths of all files, each from "/". */
  listed(pattern: RegExp): string[] {
    return [...this._files.keys()].flatMap((line) => pattern.exec(line)?.[1] ?? []);
  }

  /** Answers the paths of all files, each from "/". A table that can't be used is logged: all loads go on without versions. */
  readVersions({ assetsid, allfiles, filetable }: VersionFiles): string[] {
    const text = new TextDecoder();
    const list = text.decode(allfiles);
    const files = list.split('\r\n');
    const places = new Map<string, number>();
    for (const [place, line] of files.entries()) places.set(line, place);
    this._files = places;
    let entries: DataView = new DataView(new ArrayBuffer(0));
    try {
      entries = readFileTable(filetable, text.decode(assetsid));
    } catch (error) {
      Logger.getMe().error((error as Error).message, this);
    }
    const count = countEntries(entries);
    const before = urls.versions;
    urls.versions = {
      // Of thousands of files a page asks for a few hundred.
      get: (path) => {
        const place = places.get(`/${path}`) ?? count;
        return place < count ? versionAt(entries, place) : before.get(path);
      },
    };
    this._isHX.clear();
    if (list.includes('_hx'))
      for (const line of files.slice(0, count)) {
        const path = line.slice(1);
        const isFolder = /^(effect|map|avatar)/.test(path);
        this._isHX.set(isFolder ? path.slice(0, path.lastIndexOf('/')) : path, this.hasHX(line));
      }
    urls.rewrite = (url) => this.format(url);
    return files;
  }

  /** Which levels have contents of their own for a listed file. */
  hasHX(line: string): number {
    const slash = line.indexOf('/', 1);
    if (slash < 0) return 0;
    let mask = 0;
    for (let level = 1; level < hxDirPostfix.length; level++)
      if (this._files.has(line.slice(0, slash) + hxDirPostfix[level] + line.slice(slash + 1))) mask |= 1 << (level - 1);
    return mask;
  }

  /** The compressed form of a picture, if there is one. */
  hasKTX(url: string): string | null {
    return COMPRESSED.map((ending) => url + ending).find((path) => urls.versions.get(path) !== undefined) ?? null;
  }

  /** What is really loaded for a path. */
  format(url: string): string {
    const { astc, hx = 0, miniGame } = GameArgs.args;
    let path = (astc && this.hasKTX(url)) || url;
    const mask = this._isHX.get(basePath(path)) ?? 0;
    if (mask && !path.includes('_hx')) {
      const level = [3, 2, 1].find((each) => each <= hx && mask & (1 << (each - 1)));
      if (level) path = path.replace('/', hxDirPostfix[level]);
    }
    if (path.includes('?v=')) return path;
    const version = urls.versions.get(path);
    if (version !== undefined) return `${path}?v=${version}`;
    return miniGame === 6 && device.isMiniGame && !this.isPackaged(path) ? `${path}?v=1` : path;
  }
}

/** Effects, maps and figures have their variants as whole folders. */
function basePath(url: string): string {
  if (!/(avatar|effect|map)\//.test(url)) return url;
  return url.split('/', 2).join('/');
}
