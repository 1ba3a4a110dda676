import { TplTable } from '#game';
import { expect, test } from '#test';
import { dailyTaskUI } from '#views';
import { DailyTaskTpl } from './DailyTaskTpl';
import { TaskRwdTpl } from './TaskRwdTpl';

const states = [
  { canGet: false, hasGet: false },
  { canGet: true, hasGet: false },
  { canGet: true, hasGet: true },
];

test('tasks and chests lead on, pay once and stay', (game) => {
  game.wait(0);
  const { listBox, listTask } = game.view(dailyTaskUI);
  const [task] = TplTable.getTbl(DailyTaskTpl).getAll();
  const [chest] = TplTable.getTbl(TaskRwdTpl).getAll();
  listTask.array = states.map((state) => ({ tpl: task, value: 1, ...state }));
  listBox.array = states.map((state) => ({ tpl: chest, ...state }));
  game.wait(50);
  const shown = (list: typeof listTask | typeof listBox, names: readonly string[]) =>
    list.cells.slice(0, 3).map((cell) => names.filter((name) => cell.getChildByName(name)!.visible));
  expect(shown(listTask, ['btnGo', 'btnGet', 'imgGet'])).toEqual([['btnGo'], ['btnGet'], ['imgGet']]);
  expect(shown(listBox, ['btnRwd1', 'btnRwd3', 'imgTipRwd'])).toEqual([
    ['btnRwd1'],
    ['btnRwd1', 'imgTipRwd'],
    ['btnRwd3'],
  ]);
});
