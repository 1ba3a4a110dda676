import { sample } from '#sample';

const PASS = 13;
const SWEEPS = 824;

/** Lets those sweep the garden who have its pass. */
export default sample((player) => {
  const pass = player.table('mydb_ZhanLing_tbl').find((row) => row['战令类型|d'] === PASS)!;
  const [first] = player.table('mydb_pantaoyuan_tbl');
  const days = pass['计时天数|d'];
  let end = player.today + days;
  let isPaid = false;
  let sweepcount = player.setting(SWEEPS);
  const tell = (): void => player.send('7.26', { treeindex: 1, peachindex: 1, sweepcount });
  return {
    login: tell,
    newDay: () => {
      sweepcount = player.setting(SWEEPS);
      if (player.today >= end) isPaid = false;
      while (end <= player.today) end += days;
      tell();
    },
    paid: (recharge) => {
      isPaid ||= recharge === pass['充值类型id|d'];
    },
    '7.24': ({ sweep }) => {
      if (!sweep || !isPaid || !sweepcount) return;
      sweepcount--;
      player.send('28.43', { infos: player.gain(first['扫荡奖励|s']) });
      player.did(`pass${PASS}`, first['桃子|d']);
      tell();
    },
  };
});
