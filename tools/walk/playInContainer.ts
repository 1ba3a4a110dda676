import type { Browser } from 'playwright-core';
import { Hosts } from './container/Hosts';
import type { Findings } from './Findings';
import { playOnHost } from './playOnHost';
import { startOnHosts } from './startOnHosts';

/** Plays the packages of all mini-game hosts in simulated containers: one to the full, the others up to the city. */
export async function playInContainer(browser: Browser, site: string, findings: Findings): Promise<void> {
  const hosts = await Hosts.open(browser, site, findings);
  try {
    await Promise.all([playOnHost(hosts, findings), startOnHosts(hosts, findings)]);
  } finally {
    hosts.close();
  }
}
