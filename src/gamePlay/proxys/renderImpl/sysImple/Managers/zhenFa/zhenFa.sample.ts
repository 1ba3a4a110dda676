import type { Answers } from '#sample';
import { activeArraysOf, Mastery, Payment, sample } from '#sample';
import { ArrayAsk } from './ArrayAsk';

const FUNCTION = 78;
const Refusal = { CLOSED: 1, TOO_FEW: 2, HIGHEST: 3, TASKS: 5, ACTIVE: 6 } as const;
const FLAG = 625480;
const FLAG_EXP = 10;
/** Trainings for which a task or an event asks at most. */
const MOST_ASKED = 60;

type Asked = Parameters<NonNullable<Answers['3.234']>>[0];

/** Activates battle arrays, and raises the level that they share. */
export default sample((player) => {
  const types = player.table('mydb_zhenfaact_tbl');
  const levels = player.table('mydb_zhenfashengji_tbl');
  const tasks = player.table('mydb_chengjiu_tbl').filter((row) => row['功能编号|d'] === FUNCTION);
  const claimed = new Set<number>();
  const active = activeArraysOf(player);
  let exp = 0;

  const tellTasks = (): void => {
    const infos = tasks.map((row) => ({
      nIndex: row['索引|d'],
      nVal: player.done(row['目标类型|s']),
      nLog: Number(claimed.has(row['索引|d'])),
    }));
    player.send('9.45', { infos });
  };
  const follow = (what: string): void => {
    if (tasks.some((row) => row['目标类型|s'] === what)) tellTasks();
  };
  const tellArrays = (): void => {
    const infos = types.map((row) => ({ zhenfatype: row['阵法类型|d'], act: active.has(row['阵法类型|d']) }));
    player.send('3.235', { lev: player.arrayLevel, exp, infos });
  };

  const activate = ({ parm1: type, Parm1OnlyId, Parm2Item, Parm2OnlyId }: Asked): number => {
    const row = types.find((each) => each['阵法类型|d'] === type);
    if (!row || row['允许激活|d'] === 0) return Refusal.CLOSED;
    if (active.has(type)) return Refusal.ACTIVE;
    if (!row['激活任务|s'].split('|').every((task) => claimed.has(Number(task)))) return Refusal.TASKS;
    const named = row['激活消耗指定卡牌|s'];
    const price = { named, ofCamp: named ? '' : row['激活消耗卡牌|s'], items: row['激活消耗道具|s'] };
    const items = named ? { Parm1Item: Parm2Item, Parm2Item: [] } : { Parm1Item: [], Parm2Item };
    const spent = { Parm1OnlyId, Parm2OnlyId, ...items };
    const refusal = new Payment(player).takeOr(Refusal.TOO_FEW, 0, price, spent);
    if (refusal) return refusal;
    active.add(type);
    return 0;
  };

  const isHighest = (): boolean => !levels[player.arrayLevel + 1];
  const mastery = new Mastery(player, 'arrayTrain', MOST_ASKED, isHighest);
  const raise = (withFlag: boolean): number => {
    const row = levels[player.arrayLevel];
    if (!types.some((row) => active.has(row['阵法类型|d']))) return Refusal.CLOSED;
    if (isHighest()) return Refusal.HIGHEST;
    if (!player.pay(withFlag ? `${FLAG}_1` : `${row['消耗道具|s']}|${row['消耗资源|s']}`)) return Refusal.TOO_FEW;
    player.did('arrayTrain');
    exp += withFlag ? FLAG_EXP : row['单次获得经验|d'];
    if (exp < row['升级所需经验|d']) return 0;
    exp -= row['升级所需经验|d'];
    player.arrayLevel++;
    player.allStrengthChanged();
    mastery.step();
    return 0;
  };

  return {
    opensWith: FUNCTION,
    begin: () => player.gain(`${FLAG}_12|206012_24`),
    did: follow,
    rises: follow,
    login: () => {
      tellTasks();
      tellArrays();
    },
    passes: () => mastery.passes(),
    '9.44': ({ nIndex }) => {
      const task = tasks.find((row) => row['索引|d'] === nIndex);
      if (!task || claimed.has(nIndex) || player.done(task['目标类型|s']) < task['完成次数|d']) return;
      claimed.add(nIndex);
      player.award(task['奖励|s']);
      tellTasks();
    },
    '3.234': (asked) => {
      const { parm1, querytype } = asked;
      if (querytype === ArrayAsk.LEVEL_UP) {
        const thecode = raise(parm1 === 1);
        player.send('3.236', { thecode, querytype, parm2: exp, parm3: player.arrayLevel });
      } else if (querytype === ArrayAsk.ACTIVATE) {
        const thecode = activate(asked);
        player.send('3.236', { thecode, querytype });
        if (!thecode) tellArrays();
      }
      tellTasks();
    },
  };
});
