import { GamePlayTpl, ModelBox, MyLogicData, QueryTools, StrTools, Texts, TimerCountMode, TimerServer } from '#game';
import type { yaoshouUI } from '#views';
import { BossCaveLevelTpl } from './BossCaveLevelTpl';
import type { BossCaveManager } from './BossCaveManager';
import { BossCaveTpl } from './BossCaveTpl';
import type { NestFighter } from './NestFighterCell';
import type { SeenBoss } from './nestRules';
import { isSame } from './nestRules';

const MOST_FIGHTS = 1347; // 妖兽巢的最多挑战次数
const DEAD_TIME = 1348; // 妖兽被击败后还停留多少秒
const GO_ON = 1324; // 加入战斗
const PODIUM = 3;

/** A beast that is fought: its life, who has taken how much of it, and what may be done now. */
export class NestBattle {
  battleInsInfo: BossCaveLevelTpl | null = null;
  /** No fights are left, but the player may pay for one or is in it already. */
  canJoin = false;
  /** What it takes once no fights are left. */
  token = 0;
  private _ui: yaoshouUI | null = null;
  private _join = '';
  private readonly _stay = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]');
  private readonly _rest = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]');

  constructor(private readonly _nests: BossCaveManager) {}

  begin(ui: yaoshouUI): void {
    this._ui = ui;
    this._join = ui.btn_fight.label;
    this._stay.timerListener = (_, text) => (ui.lbl_insTime.text = text);
    this._rest.timerListener = (rest, text) => {
      ui.lbl_battleCd.text = `休整 ${text}`;
      if (!rest) this.render();
    };
  }

  end(): void {
    this._stay.stopCount();
    this._rest.stopCount();
  }

  render(): void {
    const { _ui: ui, _nests: nests } = this;
    const seen = nests.showboss;
    if (!ui?.boxBattle.visible || !seen?.boss) {
      if (ui) ui.kill.visible = false;
      return;
    }
    const { bossid, finder, hardlv, nowhp, realm } = seen.boss;
    const level = BossCaveLevelTpl.queryByID(bossid, realm, hardlv);
    const row = BossCaveTpl.queryByInfo(bossid, realm);
    this.battleInsInfo = level;
    if (!level || !row) return;
    const isDead = Number(nowhp) <= 0;
    ui.labName.text = row.name;
    ui.lbl_realm.text = level.realmText;
    ui.lbl_hardLv.text = level.hardLvText;
    ui.labHP.text = `${StrTools.getBossHpStr(Number(nowhp))}/${StrTools.getBossHpStr(Number(level.bossHp))}`;
    ui.barHP.value = Number(nowhp) / Number(level.bossHp);
    ui.listChlg.array = level.reward.map((ctn) => ({ ctn }));
    const model = ui.boxModel.getComponent(ModelBox);
    model.show(row.model);
    ui.boxModel.gray = isDead;
    ui.kill.visible = isDead;
    ui.txt_quit.visible = !isDead;
    ui.btn_share.disabled = isDead;
    const left = seen.boss.endtime - MyLogicData.data.srvSysSec;
    const most = isDead ? GamePlayTpl.queryValueByID(DEAD_TIME) : left;
    this._stay.startCount(Math.max(0, 1000 * Math.min(left, most)));
    const isFinder = isSame(finder, MyLogicData.roleOnlyId);
    ui.btnChlg.visible = ui.btn_share.visible = isFinder;
    ui.btn_fight.visible = ui.btn_assistFight.visible = !isFinder;
    this._renderFighters(seen, level);
    this._renderRest(seen, level, isDead);
    this._renderFights(seen, row, isFinder);
  }

  private _renderFighters({ info }: SeenBoss, level: BossCaveLevelTpl): void {
    const ui = this._ui!;
    ui.lbl_heroPro.text = `${info.length}`;
    ui.lbl_heroMax.text = `${level.maxFightNum}`;
    ui.listDmg.array = Array.from({ length: PODIUM }, (_, i): NestFighter => {
      const fighter = info[i];
      if (!fighter?.info) return { rank: i + 1, text: StrTools.getLocalText(Texts.NOBODY_YET) };
      const share = Number(fighter.damage?.damage ?? 0) / Number(level.bossHp);
      const { headId, szName } = fighter.info;
      return { rank: i + 1, headId, szName, share };
    });
  }

  private _renderRest({ info }: SeenBoss, level: BossCaveLevelTpl, isDead: boolean): void {
    const ui = this._ui!;
    const own = info.find(({ damage }) => isSame(damage?.playerid, MyLogicData.roleOnlyId))?.damage;
    const rest = own ? own.lastfighttime + level.fightCoolTime - MyLogicData.data.srvSysSec : 0;
    const isTired = rest > 0 && !isDead;
    ui.lbl_battleCool.visible = isTired;
    ui.btnChlg.disabled = ui.btn_fight.disabled = isTired || isDead;
    ui.btn_assistFight.disabled = isDead;
    if (isTired) this._rest.startCount(rest * 1000);
    else this._rest.stopCount();
  }

  private _renderFights({ info }: SeenBoss, { battleItem: [cost] }: BossCaveTpl, isFinder: boolean): void {
    const ui = this._ui!;
    const { fightcount = 0 } = this._nests.playerinfo ?? {};
    const isIn = info.some(({ damage }) => isSame(damage?.playerid, MyLogicData.roleOnlyId));
    ui.hboxItem.visible = !isIn && fightcount > 0;
    ui.box_assistCost.visible = !isIn && fightcount <= 0;
    ui.lbl_current.text = `${fightcount}`;
    ui.lbl_timeMax.text = `${GamePlayTpl.queryValueByID(MOST_FIGHTS)}`;
    ui.costFight.setItem(cost);
    this.token = cost.dwBaseId;
    this.canJoin = isIn || fightcount > 0 || QueryTools.getQuantityOfItems(cost.dwBaseId).have >= cost.dwCount;
    ui.btn_fight.label = isIn ? StrTools.getLocalText(GO_ON) : this._join;
    if (isIn && !isFinder) ui.btn_assistFight.visible = false;
    // Alone it stands between the places of two.
    ui.btn_fight.x = isIn ? (ui.btn_share.x + ui.btnChlg.x) / 2 : ui.btnChlg.x;
  }
}
