import { Box } from '#engine';
import { GameAction, MyLogicData, TimerCountMode, TimerServer } from '#game';
import { BossCaveAssist } from './BossCaveAssist';
import { BossCaveLevelTpl } from './BossCaveLevelTpl';
import { BossCaveTpl } from './BossCaveTpl';
import type { FoundBoss } from './nestRules';

const HALF_AN_HOUR = 1_800_000;
const SOON = '#D52A29';
const LATER = '#147558';

/** A beast that somebody else has found. */
export class CaveBossAssistBox extends Box<FoundBoss & { readonly tip: boolean }> {
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]', this);

  protected override onAwake(): void {
    super.onAwake();
    const time = this.nodes.time;
    this._timer.timerListener = (rest, text) => {
      time.text = rest ? text : '';
      time.color = rest <= HALF_AN_HOUR ? SOON : LATER;
    };
    this.nodes.btn_fight.on('click', this, () => {
      const value = `${this.dataSource.boss!.onlyid}`;
      if (GameAction.doAction(GameAction.eActionID.yaoshouShare, { value })) BossCaveAssist.getMe().closeMe();
    });
  }

  override set dataSource(entry: FoundBoss & { readonly tip: boolean }) {
    super.dataSource = entry;
    this._timer.stopCount();
    if (!entry?.boss) return;
    const { bossid, endtime, hardlv, realm } = entry.boss;
    const row = BossCaveTpl.queryByInfo(bossid, realm);
    const level = BossCaveLevelTpl.queryByID(bossid, realm, hardlv);
    this.nodes.icon.resID = `${row?.headIcon}.png`;
    this.nodes.lbl_bossName.text = row?.name ?? '';
    this.nodes.lbl_realm.text = level?.realmText ?? '';
    this.nodes.lbl_hardLv.text = level?.hardLvText ?? '';
    this.nodes.imgAssistFightTip.visible = entry.tip;
    this._timer.startCount(Math.max(0, 1000 * endtime - MyLogicData.data.srvSysMS));
  }
}
