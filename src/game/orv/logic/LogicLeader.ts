import { device, pointer } from '#engine';
import { Global } from '#src/kelto/framework/Global';
import { Leader } from '#src/kelto/framework/Leader';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { GamePlay } from '../../GamePlay';
import { LoginInfo } from '../login/business/LoginInfo';
import type { StatisticsEvent } from '../render/CoreNotices';
import type { Bodies, Notice } from '../render/Notices';
import { startText } from '../render/sysTools/utils/startText';
import type { ILogicProxy } from './ILogicProxy';
import { HttpTest } from './statistics/HttpTest';
import { HttpTestValue } from './statistics/HttpTestValue';

/** In front of the player's data, which comes with the gameplay code. */
export class LogicLeader extends Leader<Bodies> {
  private static _logicProxy: ILogicProxy | null = null;

  get logic(): ILogicProxy | null {
    return LogicLeader._logicProxy;
  }

  override getLeaderNoticeList(): string[] {
    return ['gamePlayLoaded', 'throwStatistics', ...(this.logic?.commands ?? [])];
  }

  override execute(notice: Notice): void {
    if (notice.name === 'throwStatistics') this.throwStatistics(notice.body);
    else if (notice.name !== 'gamePlayLoaded') this.logic?.execute(notice);
    else if (GamePlay.code) LogicLeader._logicProxy = new GamePlay.code.LogicProxy(this, this.context);
  }

  handleMapCommand(cmd: string, body: unknown, type?: unknown): void {
    this.logic?.handleMapCommand(cmd, body, type);
  }

  handleUICommand(cmd: string, body: unknown, type?: unknown): void {
    this.logic?.handleUICommand(cmd, body, type);
  }

  /** Tells the operators' statistics of a step. */
  throwStatistics({ event, level, role, param1 }: StatisticsEvent): void {
    this.logger.debug(`${startText(522 /* 统计事件： */)}${event}`, this);
    if (!GameArgs.statisticsURL) return;
    const record = new HttpTestValue();
    Object.assign(record, {
      gameid: LoginInfo.appID,
      pf: Global.CVER,
      event,
      lv: level || '0',
      qid: LoginInfo.qidWithOS,
      sid: LoginInfo.srvCfg?.id ?? '0',
      fps: this.logic?.fps ?? 0,
      os: systemName(),
      browser: browserName(),
      clientVer: Global.CLIENT_VERSION,
      inviter: LoginInfo.inviter ?? '',
      param1: param1 ?? '',
      role: role ?? '',
    });
    new HttpTest(record);
  }

  /** Gives the player the input back, and ends the battles that held it. */
  unLockPlayerOperate(): void {
    if (pointer.enabled) return;
    pointer.enabled = true;
    GamePlay.code?.endBattles?.();
  }
}

function systemName(): string {
  const { isPC, isIOS, isWindowsPhone, isAndroid } = device;
  if (isPC) return 'pc';
  if (isIOS) return 'ios';
  if (isWindowsPhone) return 'wp';
  return isAndroid ? 'android' : 'unknown';
}

function browserName(): string {
  const { isSafari, isWeChat, isQQ, isPC } = device;
  if (isSafari) return 'safari';
  if (isWeChat) return 'weixin';
  if (isQQ) return isPC ? 'qq' : 'mqq';
  return 'unknown';
}
