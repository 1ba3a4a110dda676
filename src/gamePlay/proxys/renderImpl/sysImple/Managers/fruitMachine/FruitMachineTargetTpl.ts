import { record } from '#game';

/** What the seat at the sluice gives for so many seconds. */
export class FruitMachineTargetTpl extends record('mydb_ouhuangzaiwei_tbl', {
  id: '排序|d',
  time: '在位时间（秒）|d',
  cost: '在位奖励|s',
}) {}
