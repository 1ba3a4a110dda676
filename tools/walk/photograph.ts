import { writeFile } from 'node:fs/promises';
import type { CDPSession, Page } from 'playwright-core';
import { PICTURES } from './pictures';

const sessions = new WeakMap<Page, Promise<CDPSession>>();

/** A picture of the page as it is, packed in a third of the usual time. */
export async function photograph(page: Page, name: string): Promise<Buffer> {
  if (!sessions.has(page)) sessions.set(page, page.context().newCDPSession(page));
  const session = await sessions.get(page)!;
  const { data } = await session.send('Page.captureScreenshot', { format: 'png', optimizeForSpeed: true });
  const picture = Buffer.from(data, 'base64');
  await writeFile(`${PICTURES}/${name}.png`, picture);
  return picture;
}
