type Ask = { success?(answer: object): void; fail?(error: object): void };

export const USER = 'wxfile://usr';

/** Kept files by their paths, and those of the package. */
export class HostFiles {
  readonly kept = new Map<string, ArrayBuffer | null>();
  private readonly _fetch = fetch.bind(globalThis);
  private readonly _Request = XMLHttpRequest;

  constructor(private readonly _package: string) {}

  async bytesOf(path: string): Promise<ArrayBuffer> {
    const kept = this.kept.get(path);
    if (kept) return kept.slice(0);
    const answer = path.startsWith(USER) ? null : await this._fetch(this._package + path);
    if (!answer?.ok) throw new Error(`no such file: ${path}`);
    return answer.arrayBuffer();
  }

  /** Waits for it. */
  bytesNow(path: string): ArrayBuffer {
    const kept = this.kept.get(path);
    if (kept) return kept;
    const request = new this._Request();
    request.open('get', this._package + path, false);
    request.responseType = 'arraybuffer';
    request.send();
    return request.response;
  }

  readFile({ filePath, success, fail }: Ask & { filePath: string }): void {
    this.bytesOf(filePath).then(
      (data) => success?.({ data }),
      (error) => fail?.({ errMsg: `${error}` }),
    );
  }

  writeFile({ filePath, data, success }: Ask & { filePath: string; data: ArrayBuffer }): void {
    this.kept.set(filePath, data.slice(0));
    setTimeout(() => success?.({}));
  }

  rename({ oldPath, newPath, success, fail }: Ask & { oldPath: string; newPath: string }): void {
    const file = this.kept.get(oldPath);
    if (file) this.kept.set(newPath, file);
    this.kept.delete(oldPath);
    setTimeout(() => (file ? success : fail)?.({}));
  }

  unlink({ filePath, success, fail }: Ask & { filePath: string }): void {
    const isThere = this.kept.delete(filePath);
    setTimeout(() => (isThere ? success : fail)?.({}));
  }

  mkdirSync(path: string): void {
    this.kept.set(path, null);
  }

  readdirSync(path: string): string[] {
    return [...this.kept.keys()]
      .filter((file) => file.startsWith(`${path}/`))
      .map((file) => file.slice(path.length + 1));
  }

  accessSync(path: string): void {
    if (!this.kept.has(path)) throw new Error(`no such file: ${path}`);
  }
}
