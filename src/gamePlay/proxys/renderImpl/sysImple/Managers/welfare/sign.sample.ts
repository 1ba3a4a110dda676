import { Chore, fenOf, sample } from '#sample';
import { SignClaim } from './SignClaim';

const Result = { DONE: 0, TOO_EARLY: 1, CLAIMED: 2, UNPAID: 3 } as const;
/** An advertisement that brings a day's gift once more. */
const WATCHED = 'ad7';
/** Premium currency for what the recharge table counts in. */
const RATE = 0.1;

/** A round of the sign-in ends when all its days are claimed. Second claims use up what was paid for. */
export default sample((player) => {
  const rows = player.table('mydb_qiandao_tbl');
  const got = new Set<number>();
  const again = new Set<number>();
  /** With a login. */
  let days = 0;
  let yb = 0;
  const tell = () => player.send('50.35', { days, got: [...got], again: [...again], yb });
  const giveAgain = (day: number): void => {
    again.add(day);
    player.award(player.row('mydb_qiandao_tbl', day)!['可领取奖励(双)|s']);
  };
  const claim = (day: number, kind: number): number => {
    const row = player.row('mydb_qiandao_tbl', day);
    if (!row || day > days) return Result.TOO_EARLY;
    if (kind === SignClaim.FIRST) {
      if (got.has(day)) return Result.CLAIMED;
      got.add(day);
      player.award(row['可领取奖励(单)|s']);
      return Result.DONE;
    }
    if (kind !== SignClaim.AGAIN || !got.has(day) || yb < row['保底充值金额(元宝)|d']) return Result.UNPAID;
    if (again.has(day)) return Result.CLAIMED;
    yb -= row['保底充值金额(元宝)|d'];
    giveAgain(day);
    return Result.DONE;
  };
  return {
    login: tell,
    newDay: () => {
      if (got.size === rows.length) {
        days = 0;
        got.clear();
        again.clear();
      }
      tell();
    },
    did: (what, day) => {
      if (what === 'loginDays') days = Math.min(days + 1, rows.length);
      else if (what === WATCHED && got.has(day) && !again.has(day)) giveAgain(day);
      else return;
      tell();
    },
    paid: (recharge) => {
      yb += fenOf(player, recharge) * RATE;
      tell();
    },
    assists: (chore, all) => {
      if (chore !== Chore.SIGN_IN) return undefined;
      const open = rows.filter(({ '累计登陆天数|d': day }) => day <= days && !got.has(day));
      const taken = all ? open : open.slice(0, 1);
      for (const { '累计登陆天数|d': day } of taken) got.add(day);
      tell();
      return taken.map((row) => row['可领取奖励(单)|s']).join('|') || undefined;
    },
    '50.34': ({ day, kind }) => {
      player.result('50.34', claim(day, kind));
      tell();
    },
  };
});
