/*
 * Follows roses from the item in the bag to the letter of whoever gets them. The panel first asks
 * by 16.69 whether the player exists, and only the answer 16.70 lets the roses go out as 16.67.
 * Further tests cover the choice from the list of friends, the notice on receiving roses, and
 * senders whom the receiver avoids.
 */
import { MyLogicData, SysRef, TipsWrapper } from '#game';
import { postOf } from '#sample';
import { expect, join, test } from '#test';
import { RosePalPanel } from './RosePalPanel';
import { RoseUsePanel } from './RoseUsePanel';

const ROSE = 673860;

test('roses go to whoever exists, once, and only as many as are there', (game) => {
  const { player } = game;
  player.gain(`${ROSE}_5`);
  game.wait(100);
  const [rose] = MyLogicData.data.bag.getItemsByBaseId(ROSE);
  TipsWrapper.getMe().showTips(rose, null, true);
  game.tap(game.shown(SysRef.itemTips).btnUse);
  const panel = game.shown(RoseUsePanel.getMe());
  game.tap(panel.btnDone);
  expect([game.messages(), game.sent('16.69')]).toEqual([['请输入玩家编号'], []]);
  // Six taps from 1 would make 7, but the number stops at the 5 roses that are there. One step
  // back gives the 4 that are sent, which leaves 1.
  for (let i = 0; i < 6; i++) game.tap(panel.btnAdd);
  expect(panel.labNum.text).toBe('持有/赠送：5/5');
  game.tap(panel.btnRec);

  // Nobody has this id: the panel stays open, so that another can be typed in.
  panel.inputWords.text = '12';
  game.tap(panel.btnDone);
  expect([game.messages(), RoseUsePanel.getMe().isOpen]).toEqual([['没有找到这位玩家'], true]);
  const [robot] = player.robots;
  panel.inputWords.text = `${robot.id}`;
  game.tap(panel.btnDone);
  game.wait(300);
  expect(game.sent('16.67')).toEqual([{ targetonlyid: `${robot.id}`, num: 4 }]);
  expect([player.count(ROSE), RoseUsePanel.getMe().isOpen]).toEqual([1, false]);
  // An answer that nobody waits for sends nothing.
  game.receive('16.70', { rargetonlyid: robot.id, hasplayer: true });
  expect(game.sent('16.67')).toEqual([]);
});

// The list is empty until 10.2 brings a friend. Choosing one writes the id into the field of the
// panel below and closes the list.
test('a friend is chosen from the list', (game) => {
  game.player.gain(`${ROSE}_1`);
  RoseUsePanel.getMe().open(null);
  const panel = game.shown(RoseUsePanel.getMe());
  game.tap(panel.btn);
  const friends = game.shown(RosePalPanel.getMe());
  expect([friends.listFriend.array, friends.labNum.text]).toEqual([[], '道友：0/50']);
  const friend = { dwOnlyId: 77, szName: '苇白', headId: 1, dwLevel: 30, dwFightScore: 5, btState: 1 };
  game.receive('10.2', { btType: 0, friendlist: [friend] });
  game.tap(friends.listFriend.getCell(0)!, 'btnAdd');
  expect([panel.inputWords.text, RosePalPanel.getMe().isOpen]).toEqual(['77', false]);
});

// Braces and the ampersand in a name must come out as they are instead of being read as markup.
test('whoever sends roses is named as they are written', (game) => {
  game.receive('16.72', { name: '{雨&晴}', num: 2 });
  expect(game.messages()).toEqual(['收到{雨&晴}送来的2朵蔷薇']);
});

// Sends one rose before the sender is avoided and one after. Only the first brings a letter, yet
// both are paid for, so the sender has none left and can't tell the difference.
test('roses of somebody whom the player avoids bring no letter', (game) => {
  const { player } = game;
  const suitor = join(game, '渡口阿苇');
  suitor.player.gain(`${ROSE}_2`);
  const letters = () =>
    postOf(player)
      .of(player)
      .filter(({ title }) => title === '雾中蔷薇').length;
  const send = () => suitor.ask('16.67', { targetonlyid: player.id, num: 1 });
  send();
  SysRef.friendManager.addRelationReq(1, suitor.player.name, suitor.player.id);
  game.wait(100);
  send();
  expect([letters(), suitor.player.count(ROSE)]).toEqual([1, 0]);
});
