import { existsSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { LocalServer } from '#server/host/LocalServer';
import { serveFiles } from '#server/host/serveFiles';
import { Notice } from '../Notice';

const HELP = `npm run try -- [options]
  --port 9000                    where to play
  --site https://localhost:8443  a web server that brings the files, and asks this one for the rest`;

/** Offers a finished build as a web server would, with a server to play on. */
export default async function main(args: string[]): Promise<void> {
  if (args.includes('--help')) {
    console.log(HELP);
    return;
  }
  if (!existsSync('dist/index.html')) throw new Notice('There is no build yet: npm run build');
  const { port, site } = readOptions(args);
  const server = await LocalServer.start({ port, site, opensToday: true, allEvents: false }).catch((error) => {
    throw error.code === 'EADDRINUSE' ? new Notice(`Port ${error.port} is taken.`) : error;
  });
  // The settings to begin with stand beside the build's own files.
  server.pages.push(serveFiles('/', 'dist'), serveFiles('/', 'dist/example'));
  console.log(`\n  The build in dist runs at ${site ?? server.url}\n`);
}

function readOptions(args: string[]): { port: number; site?: URL } {
  const text = { type: 'string' } as const;
  try {
    const { port = '8080', site } = parseArgs({ args, options: { port: text, site: text } }).values;
    if (!/^\d{1,5}$/.test(port)) throw new Notice(`--port takes a number, not "${port}".`);
    if (site !== undefined && !/^https?:/.test(site)) throw new Notice(`--site takes an address, not "${site}".`);
    return { port: Number(port), site: site === undefined ? undefined : new URL(site) };
  } catch (error) {
    throw new Notice((error as Error).message);
  }
}
