import { LoginInfo } from '../../game/orv/login/business/LoginInfo';
import { PfApi } from '../PfApi';
import type { ShellRecord } from './AppPf';

const FIRST_RECHARGE = 30;
const CREATED = 31;
const NO_GUILD = '无帮派';

/** The second at which the role was made, as the game keeps it; undefined before. */
const keptCreation = (): number | undefined => (LoginInfo.getData(CREATED) as { time?: number } | null)?.time;

/** Keeps it, unless it is known. */
export function keepCreation(time: number): void {
  if (!keptCreation()) LoginInfo.changeData([{ type: CREATED, data: { time } }]);
}

export const createdAt = (): number => keptCreation() ?? 0;

export const genderOf = (sex: number): string => (sex === 1 ? '男' : sex === 0 ? '女' : '无');

/** The role as most shells want to know it. */
export function userInfo(): ShellRecord {
  const { sid, srvName, loginOnlyID, loginRole } = LoginInfo;
  const { level, jade, power, paid, sex, vip, guild } = PfApi.game.played;
  const first = (LoginInfo.getData(FIRST_RECHARGE) as { totalNum?: number } | null)?.totalNum ?? 0;
  return {
    serverid: sid,
    servername: srvName,
    roleid: loginOnlyID,
    rolename: loginRole,
    rolelevel: level || 1,
    balance: `${jade}`,
    rolectime: createdAt(),
    power,
    firstRechargeAmount: `${first}`,
    totalRechargeAmount: `${paid}`,
    professionid: 0,
    profession: '无',
    gender: genderOf(sex),
    vip,
    guildid: guild.id,
    guildname: guild.name || '无',
    guildtitleid: guild.isMaster ? 1 : 0,
    guildtitlename: '无',
    cptimestamp: PfApi.game.now,
  };
}

/** A role that is new has nothing yet. */
export function newUserInfo(name: string, id: number | string): ShellRecord {
  const { sid, srvName } = LoginInfo;
  const { level, jade, sex } = PfApi.game.played;
  return {
    roleid: `${id}`,
    rolename: name,
    rolelevel: level || 1,
    serverid: `${sid}`,
    servername: srvName,
    balance: `${jade}`,
    rolectime: createdAt(),
    power: 0,
    firstRechargeAmount: '0',
    totalRechargeAmount: '0',
    professionid: 0,
    profession: '无',
    gender: genderOf(sex),
    vip: 0,
    guildid: 0,
    guildname: '无',
    guildtitleid: 0,
    guildtitlename: '无',
    cptimestamp: PfApi.game.now,
  };
}

/** '' is no guild's name. */
export const guildName = (): string => PfApi.game.played.guild.name || NO_GUILD;
