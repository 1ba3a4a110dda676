/*
 * Follows the red packet from finished tasks to its payment and log, and then over to the next New
 * Year. Deeds are done on the server's side, claims go by button or message, and what the client
 * was told is compared.
 */
import { SysRef } from '#game';
import { PfApi } from '#src/pf/PfApi';
import { expect, test } from '#test';
import { QQHBLogPanel } from './QQHBLogPanel';

test('tasks fill the red packet, the host pays it out, and both are on record', (game) => {
  const { qqHongBao } = SysRef;
  expect(qqHongBao.openMe()).toBe(false);
  Object.defineProperty(PfApi.getMe(), 'hasExclusiveGifts', { value: true, configurable: true });
  const { btnDraw, btnLog, labMoney, listTask } = game.open(qqHongBao);
  const close = () => {
    game.wait(500);
    game.closeRewards();
    game.wait(200);
  };
  game.player.did('summonTimes', 100);
  game.player.did('quickHunt', 20);
  game.wait(200);
  // Listed before the first claim, since claimed tasks drop out of the filter.
  const ready = listTask.array.filter(({ count, hasGot, tpl }) => !hasGot && count >= tpl.reqNum);
  game.tap(listTask.getCell(0)!, 'get');
  close();
  game.tap(btnDraw);
  // The first task alone leaves less than the 300 needed, so nothing is paid; the label shows
  // hundredths as 元.
  expect([game.messages().at(-1), labMoney.text]).toEqual(['余额未达到提现下限', `${ready[0].tpl.rwdRMB / 100}元`]);
  for (const { tpl } of ready.slice(1)) SysRef.sendRpcNotice('28.142', { optype: 0, index: tpl.id });
  close();
  const sum = ready.reduce((total, { tpl }) => total + tpl.rwdRMB, 0);
  expect(sum).toBeGreaterThan(300);
  game.tap(btnLog);
  const log = game.shown(QQHBLogPanel.getMe());
  expect([log.listLog.array.length, log.imgNoLogTip.visible]).toEqual([0, true]);
  log.tabType.selectedIndex = 1;
  game.wait(100);
  const text = (name: string) => (log.listLog.getCell(0)!.getChildByName(name) as unknown as { text: string }).text;
  // The newest entry stands first, so the top row is the task claimed last.
  expect([log.listLog.array.length, text('labTitle'), log.imgNoLogTip.visible]).toEqual([
    ready.length,
    ready.at(-1)!.tpl.name,
    false,
  ]);
  game.tap(log.btnClose);
  game.tap(btnDraw);
  game.tap(btnLog);
  log.tabType.selectedIndex = 0;
  game.wait(100);
  expect([text('labTitle'), text('labNum'), labMoney.text]).toEqual(['成功提现', `${sum / 100}元`, '0元']);
});

test('each New Year begins with nothing done, and pays for what was left of the last', (game) => {
  const told = () => SysRef.qqHongBao.state!;
  game.player.did('summonTimes', 100);
  SysRef.sendRpcNotice('28.142', { optype: 0, index: 9 });
  game.wait(200);
  expect(told().rmb).toBe(30);
  game.sleep(7 * 24 * 3_600_000);
  const { rmb, task } = told();
  // The 30 stay, and tasks finished but unclaimed add their money at the turn, at least 150 here.
  expect(rmb).toBeGreaterThanOrEqual(180);
  expect(task.filter(({ val2, val3 }) => val2 || val3 > 1)).toEqual([]);
});
