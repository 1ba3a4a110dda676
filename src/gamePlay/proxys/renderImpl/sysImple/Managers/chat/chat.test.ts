import { Label, RichText } from '#engine';
import type { stCretChat } from '#netData';
import { expect, test } from '#test';
import { chatlUI, talkUI } from '#views';
import { ChatMsgBox } from './ChatMsgBox';

test('what players write is text', (game) => {
  game.wait(0);
  const box = game.view(chatlUI).getChildByName('box', ChatMsgBox)!;
  const said = '<a href="1">{c:#ff0000 here}</a>';
  box.dataSource = { szName: '<b>', szChatMsg: said, headId: 1, headframeid: 1 } as stCretChat;
  expect(box.getChildByName('labName', Label)!.text).toBe('<b>');
  expect(box.getChildByName('bg')!.getChildByName('htmlMsg', RichText)!.plainText).toBe(said);
});

test('partners tell how many lines wait', (game) => {
  game.wait(0);
  const { listPMTargets } = game.view(talkUI);
  const partner = { dwOnlyId: 1, szName: '阿禾', headId: 1, headframeid: 1, unread: 0 };
  listPMTargets.array = [partner, { ...partner, unread: 2 }];
  game.wait(50);
  expect(listPMTargets.cells.slice(0, 2).map((cell) => cell.getChildByName('tip')!.visible)).toEqual([false, true]);
});
