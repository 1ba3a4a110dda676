import { afterEach, beforeEach, vi } from 'vitest';
import { HttpRequest, host, localStore, resetEngine } from '#engine';
import { LoginMessage } from '../game/orv/login/view/LoginMessage';
import { resetSingles } from '../kelto/framework/single';
import { GameArgs } from '../kelto/tools/GameArgs';
import type { LaunchArgs } from '../kelto/tools/LaunchArgs';
import { Logger } from '../kelto/tools/log/Logger';
import { adapterFor } from './adapterFor';
import { PfApi } from './PfApi';

/** What hosts and channels put into the global scope. */
export const globals = globalThis as unknown as Record<string, unknown>;
export const HOSTS = [
  'wx',
  'tt',
  'ks',
  'qq',
  'qg',
  'my',
  'mt',
  'kestraWxSDK',
  'kestraKsSDK',
  'KestraSDK',
  'LumoSDK',
  'PelkSDK',
  'nativeShell',
];

/** Requests to web services, and what each path answers. */
export let asked: { url: string; body: Record<string, unknown> }[] = [];
export let answers: Record<string, unknown> = {};
export let alerts: string[] = [];
/** What the button of the last message does. */
export let confirm: (() => void) | null | undefined;

/** Each test begins with a host and services of its own. */
export function useChannels(): void {
  beforeEach(() => {
    resetEngine();
    resetSingles();
    Logger.getMe().level = 'OFF';
    localStore.remove('qorn_localSlider');
    localStore.remove('qornks_localSlider');
    asked = [];
    alerts = [];
    answers = { '/verify': { code: 0, username: 7, sign: 's', time: 5, ext: 'e' } };
    vi.spyOn(host, 'alert').mockImplementation((text) => void alerts.push(text));
    vi.spyOn(LoginMessage, 'show').mockImplementation((text, sure) => {
      alerts.push(text);
      confirm = sure;
    });
    HttpRequest.create = () => new Request() as unknown as XMLHttpRequest;
  });
  afterEach(() => {
    for (const name of HOSTS) delete globals[name];
    vi.restoreAllMocks();
  });
}

/** These alone from now on. */
export function answerWith(next: Record<string, unknown>): void {
  answers = next;
}

/** Answers at once. */
export class Request {
  status = 200;
  response: unknown = null;
  responseText = '';
  onload: (() => void) | null = null;
  private _url = '';
  open(_method: string, url: string): void {
    this._url = url;
  }
  setRequestHeader(): void {}
  send(body: string): void {
    asked.push({ url: this._url, body: body ? JSON.parse(body) : {} });
    const answer = answers[this._url] ?? '';
    if (answer === 404) this.status = answer;
    this.responseText = typeof answer === 'string' ? answer : JSON.stringify(answer);
    this.response = this.responseText;
    this.onload?.();
  }
}

export async function start<T extends PfApi>(pf: string, args: LaunchArgs = {}): Promise<T> {
  const urls = { urlIsVerification: '/verify', urlIsRecharge: '/order', cp_pfAPIHost: '' };
  GameArgs.init({ pf, cver: 'LOCAL', gameid: '1', gameId: '1', urlVal: '?username=a', ...urls, ...args });
  await PfApi.initPfInfo(adapterFor);
  return PfApi.getMe() as T;
}

/** A host's call that answers by its options. */
export const says = (answer: object) =>
  vi.fn((options: { success?(answer: object): void }) => options.success?.(answer));

/** An app's shell with these answers, each given so many times. */
export const shellWith = (replies: Readonly<Record<string, unknown>>, times = 1) => ({
  os: 'android',
  onReady: null as (() => void) | null,
  createClass: () => ({
    call() {},
    callWithBack(reply: (value: unknown) => void, name: string) {
      for (let i = 0; i < times; i++) if (name in replies) reply(replies[name]);
    },
  }),
});

/** The host's video, in the test's hands. */
export function video() {
  let closes: ((end: object) => void)[] = [];
  return {
    onLoad() {},
    onError() {},
    onClose: (handler: (end: object) => void) => void closes.push(handler),
    offClose: (handler: (end: object) => void) => {
      closes = closes.filter((each) => each !== handler);
    },
    load: async () => {},
    show: vi.fn(async () => {}),
    close(isEnded: boolean) {
      for (const handler of closes) handler({ isEnded });
    },
  };
}

export const broken = (): never => {
  throw new Error('broken');
};
export const knows =
  (answer: object, times = 1) =>
  (request: { success?(answer?: object): void }) => {
    for (let i = 0; i < times; i++) request.success?.(answer);
  };
