/*
 * Shows which line-up meets which, lets the player swap those of the own team, and starts the
 * fights. An order comes in through openPanel and is turned into bouts; the chosen bout also
 * stands on the stage. A swap goes to the server as a list of positions. The clock starts with the
 * first opening and ends in _fight, as does the button; it runs on while the panel is closed, and
 * the manager asks getTeamArenaOrderState about it.
 */
import type { PointerInput } from '#engine';
import type { Bout, Hand } from '#game';
import { cardsAt, HandCarrier, heroOf, ManagerBase, SysRef, TimerCountMode, TimerServer, UIStage } from '#game';
import type { pbTeamRaceMemberInfo, pbTeamRaceOrderEntry, pbTeamRaceReturnTeamOrderDetail } from '#netData';
import { zudui6UI } from '#views';
import { shownMember } from './shownMember';
import { TeamArenaRobotTpl } from './TeamArenaRobotTpl';
import { LINE_UP, TeamQuery } from './teamRules';

const COVERED = 6;

/** Who of the team fights whom: the player carries line-ups to other places until the clock has run out. */
export class TeamArenaOrderPanel extends ManagerBase<zudui6UI> {
  private _odderInfo: pbTeamRaceReturnTeamOrderDetail | null = null;
  /**
   * Positions in leftInfos, not ids, in the order the player wants them.
   */
  private _myTeamMixonlyid: number[] = [];
  /** The clock runs. */
  private _bFirst = false;
  private _carrier: HandCarrier | null = null;
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');

  constructor() {
    super(zudui6UI);
  }

  openPanel(info: pbTeamRaceReturnTeamOrderDetail | null): void {
    if (info) this._odderInfo = info;
    if (this.isOpen) this._renderOrder();
    else this.openMe();
  }

  getTeamArenaOrderState(): boolean {
    return this._bFirst;
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    UIStage.getMe().setFriend(this, SysRef.teamArenaManager);
    this._ui.listBout.on('select', this, this._stand);
    this._carrier = new HandCarrier(this._ui.listBout, (from, to) => this._exchange(from, to));
    this._timer.timerListener = (ms) => {
      // The clock may run while the panel is closed: the label is then left alone, but at 0 the
      // fights start all the same.
      if (this.isOpen) this._ui.labGot.text = TimerServer.formatSeconds('[s] 秒后开打', ms);
      if (ms <= 0) this._fight();
    };
  }

  protected override afterOpen(): void {
    this._renderOrder();
    // Opening again while the clock runs must not give the player more time.
    if (this._bFirst) return;
    this._bFirst = true;
    this._timer.startCount((this._odderInfo?.secval ?? 0) * 1000);
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { btnChlg2, btnFmt } = this._ui;
    if (target === btnChlg2) this._fight();
    if (target === btnFmt) SysRef.cardFormatManager.openID(LINE_UP, () => this._changed());
  }

  /** Who fights now stands in the order, too. */
  private _changed(): void {
    SysRef.cardFormatManager.closeMe();
    // Asks for the match again so that the changed line-up comes back in a new order. Once the
    // clock has ended, it is too late for that.
    if (this._bFirst) SysRef.teamArenaManager.query(TeamQuery.MATCH);
  }

  private _fight(): void {
    // The clock stops first, or it would ask for the same fights a second time. Clearing _bFirst
    // lets the next order start it anew.
    this._timer.stopCount();
    this._bFirst = false;
    this.closeMe();
    SysRef.teamArenaManager.query(TeamQuery.FIGHT);
  }

  /** Those whose line-ups stand on the terrace. */
  private _renderHead({ mine, theirs }: Bout): void {
    const match = SysRef.teamArenaManager.getTeamArenaMatchInfo();
    if (!match) return;
    const { _ui } = this;
    for (const [member, side] of [
      [ownerOf(mine, match.leftInfos), 'Mine'],
      [ownerOf(theirs, match.rightInfos), 'Theirs'],
    ] as const) {
      // With an empty team, the labels of that side keep their text.
      if (!member) continue;
      const who = shownMember(member);
      _ui[`lab${side}`].text = who.name;
      _ui[`note${side}`].text =
        `${SysRef.teamArenaManager.getTeamArenaLevelArrByPoint(who.points).name} · ${who.points}分`;
    }
  }

  private _renderOrder(): void {
    const { _odderInfo: order, _ui } = this;
    if (!order) return;
    // A newly drawn order counts from its own places again: three line-ups give [0, 1, 2].
    this._myTeamMixonlyid = order.leftInfos.map((_, i) => i);
    _ui.listBout.array = order.leftInfos.map((mine, i): Bout => {
      const theirs = order.rightInfos[i];
      // Stands in where the other team has fewer line-ups than the player's.
      const nobody: Hand = { power: 0, heroes: [] };
      return { number: i + 1, mine: handOf(mine), theirs: theirs ? handOf(theirs) : nobody, win: null };
    });
    // The first bout is chosen only if none is, so a new order keeps the player's choice. _stand
    // is called below because a kept choice may still have new contents.
    if (_ui.listBout.selectedIndex < 0) _ui.listBout.selectedIndex = 0;
    this._carrier?.bind();
    this._stand();
  }

  /** The chosen bout stands above. */
  private _stand(): void {
    const { boxStage, listBout } = this._ui;
    // No choice is -1 and falls back to the first bout. An empty list gives no bout and clears the
    // stage.
    const bout = listBout.array[Math.max(0, listBout.selectedIndex)];
    boxStage.dataSource = bout;
    if (bout) this._renderHead(bout);
  }

  checkDragSelect(y: number, index: number): void {
    this._carrier?.checkDragSelect(y, index);
  }

  checkDragBox(y: number, index: number): void {
    this._carrier?.checkDragBox(y, index);
  }

  private _exchange(from: number, to: number): void {
    const order = this._myTeamMixonlyid;
    if (!this._odderInfo) return;
    // Both values are read from the old list, so neither is lost: [0, 1, 2] with from 0 and to 2
    // becomes [1, 1, 2] only if misread; it goes through [2, 1, 2] to [2, 1, 0].
    this._myTeamMixonlyid = order.with(from, order[to]).with(to, order[from]);
    const { onlyId, teamId } = this._odderInfo;
    this.sendRpcNotice('31.149', { onlyId, teamId, leftInfos: this._myTeamMixonlyid });
  }
}

/** Names of other servers have a mark before them. Nobody knows who is covered. */
const ownerOf = ({ owner = '' }: Hand, members: readonly pbTeamRaceMemberInfo[]): pbTeamRaceMemberInfo | undefined =>
  members.find((member) => shownMember(member).name.endsWith(owner)) ?? members[0];

/**
 * Makes a hand from an entry: robots take name, power and cards from their table, players from the
 * info sent along.
 */
function handOf({ hide, info, mixonlyid, robot }: pbTeamRaceOrderEntry): Hand {
  const row = robot ? TeamArenaRobotTpl.queryByID(`${mixonlyid}`) : null;
  const owner = row?.name ?? info?.name ?? '';
  // Comes before the other two cases, so a covered hand gives away neither power nor cards,
  // whoever owns it.
  if (hide) return { owner, power: 0, heroes: [], hidden: COVERED };
  if (row) return { owner, power: row.cp, heroes: cardsAt(row.fmt, row.level) };
  // Places without a card and cards with a negative position don't fight; position 0 does.
  const fighters = (info?.fightobjs ?? []).filter(({ cardid, fightpos }) => cardid && fightpos >= 0);
  // The cards may come in any order; positions 3, 0, 1 are put as 0, 1, 3.
  const heroes = [...fighters]
    .sort((a, b) => a.fightpos - b.fightpos)
    .map(({ cardid, cardlev }) => heroOf(cardid, cardlev));
  return { owner, power: Number(info?.fightscore ?? 0), heroes };
}
