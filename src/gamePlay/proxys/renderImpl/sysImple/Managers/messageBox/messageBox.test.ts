import { JADE, SysRef, UIStage } from '#game';
import { expect, test } from '#test';
import { MessageBox } from './MessageBox';
import { MessageBoxItem } from './MessageBoxItem';
import { Toast } from './Toast';

test('tells whether the player wants to be asked again', (game) => {
  const heard: unknown[] = [];
  const ask = (showCheckBox: boolean): void =>
    MessageBox.ask('重置？', {
      sure: (choice) => heard.push(choice),
      cancel: (choice) => heard.push(choice),
      showCheckBox,
    });
  ask(true);
  const box = game.shown(MessageBox.getMe());
  game.tap(box.checkTip);
  game.tap(box.btnSure);
  ask(true);
  game.tap(game.shown(MessageBox.getMe()).btnCancel);
  ask(false);
  game.confirm();
  expect(heard).toEqual([{ noTipAgain: true }, { noTipAgain: false }, { noTipAgain: false }]);
  expect(MessageBox.getMe().isOpen).toBe(false);
});

test('who closes a question wants neither of the two things it offers', (game) => {
  const done: string[] = [];
  const ask = (): void =>
    MessageBox.ask('先布阵吗？', {
      sure: () => done.push('line up'),
      other: { label: '直接挑战', act: () => done.push('fight') },
    });
  ask();
  UIStage.getMe().closeUIInStack();
  expect([MessageBox.getMe().isOpen, done]).toEqual([false, []]);
  ask();
  game.tap(game.shown(MessageBox.getMe()).btnCancel);
  expect(done).toEqual(['fight']);
});

test('a question that comes over another one leaves that to be answered', (game) => {
  const answers: string[] = [];
  MessageBox.showMsg('第一问', () => answers.push('first'));
  MessageBox.ask('第二问', { sure: () => answers.push('second'), onlyBtn: true });
  // Escape can't take the place of the only button.
  MessageBox.getMe().closeMe();
  expect(game.shown(MessageBox.getMe()).btnCancel.visible).toBe(false);
  game.confirm();
  expect(game.shown(MessageBox.getMe()).htmlMsg.plainText).toBe('第一问');
  game.confirm();
  expect(answers).toEqual(['second', 'first']);
});

test('a new day takes back what would be paid for yesterday, and no other question', (game) => {
  const { ladderManager: ladder } = SysRef;
  game.tap(game.open(ladder).btnBuy);
  MessageBox.showMsg('第一问');
  const jade = game.player.count(JADE);
  game.receive('28.29');
  game.confirm();
  expect([MessageBox.getMe().isOpen, game.player.count(JADE)]).toEqual([false, jade]);
});

test('two item boxes stand side by side, each with its own answer', (game) => {
  const answers: unknown[] = [];
  const item = { dwBaseId: 209005, dwCount: 2 };
  const below = MessageBoxItem.showMsg(item, '下面', (sure) => answers.push(['below', sure]), '', true);
  const above = MessageBoxItem.showMsg(item, '上面', null, '', false, (sure) => answers.push(['above', sure]));
  game.shown(below);
  game.tap(game.shown(above).btnCancel);
  expect(game.shown(below).btnCancel.visible).toBe(false);
  game.tap(game.shown(below).btnSell);
  expect(answers).toEqual([
    ['above', false],
    ['below', true],
  ]);
});

test('a toast takes the place of the one before, and only the last says that it closes', (game) => {
  const closed: string[] = [];
  Toast.hide();
  Toast.show({ hideCB: () => closed.push('short') });
  game.shown(Toast.t);
  Toast.showLoading({ title: '正在清理', hideCB: () => closed.push('loading') });
  game.wait(5000);
  expect([Toast.t.isOpen, game.shown(Toast.t).labTitle.text]).toEqual([true, '正在清理']);
  Toast.show({ hideCB: () => closed.push('done') });
  game.wait(1400);
  const { imgIcon, labTitle } = game.shown(Toast.t);
  expect([imgIcon.children[0].name, imgIcon.rotation, labTitle.text]).toEqual(['success', 0, '']);
  game.wait(200);
  expect([Toast.t.isOpen, closed]).toEqual([false, ['done']]);
});

test('a long question pushes the buttons down', (game) => {
  MessageBox.showMsg('很长的一句话，'.repeat(20));
  const { btnSure, htmlMsg } = game.shown(MessageBox.getMe());
  const end = htmlMsg.localToGlobal(0, htmlMsg.textHeight);
  const begin = btnSure.localToGlobal(0, 0);
  expect(end.y).toBeLessThan(begin.y);
});
