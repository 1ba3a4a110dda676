/*
 * Finds a rival, shows both line-ups with the odds, and passes the decided fight to the field.
 * _search sends the question, '31.73' brings the rival to _found, and '31.74' brings the result to
 * _fought, which closes the panel and starts the battle. The rival and the heroes found with him
 * are kept while the panel is closed, and _render draws from them and from the player's own
 * line-up. A refusal ends the wait through _refused.
 */
import type { AnyCard, Duelist } from '#game';
import {
  cardsAt,
  heroOf,
  ManagerBase,
  oddsOf,
  ownDuelist,
  playerDuelist,
  powerColour,
  robotDuelist,
  SendMsgTools,
  SysRef,
  UIStage,
} from '#game';
import type { stReturnDuanweiDstPlayer } from '#netData';
import { getCurrencyStr } from '#src/game/orv/render/sysTools/utils/numberWords';
import { chaofanduanwei5UI } from '#views';
import type { FoughtBattle } from './customizers';
import { KRLevTpl } from './KRLevTpl';
import { KRRobotTpl } from './KRRobotTpl';
import { emDuanweiRet, emUItype, KR_TEAM } from './krRules';

/** Looks for a rival on the ladder, and shows who it is before the fight. */
export class KRFindFoePanel extends ManagerBase<chaofanduanwei5UI> {
  /**
   * Null as long as nobody is found, or once the rival is used up; then the fight button is
   * disabled and the next opening searches.
   */
  private _rival: Duelist | null = null;
  /**
   * Belongs to _rival and is drawn only while there is one.
   */
  private _theirs: readonly AnyCard[] = [];
  /** Nobody was there the last time. */
  private _isAlone = false;

  constructor() {
    super(chaofanduanwei5UI);
  }

  protected override initManager(): void {
    this.follow({
      '31.73': this._found,
      '31.74': this._fought,
      // A fight whose end was lost with the connection may have taken whoever was found.
      '2.47': () => {
        this._rival = null;
        if (this.isOpen) this._search();
      },
    });
    // The page below closes with the day.
    this.followOpen({ '28.29': this.closeMe, formatCPFfresh: this._render });
    // Both requests share one handler, whichever of them was refused.
    for (const cmd of ['31.71', '31.72'] as const)
      SendMsgTools.addOperMsgHandler(cmd, (_, code) => this._refused(code));
  }

  protected override initPanel(): void {
    const { btnFight, btnFindTarget, btnFmt } = this._ui;
    UIStage.getMe().setFriend(this, SysRef.krManager);
    btnFmt.on('click', this, () => SysRef.cardFormatManager.openID(KR_TEAM));
    btnFindTarget.on('click', this, this._search);
    btnFight.on('click', this, this._fight);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    // Who was found before still waits.
    if (this._rival) this._render();
    else this._search();
  }

  private _search(): void {
    // Cleared before drawing, so that the panel says it is searching and not that nobody was
    // there.
    this._isAlone = false;
    SysRef.krManager.sendOper(emUItype.UI_MATCH);
    this._render();
  }

  /** Whoever has no match left is offered one more. */
  private _fight(): void {
    const { krManager } = SysRef;
    if (krManager.restChlgT > 0) {
      // Taken before the request, because the manager may already hold the new rank when the
      // result is shown.
      SysRef.krField.oldRank = krManager.rank;
      krManager.sendOper(emUItype.UI_BATTLE);
    } else krManager.checkBuyChlgT();
  }

  private _refused(code: number): void {
    // Code 0 is no refusal.
    if (!code) return;
    // The season has ended while the player was choosing.
    if (code === emDuanweiRet.EC_TIME) this.closeMe();
    // Who was shown has gone: with the season, or in a fight whose end was lost with the connection.
    if (code === emDuanweiRet.EC_NO_DST) this._rival = null;
    // Set for each refusal, but the words for it appear only without a rival, since _render looks
    // at the rival first.
    this._isAlone = true;
    this._render();
  }

  private _found({ dstDwId, dstInfo, dstRobotId }: stReturnDuanweiDstPlayer): void {
    const note = KRLevTpl.query(dstDwId)?.name ?? '';
    const robot = KRRobotTpl.query(Number(dstRobotId));
    const info = dstInfo?.simpleinfo;
    // An id found in the robot table decides: heroes and power then come from the table, otherwise
    // from what was sent about the player. Without either, the rival stays null.
    this._theirs = robot ? cardsAt(robot.team, robot.lev) : heroesOf(dstInfo);
    if (robot) this._rival = robotDuelist({ name: robot.name, head: robot.portID }, robot.cp, note);
    else this._rival = info ? playerDuelist(info, KR_TEAM, note) : null;
    this._render();
  }

  private _fought(fought: FoughtBattle): void {
    const { fightresult } = fought;
    if (!fightresult) return;
    // With no rival at hand, the name in the record has to do, with a power of 0.
    const theirs = this._rival ?? { name: fightresult.targetname, power: 0, look: 1 };
    // The rival is spent with this fight, so the next opening looks for another.
    this._rival = null;
    this.closeMe();
    SysRef.krField.fight(fought, ownDuelist(KR_TEAM), theirs);
  }

  private _render(): void {
    if (!this.isOpen) return;
    const { _rival: rival, _ui } = this;
    const { boxStage, btnFight, labWait } = _ui;
    const own = ownDuelist(KR_TEAM, SysRef.krManager.levTpl?.name);
    for (const [who, side] of [
      [own, 'Mine'],
      [rival, 'Theirs'],
    ] as const) {
      _ui[`lab${side}`].text = who?.name ?? '';
      _ui[`note${side}`].text = who?.note ?? '';
      _ui[`labPower${side}`].text = who ? getCurrencyStr(who.power) : '';
    }
    _ui.labPowerTheirs.color = powerColour(own.power, rival?.power ?? 0);
    _ui.labOdds.text = rival ? oddsOf(own.power, rival.power).words : '';
    // The player's share of both powers: 300 against 100 gives 0.75. The divisor is at least 1, so
    // two powers of 0 give 0 and not NaN.
    _ui.prgOdds.value = rival ? own.power / Math.max(1, own.power + rival.power) : 0;
    const mine = { power: own.power, heroes: ownHeroes() };
    const theirs = { power: rival?.power ?? 0, heroes: rival ? this._theirs : [] };
    boxStage.dataSource = { number: 0, mine, theirs, win: null };
    btnFight.disabled = !this._rival;
    labWait.text = this._rival ? '对手已在山道上等你' : this._isAlone ? '山道上没有人，再寻一次' : '正在山道上寻人……';
  }
}

/** Without a line-up of its own the main one fights here. */
function ownHeroes(): readonly AnyCard[] {
  const { cardFormatManager: lines } = SysRef;
  const own = lines.getCardsOfType(KR_TEAM);
  return own.length ? own : lines.getCardsOfType(0);
}

function heroesOf(who: stReturnDuanweiDstPlayer['dstInfo']): readonly AnyCard[] {
  const lines = who?.formationOnlyIds ?? [];
  const ids = [lines[KR_TEAM], lines[0]].find((line) => line?.onlyId.length)?.onlyId.map(String) ?? [];
  const heroes = who?.formations ?? [];
  return heroes
    .filter(({ cardonlyid }) => ids.includes(`${cardonlyid}`))
    .map(({ cardid, cardlev }) => heroOf(cardid, cardlev));
}
