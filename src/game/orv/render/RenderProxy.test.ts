import { beforeEach, expect, test } from 'vitest';
import { reportTo, resetEngine } from '#engine';
import { TotemNotice } from '#src/kelto/framework/TotemNotice';
import type { INoticeFollower } from './INoticeFollower';
import { NoticeWatcher } from './NoticeWatcher';
import { OrvRender } from './OrvRender';
import { RenderProxy } from './RenderProxy';

let proxy: RenderProxy;
let heard: string[];
beforeEach(() => {
  resetEngine();
  heard = [];
  proxy = new RenderProxy();
  OrvRender.proxy = proxy;
});

/** Follows notice "2.6" and call "wealth". */
function follow(name: string, fails = false) {
  const follower: INoticeFollower = {
    getNoticeList: () => ['2.6'],
    getCallList: () => ['wealth'],
    getNoticeWatcher: (call) => (call === 'wealth' ? watcher : null),
    exeNotice: (notice) => {
      if (fails) throw new Error(name);
      heard.push(`${name} ${notice.name}`);
    },
  };
  const watcher = new NoticeWatcher(follower, 'wealth');
  proxy.addFollower(follower);
  return { follower, watcher };
}

test('notices and calls reach those who list them, whoever fails', () => {
  const faults: string[] = [];
  reportTo((message) => faults.push(message));
  follow('broken', true);
  const { follower } = follow('a');
  proxy.execute(new TotemNotice('2.6', null));
  proxy.execute(new TotemNotice('wealth', null));
  proxy.execute(new TotemNotice('2.7', null));
  proxy.commandHandler('wealth', null, 5);
  proxy.registerCall('late', follower);
  proxy.commandHandler('late', null);
  proxy.removeFollower(follower);
  proxy.commandHandler('late', null);
  expect(heard).toEqual(['a 2.6', 'a wealth', 'a wealth', 'a late']);
  expect(faults).toHaveLength(3);
});

test('a watcher lets its keys through, and everything when it has none', () => {
  const { watcher } = follow('a');
  const call = (type: number | null) => {
    heard = [];
    proxy.commandHandler('wealth', null, type);
    return heard.length;
  };
  const calls = () => [5, 7, 9, null].map(call);
  expect(calls()).toEqual([1, 1, 1, 1]);
  watcher.add(5);
  watcher.add(7);
  expect(calls()).toEqual([1, 1, 0, 0]);
  watcher.remove(5);
  expect(calls()).toEqual([0, 1, 0, 0]);
  watcher.remove(7);
  expect(calls()).toEqual([1, 1, 1, 1]);
});
