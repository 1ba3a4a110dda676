import type { CDPSession, Page } from 'playwright-core';

/** What players may have to load from the address to the city, and how often they may ask. */
const MOST = { requests: 55, bytes: 3_000_000 };
/** The walk's own code with the runtime that only two entries need, what comes over no wire, and what comes while the player looks at the city: whole faces, sounds, late tables with their pictures. */
const FREE =
  /\/js\/(walk\.js$|rolldown-runtime-)|^(data|blob):|\/res\/font\/|\/sound\/|\/lateTemplates|\/(panels|folded)\.(json|webp)/;

/** Counts what a page loads, as it comes over the wire. */
export class Traffic {
  private readonly _bytes = new Map<string, number>();
  private readonly _addresses = new Map<string, string>();
  /** Ms of the clock. */
  private readonly _begins = new Map<string, number>();

  private constructor(private readonly _session: CDPSession) {}

  static async of(page: Page): Promise<Traffic> {
    const session = await page.context().newCDPSession(page);
    const traffic = new Traffic(session);
    session.on('Network.requestWillBeSent', ({ requestId, request, wallTime }) => {
      if (FREE.test(request.url)) return;
      traffic._addresses.set(requestId, request.url);
      traffic._begins.set(requestId, 1000 * wallTime);
    });
    session.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
      traffic._bytes.set(requestId, encodedDataLength);
    });
    await session.send('Network.enable');
    return traffic;
  }

  /** What is asked for later doesn't count: nobody waits for it, and how much comes in the next moment depends on the machine. */
  async stop(end: number): Promise<void> {
    await this._session.detach();
    for (const [id, begin] of this._begins) if (begin > end) this._addresses.delete(id);
  }

  get told(): string {
    const { requests, bytes } = this._sum;
    return `${requests} requests and ${(bytes / 1e6).toFixed(2)} MB`;
  }

  /** Where it is too much. */
  get faults(): string[] {
    const { requests, bytes } = this._sum;
    const all = [...this._addresses.values()];
    const again = new Set(all.filter((address, i) => all.indexOf(address) !== i));
    const faults = [...again].map((address) => `${address} is asked for twice`);
    if (requests > MOST.requests || bytes > MOST.bytes)
      faults.push(`it took ${this.told}, most of it for\n${this._heaviest.join('\n')}`);
    return faults;
  }

  private get _heaviest(): string[] {
    return [...this._addresses]
      .map(([id, address]) => ({ kB: Math.round((this._bytes.get(id) ?? 0) / 1000), path: new URL(address).pathname }))
      .sort((a, b) => b.kB - a.kB)
      .slice(0, 10)
      .map(({ kB, path }) => `${String(kB).padStart(6)} kB ${path}`);
  }

  private get _sum(): { requests: number; bytes: number } {
    const bytes = [...this._addresses.keys()].reduce((sum, id) => sum + (this._bytes.get(id) ?? 0), 0);
    return { requests: this._addresses.size, bytes };
  }
}
