/*
 * Finds an opponent and shows their teams beside the player's before the fight. The panel keeps no
 * state of its own: `search` sends the request, the manager stores the answer in `foe` or
 * `isAlone` and calls `refresh`, which redraws from there. The fight button only sends a request
 * too; its result comes back through the manager.
 */
import { ItemTool, ManagerBase, SysRef, UIStage } from '#game';
import type { pbZhuwangFoe } from '#netData';
import { zhengba3UI } from '#views';
import { TunedCard } from './TunedCard';
import type { AdversaryTeam } from './ZhuwangAdversaryCell';
import { ZhuwangTeamPanel } from './ZhuwangTeamPanel';
import { MAX_TEAMS, ZhuwangAsk } from './zhuwangRules';

/** Somebody near in points is found, and shown with all teams before the fight. */
export class ZhuwangFoePanel extends ManagerBase<zhengba3UI> {
  constructor() {
    super(zhengba3UI);
  }

  protected override initPanel(): void {
    const { btnFight, btnFind, btnTeam } = this._ui;
    UIStage.getMe().setFriend(this, SysRef.zhuwang);
    btnTeam.on('click', this, () => ZhuwangTeamPanel.getMe().openMe());
    btnFind.on('click', this, this.search);
    btnFight.on('click', this, () => {
      // Kept before the fight is asked for, since the manager's rank has already moved on when the
      // outcome is shown. 0 stands for no rank.
      SysRef.zhuwangField.oldRank = SysRef.zhuwang.rank ?? 0;
      SysRef.zhuwang.ask(ZhuwangAsk.FIGHT);
    });
  }

  protected override afterOpen(): void {
    super.afterOpen();
    // Who was found before still waits.
    if (SysRef.zhuwang.foe) this.refresh();
    else this.search();
  }

  search(): void {
    // The manager calls this without knowing whether the panel is open; a closed one must not send
    // a request.
    if (!this.isOpen) return;
    // Cleared before the redraw, so that the label says the search is running and not that it
    // failed.
    SysRef.zhuwang.isAlone = false;
    SysRef.zhuwang.ask(ZhuwangAsk.MATCH);
    this.refresh();
  }

  /** Somebody else was found, or nobody. */
  refresh(): void {
    if (!this.isOpen) return;
    const { _ui } = this;
    const { foe, isAlone, own, tier } = SysRef.zhuwang;
    const teams = foe ? teamsOf(foe) : [];
    const power = teams.reduce((sum, team) => sum + powerOf(team), 0);
    _ui.boxDuel.dataSource = {
      mine: own,
      theirs: foe?.player ? SysRef.zhuwang.duelistOf(foe.player, power) : null,
    };
    _ui.listTeam.array = teams;
    _ui.listWin.array = ItemTool.splitAsItems(tier.winItem);
    _ui.listLose.array = ItemTool.splitAsItems(tier.loseItem);
    _ui.btnFight.disabled = !foe;
    // Empty once somebody is found; otherwise it tells a failed search from one still waiting for
    // its answer.
    _ui.labWait.text = foe ? '' : isAlone ? '台下没有人应声，再寻一次' : '正在台下寻人……';
  }
}

const powerOf = ({ card, isNull }: AdversaryTeam): number =>
  isNull ? 0 : 'ids' in card ? card.scoreVal : card.reduce((sum, { Cp }) => sum + Cp, 0);

/**
 * Gives `MAX_TEAMS` entries even if fewer teams were sent. With a `teamNumber` of 2, indexes 0 and
 * 1 are open and the rest are marked `isNull`.
 */
function teamsOf({ player, teams }: pbZhuwangFoe): AdversaryTeam[] {
  const { tier } = SysRef.zhuwang;
  const isRobot = !!player?.robot;
  return Array.from({ length: MAX_TEAMS }, (_, i) => {
    const { heroes = [], scoreVal = 0, zhenfa = 0 } = teams[i] ?? {};
    // Signs without a card form are dropped instead of leaving gaps.
    const cards = heroes.flatMap(({ sign }) => TunedCard.of(sign, tier) ?? []);
    // The server knows what heroes of one camp add to each other.
    const card = isRobot && !Number(scoreVal) ? cards : { ids: cards, scoreVal: Number(scoreVal), zhenfa };
    return { isNull: i >= tier.teamNumber, index: i + 1, isRobot, card };
  });
}
