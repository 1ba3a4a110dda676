/*
 * Checks that notices and calls are kept apart, and that the first owner of a function wins.
 */
import { expect, test } from '#test';
import { QuickListener } from './QuickListener';

test('a function is called once, on its first owner, until it is taken back', () => {
  const listener = new QuickListener();
  const heard: string[] = [];
  function hear(this: { name: string }, body: string): void {
    heard.push(this.name + body);
  }
  listener.registerNotice('news', hear, { name: 'a' });
  listener.registerNotice('news', hear, { name: 'b' });
  listener.registerCall('news', hear, { name: 'c' });
  listener.exeNotice('news', '1');
  listener.exeNotice('news', '2', true);
  listener.unregisterNotice('news', hear);
  listener.exeNotice('news', '3');
  listener.exeNotice('nothing', '4');
  // The second owner b is ignored, '2' goes to the calls and so reaches c, '3' comes after the
  // removal, and '4' has a name without listeners.
  expect(heard).toEqual(['a1', 'c2']);
});
