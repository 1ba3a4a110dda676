/*
 * Checks the framework from the environment file to the tick, using small bundles described by
 * text. `start` turns each text into a record and an activator, feeds the records to the framework
 * as the loaded file and returns a log of what the leaders did. Everything up to the installed
 * bundles happens inside `start`; the tests then step the main loop or send notices and compare
 * the log. Faults reported to the engine are collected in `faults`.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { HttpRequest, mainLoop, reportTo, resetEngine } from '#engine';
import { Logger } from '../tools/log/Logger';
import { Bundle } from './Bundle';
import type { BundleContext } from './BundleContext';
import { Framework } from './Framework';
import type { Activators } from './IBundleActivator';
import { Leader } from './Leader';
import type { TotemNotice } from './TotemNotice';

class Plain extends Bundle {}

/** Starts a framework with these bundles, "totem/name[@level][ <required,…]" each; without a level it is no leader. */
function start(...bundles: string[]) {
  const seen: string[] = [];
  const leaders: Record<string, Leader> = {};
  const activators: Record<string, Activators[string]> = {};
  const records = bundles.map((text) => {
    // "boot/boot@0 <net" gives totem "boot", name "boot", level "0" and required "net". Without
    // "@" the level is undefined.
    const [, totem, name, level, required] = /^(\w+)\/(\w+)(?:@(\d+))?(?: <(.*))?$/.exec(text)!;
    class Listening extends Leader {
      override initializeLeader(): void {
        seen.push(`start ${name}`);
      }
      override getLeaderNoticeList(): string[] {
        return ['a', 'b'];
      }
      override execute(notice: TotemNotice): void {
        seen.push(`${name}:${notice.name}`);
        // Sends from within the delivery of "a", which is what the test of waiting notices needs.
        if (notice.name === 'a' && notice.body === 'answer') this.send('b', null);
      }
      override update(): void {
        seen.push(`tick ${name}`);
      }
    }
    // The level is still text here, so "0" counts as true and makes a leader of level 0.
    const make = (context: BundleContext) => (level ? new Listening(context, Number(level)) : new Plain(context));
    // This record gets no activator, so its installation fails and its totem stays without a
    // bundle.
    if (name === 'gone') return { totem, symbolicName: name, activator: name };
    activators[name] = class {
      start(context: BundleContext): void {
        const bundle = context.addBundle(make(context));
        if (bundle instanceof Leader) leaders[name] = bundle;
      }
      stop(): void {}
    };
    return { totem, symbolicName: name, activator: name, requireBundles: required };
  });
  const request = { open() {}, setRequestHeader() {}, send() {} } as unknown as XMLHttpRequest;
  HttpRequest.create = () => request;
  const framework = new Framework();
  framework.initializeFramework({ logger: Logger.getMe(), activators });
  const firstTotem = records[0].totem;
  // The request was sent during `initializeFramework`, which set `onload`. The answer is filled in
  // now, and calling `onload` by hand loads the bundles before `start` returns.
  Object.assign(request, { status: 200, responseText: JSON.stringify({ firstTotem, bundles: records }) });
  request.onload!({} as ProgressEvent);
  return { framework, seen, leaders };
}

const faults: string[] = [];
beforeEach(() => {
  resetEngine();
  vi.spyOn(console, 'debug').mockReturnValue();
  vi.spyOn(console, 'info').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
  faults.length = 0;
  reportTo((message) => faults.push(message));
});

test('bundles start after those that they require, then the tick begins', () => {
  const { seen, framework } = start('start/demo@0 <net,boot', 'boot/boot@0 <net', 'net/net@10', 'late/late@0');
  // The first totem holds "demo", which needs "net" and "boot", and "boot" needs "net" too. So
  // "net" comes first and is started once; "late" follows with the remaining totems.
  expect(seen).toEqual(['start net', 'start boot', 'start demo', 'start late']);
  seen.length = 0;
  // 40 ms is more than the default 30 ms between ticks, so one step is enough for a tick.
  mainLoop.step(40);
  expect(seen.sort()).toEqual(['tick boot', 'tick demo', 'tick late', 'tick net']);
  framework.suspend();
  seen.length = 0;
  mainLoop.step(40);
  expect(seen).toEqual([]);
});

test('the highest leads its totem and takes the followers along; the first wins a tie', () => {
  const { seen, leaders, framework } = start('t/waits', 't/low@0', 't/follows', 't/high@5', 't/tie@5');
  expect(framework.totemManager.getLeaderByTotem('t')).toBe(leaders.high);
  expect(leaders.high.getFollowers().map((bundle) => bundle.getSymbolicName())).toEqual(['waits', 'follows']);
  expect(leaders.low.getFollowers()).toEqual([]);
  seen.length = 0;
  leaders.high.send('a', null);
  // "low" and "tie" list this notice as well, but only the leader of the totem gets it.
  expect(seen).toEqual(['high:a']);
});

test('while one bundle is missing, nothing ticks', () => {
  const { seen } = start('a/here@0', 'b/gone@0');
  mainLoop.step(40);
  expect(seen).toEqual(['start here']);
});

test('a notice sent while another is on its way waits for it, and a failing leader stops nobody', () => {
  const { seen, leaders } = start('x/one@0', 'y/two@0');
  // Set on the instance, so it hides the method of the class for this one leader and "two" still
  // works.
  leaders.one.execute = () => {
    throw new Error('broken');
  };
  seen.length = 0;
  leaders.two.send('a', 'answer');
  expect(seen).toEqual(['two:a', 'two:b']);
  expect(faults).toEqual(['Listening: notice "a" failed', 'Listening: notice "b" failed']);
});
