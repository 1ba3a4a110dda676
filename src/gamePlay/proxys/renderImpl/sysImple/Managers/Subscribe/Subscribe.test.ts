/*
 * Checks how reminders are asked for through a faked host. The fake replaces showSub and
 * reqSubscribe, notes which templates were offered and answers with those the test accepts.
 */
import { SysRef } from '#game';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { PfApi } from '#src/pf/PfApi';
import { expect, test } from '#test';

test('a reminder comes when the host was allowed to bring it, and goes again', (game) => {
  let accepted: string[] = [];
  let offered: string[] = [];
  Object.assign(GameArgs.args, { subscribeIds: 'a,b,c,d,e' });
  Object.defineProperties(PfApi.getMe(), {
    showSub: { value: true },
    reqSubscribe: {
      value: (asked: string[], done: (ids: string[]) => void) => {
        offered = asked;
        // With nothing accepted the callback is not run at all, as if the player had given no
        // answer.
        if (accepted.length) done(accepted);
      },
    },
  });
  const panel = game.open(SysRef.subscribeManager);
  // The third row holds the reminder of type 4, whose template is the fourth of the list, 'd'.
  const button = (name: string) => panel.listSub.cells[2].getChildByName(name)!;
  game.tap(button('subBtn'));
  expect(game.sent('2.205')).toEqual([]);
  accepted = ['d'];
  game.tap(button('subBtn'));
  game.wait(100);
  expect(panel.listSub.array.filter(({ isSub }) => isSub).map(({ tpl }) => tpl.type)).toEqual([4]);
  game.tap(button('cancelBtn'));
  game.wait(100);
  expect(panel.listSub.array.some(({ isSub }) => isSub)).toBe(false);
  // A channel with two templates for all: without a word of the player nothing comes.
  Object.assign(GameArgs.args, { subscribeIds: 'a,b' });
  accepted = [];
  game.tap(button('subBtn'));
  // Type 4 has no fourth template among 'a,b', so both are offered. The count of 2 is the earlier
  // subscribing and cancelling; this tap added nothing.
  expect([offered, game.sent('2.205').length]).toEqual([['a', 'b'], 2]);
  // Any accepted template now stands for type 4, since it has none of its own.
  accepted = ['b'];
  game.tap(button('subBtn'));
  game.wait(100);
  expect(panel.listSub.array.filter(({ isSub }) => isSub).map(({ tpl }) => tpl.type)).toEqual([4]);
});

test('the host’s own messages are asked for after the first reminder, until the player has answered', (game) => {
  const answers: (() => void)[] = [];
  Object.assign(GameArgs.args, { subscribeIds: 'a' });
  Object.defineProperties(PfApi.getMe(), {
    showSub: { value: true },
    reqSubscribe: { value: (_asked: string[], _done: unknown, over: () => void) => over() },
    requestSubscribeSystemMessage: { value: (done: () => void) => answers.push(done) },
  });
  game.open(SysRef.subscribeManager);
  for (let i = 0; i < 2; i++) SysRef.subscribeManager.subscribeReq([1]);
  // Two requests left two questions open. Answering one stores the answer, so the third request
  // asks no more and the count stays at 2.
  answers[0]();
  SysRef.subscribeManager.subscribeReq([1]);
  expect(answers.length).toBe(2);
});
