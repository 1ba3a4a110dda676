import { globalOf, localStore, urls } from '#engine';
import { single } from '../../kelto/framework/single';
import type { Ask } from './MiniHost';

/** What the host package tells of its files. */
interface PackageFiles {
  /** The host keeps what was loaded by itself. */
  readonly autoCacheFile?: boolean;
  /** Top folders of each part that is loaded apart, with their closing slashes. */
  readonly subNativeFiles?: Readonly<Record<string, readonly string[]>>;
  /** Paths within the package begin with one of these. */
  readonly nativeFiles?: readonly string[];
  /** Where the package lies. */
  readonly loadPath?: string;
  /** How addresses of the player's own files begin. */
  readonly userPath?: string;
  /** Gives the paths of all that was kept, which are then to be deleted. */
  forgetAll?(): readonly string[];
  /** What the host has kept, by address. */
  getFileInfo?(url: string): { readonly md5: string } | null;
  getFileNativePath?(md5: string): string;
  downloadFile?(options: { readonly url: string } & Ask<{ readonly tempFilePath: string }>): void;
}

const LIST = 'miniFiles.temporary';

/** The files of a mini-game host: those of the game's package, what the host keeps, and what was downloaded for a while. */
export class MiniFiles {
  private readonly _package = globalOf<PackageFiles>('miniGameFiles') ?? {};
  /** Paths of temporary files, by address. */
  readonly tmpFileDic = new Map<string, string>(
    Object.entries((localStore.getJSON(LIST) ?? {}) as Record<string, string>),
  );
  /** Where the folders of parts that load apart lie. */
  private readonly _subMaps = new Map(
    Object.entries(this._package.subNativeFiles ?? {}).flatMap(([part, folders]) =>
      folders.map((folder) => [folder, `${part}/${folder}`] as const),
    ),
  );

  static getMe(): MiniFiles {
    return single(MiniFiles);
  }

  get autoCacheFile(): boolean {
    return this._package.autoCacheFile ?? false;
  }

  isLocalNativeFile(url: string): boolean {
    const path = this._inPackage(url);
    return !!this._package.nativeFiles?.some((start) => path.startsWith(start));
  }

  /** The path by which the host finds a file of the package. */
  nativePath(url: string): string {
    const path = this._inPackage(url);
    const folder = path.slice(0, path.indexOf('/') + 1);
    return (this._subMaps.get(folder) ?? folder) + path.slice(folder.length);
  }

  private _inPackage(url: string): string {
    if (!/^https?:/.test(url)) return url;
    const base = this._package.loadPath || urls.basePath;
    const at = base ? url.indexOf(base) : -1;
    return at < 0 ? url : url.slice(at + base.length);
  }

  /** A file that needs no download, though its address may look like one. */
  isLocal(url: string): boolean {
    const { userPath } = this._package;
    return !/^https?:/.test(url) || (!!userPath && url.startsWith(userPath));
  }

  /** Null when the host hasn't kept it. */
  cachedPath(url: string): string | null {
    const info = this.autoCacheFile ? this._package.getFileInfo?.(url) : null;
    return info ? (this._package.getFileNativePath?.(info.md5) ?? null) : null;
  }

  /** Loads it into the temporary store; null when that fails. */
  downOtherFiles(url: string, done: (path: string | null) => void): void {
    if (!this._package.downloadFile) {
      done(null);
      return;
    }
    this._package.downloadFile({
      url,
      success: ({ tempFilePath }) => {
        this.tmpFileDic.set(url, tempFilePath);
        this.writeTmpList();
        done(tempFilePath);
      },
      fail: () => done(null),
    });
  }

  delTmpFileFromDic(url: string): void {
    this.tmpFileDic.delete(url);
    this.writeTmpList();
  }

  /** Gives the paths of all that was downloaded, which is to be deleted. */
  forgetAll(): string[] {
    const paths = [...new Set([...this.tmpFileDic.values(), ...(this._package.forgetAll?.() ?? [])])];
    this.tmpFileDic.clear();
    this.writeTmpList();
    return paths;
  }

  writeTmpList(): void {
    localStore.setJSON(LIST, Object.fromEntries(this.tmpFileDic));
  }
}
