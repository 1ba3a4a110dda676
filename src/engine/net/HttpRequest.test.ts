import { beforeEach, expect, test, vi } from 'vitest';
import { resetEngine } from '../core/reset';
import { HttpRequest } from './HttpRequest';

beforeEach(resetEngine);

/** A host's request that a test answers. */
class FakeRequest {
  status = 0;
  statusText = '';
  responseText = '';
  response: unknown;
  sent: unknown[] = [];
  onload = (): void => {};
  onerror = (_event?: unknown): void => {};
  open(...args: unknown[]): void {
    this.sent.push(...args);
  }
  setRequestHeader(...args: unknown[]): void {
    this.sent.push(...args);
  }
  send(body: unknown): void {
    this.sent.push(body);
  }
}

test.each<[string, Partial<FakeRequest>, 'onload' | 'onerror', [string, unknown]]>([
  ['JSON', { status: 200, responseText: '{"a":1}' }, 'onload', ['complete', { a: 1 }]],
  ['no status', { status: 0, responseText: '[]' }, 'onload', ['complete', []]],
  ['nothing', { status: 204 }, 'onload', ['complete', null]],
  ['refused', { status: 404, statusText: 'none' }, 'onload', ['error', '[404]none:/list errMsg:']],
  ['no JSON', { status: 200, responseText: '<html>' }, 'onload', ['error', 'Reply is no JSON url:/list']],
  ['a failure without a text', {}, 'onerror', ['error', 'Request failed Status:0 text: url:/list errMsg:']],
])('an HTTP request that gets %s', (_, reply, event, outcome) => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const fake = Object.assign(new FakeRequest(), reply);
  HttpRequest.create = () => fake as unknown as XMLHttpRequest;
  const request = new HttpRequest();
  const seen: unknown[] = [];
  request.on('complete', seen, (result) => seen.push('complete', result));
  request.on('error', seen, (message) => seen.push('error', message));
  request.send('/list', { id: 1 }, 'post', 'json');
  fake[event]();
  expect(seen).toEqual(outcome);
  expect(fake.sent).toEqual(['post', '/list', true, 'Content-Type', 'application/json', { id: 1 }]);
});
