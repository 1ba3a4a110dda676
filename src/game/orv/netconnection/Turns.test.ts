/*
 * Drives one `Turns` through the engine's stepped clock, with no socket. `ask` puts each request
 * that `Turns` lets out into `sent`, and the pings behind the guarded ones land in `marks`;
 * `answer` then plays the server's reply and the returning ping. `Turns` calls `ask` again for
 * whatever it had held back, so answering one request can lengthen both lists. The expectations
 * read the order in `sent`, the resting buttons and what `resume` returns after a lost line.
 */
import { beforeEach, expect, test } from 'vitest';
import { Button, mainLoop, pointer, resetEngine } from '#engine';
import { resetSingles } from '#src/kelto/framework/single';
import { RpcEncoderFac } from './business/RpcEncoderFac';
import { Turns } from './Turns';

/** Ms for which the button of a purchase rests. */
const REST = 400;
let sent: string[];
/**
 * Shorter than `sent` when a request only asks, as 16.1 does: no ping follows it, so the two lists
 * don't share their indexes.
 */
let marks: number[];
let turns: Turns;

/**
 * The same order as in `sendToServer`: `began` may only follow a request that was admitted, as it
 * opens the turn that blocks the next one.
 */
function ask(cmd: string, body: object): void {
  if (!turns.admits(cmd, body)) return;
  sent.push(`${cmd} ${Object.values(body)}`);
  turns.began(cmd, body);
}

/** As a server that does one thing after the other. */
function answer(mark: number): void {
  // Only the part before the dot counts, so these two answer every open turn of groups 3 and 4. A
  // battle of group 7 needs its own `heard`.
  for (const cmd of ['3.1', '4.18']) turns.heard(cmd);
  turns.answered(mark);
}

beforeEach(() => {
  resetEngine();
  resetSingles();
  RpcEncoderFac.getMe().registerEncoder('4.19', 'pbBuy', undefined, REST);
  // A rest of 0 still makes it a turn that must be answered, but its button is free at once.
  // Without a rest, as for 16.1, a command counts as only asking.
  RpcEncoderFac.getMe().registerEncoder('3.52', 'pbRaise', undefined, 0);
  RpcEncoderFac.getMe().registerEncoder('16.1', 'pbAsk');
  sent = [];
  marks = [];
  turns = new Turns(
    (cmd, body) => ask(cmd, body as object),
    (mark) => marks.push(mark),
  );
  mainLoop.step(1000);
});

test('a second tap does nothing until the first is answered', () => {
  for (let i = 0; i < 3; i++) {
    ask('3.52', { relic: 1 });
    ask('16.1', { ranking: 1 });
    mainLoop.step(50);
  }
  expect(sent).toEqual(['3.52 1', '16.1 1', '16.1 1', '16.1 1']);
  answer(marks[0]);
  ask('3.52', { relic: 1 });
  expect(sent.length).toBe(5);
});

test('what is only asked for goes out once a moment, unless something has changed since', () => {
  for (const list of [1, 2, 1]) ask('16.1', { list });
  expect(sent.splice(0)).toEqual(['16.1 1', '16.1 2']);
  ask('3.52', { relic: 1 });
  ask('16.1', { list: 1 });
  turns.heard('16.2');
  ask('16.1', { list: 1 });
  mainLoop.step(16);
  ask('16.1', { list: 1 });
  expect(sent).toEqual(['3.52 1', '16.1 1', '16.1 1', '16.1 1']);
});

test('the button of a purchase rests longer than its answer takes', () => {
  const other = new Button();
  const button = new Button();
  // Both go out and are answered at the same moment, so two rests run side by side. If the second
  // timer replaced the first, `other` would stay blocked.
  for (const [i, tapped] of [other, button].entries()) {
    pointer.tapped = tapped;
    ask('4.19', { ware: i });
    answer(marks[i]);
  }
  expect([other.waits, button.waits]).toEqual([true, true]);
  mainLoop.step(REST);
  expect([other.waits, button.waits]).toEqual([false, false]);
  ask('3.52', { relic: 1 });
  answer(marks[2]);
  expect(button.waits).toBe(false);
});

test('a server may answer pings before it has done what was asked: the button waits for that, or half a second', () => {
  const button = new Button();
  pointer.tapped = button;
  for (const isTold of [true, false]) {
    ask('4.19', { ware: 1 });
    turns.answered(marks.pop()!);
    mainLoop.step(REST);
    turns.heard('2.49');
    // Result 2.6 names 3.56, which is of group 3, so the purchase of group 4 goes on waiting.
    turns.heard('2.6', '3.56');
    expect(button.waits).toBe(true);
    if (isTold) turns.heard('2.6', '4.18');
    else mainLoop.step(100);
    expect(button.waits).toBe(false);
  }
});

test('a save that takes back the one on its way is no repetition of the first', () => {
  RpcEncoderFac.getMe().repeat(['3.52']);
  // The second 2 equals the last one waiting and is dropped. The final 1 is compared with that 2
  // only, not with the 1 under way, so it waits too.
  for (const relic of [1, 2, 2, 1]) {
    ask('3.52', { relic });
    mainLoop.step(50);
  }
  while (marks.length) answer(marks.shift()!);
  expect(sent).toEqual(['3.52 1', '3.52 2', '3.52 1']);
});

test('other wishes of one command go out one by one, those of one tap together', () => {
  ask('4.19', { ware: 1 });
  ask('4.19', { ware: 2 });
  mainLoop.step(50);
  ask('4.19', { ware: 3 });
  ask('4.19', { ware: 4 });
  expect(sent).toEqual(['4.19 1', '4.19 2']);
  // The first answer sends nothing, since ware 2 is still under way; the second lets 3 go, and the
  // third 4.
  for (let i = 0; i < 4; i++) {
    mainLoop.step(50);
    answer(marks[i]);
  }
  expect(sent).toEqual(['4.19 1', '4.19 2', '4.19 3', '4.19 4']);
});

test('once a battle has begun, no other that was tapped before follows, also when the ping was answered first; what was saved does', () => {
  RpcEncoderFac.getMe().registerEncoder('7.24', 'pbFight', undefined, 0);
  RpcEncoderFac.getMe().repeat(['3.52']);
  for (const tap of [1, 2]) {
    ask('3.52', { lineUp: tap });
    ask('7.24', { opponent: tap });
    mainLoop.step(50);
  }
  turns.answered(marks[1]);
  // The waiting fight is dropped before this ends the first one, which would otherwise send it.
  turns.heard('7.11');
  answer(marks[0]);
  expect(sent).toEqual(['3.52 1', '7.24 1', '3.52 2']);
});

test('with the connection all waiting ends', () => {
  ask('4.19', { ware: 1 });
  mainLoop.step(50);
  ask('4.19', { ware: 2 });
  turns.reset();
  mainLoop.step(50);
  ask('4.19', { ware: 1 });
  expect(sent).toEqual(['4.19 1', '4.19 1']);
});

test('after a lost line what saves a state goes out again, also what waited; of other taps only the loss is known', () => {
  RpcEncoderFac.getMe().repeat(['3.52']);
  ask('3.52', { relic: 1 });
  mainLoop.step(50);
  ask('3.52', { relic: 2 });
  turns.reset();
  // `resume` runs before `splice`, so the list holds what was sent again. Both saves go at one
  // moment, which is why the second needn't wait for the first.
  expect([turns.resume(), sent.splice(0)]).toEqual([false, ['3.52 1', '3.52 1', '3.52 2']]);
  for (const mark of marks.splice(0)) answer(mark);
  pointer.tapped = new Button();
  ask('4.19', { ware: 1 });
  // Several tries to connect may follow.
  turns.reset();
  turns.reset();
  expect(turns.resume()).toBe(true);
  // It breaks again before anybody has told them.
  turns.reset();
  expect(turns.resume()).toBe(true);
  turns.told();
  expect([turns.resume(), sent]).toEqual([false, ['4.19 1']]);
});

test('players hear of what they tapped for behind an animation, not of what the game keeps asking', () => {
  const isTold = (body: object): boolean => {
    pointer.emit('tap', new Button());
    mainLoop.step(3000);
    ask('4.19', body);
    turns.reset();
    const told = turns.resume();
    turns.told();
    return told;
  };
  mainLoop.step(10_000);
  ask('4.19', { standing: 1 });
  // Were this turn still open, the same request below would be refused as a repetition, and its
  // false would prove nothing.
  answer(marks[0]);
  expect([isTold({ standing: 1 }), isTold({ draw: 1 })]).toEqual([false, true]);
});

test('what one role could not save is not sent for another', () => {
  RpcEncoderFac.getMe().repeat(['3.52']);
  turns.belongTo('1');
  ask('3.52', { relic: 1 });
  turns.reset();
  turns.belongTo('2');
  turns.resume();
  expect(sent).toEqual(['3.52 1']);
});

test('a save that was lost long ago could undo a newer one from another device: players hear of it instead', () => {
  RpcEncoderFac.getMe().repeat(['3.52']);
  ask('3.52', { relic: 1 });
  turns.reset();
  // Ten minutes are past the five for which a save may go out again, counted from when it was
  // asked for.
  mainLoop.step(10 * 60_000);
  expect([turns.resume(), sent]).toEqual([true, ['3.52 1']]);
});
