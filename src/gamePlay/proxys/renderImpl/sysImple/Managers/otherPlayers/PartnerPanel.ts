/*
 * Shows a player or a robot with portrait, level, guild, power and heroes, and offers to talk,
 * befriend, block, duel or report. showPanel and showRobot store whom to show and open the panel;
 * afterOpen turns either into the same shape for _render. Only a player then goes through
 * _showRelation, which sets the buttons. The button handlers read _info without a check, so they
 * depend on the buttons being hidden for robots.
 */
import type { AnyCard, RobotRow } from '#game';
import {
  CardFormatType,
  CardTool,
  cardsAt,
  DisTool,
  FeatureTool,
  lookOf,
  ManagerBase,
  MessageBox,
  MyLogicData,
  RelationType,
  StrTools,
  Texts,
  UIStage,
} from '#game';
import type { Int64 } from '#netData';
import { PK4UI } from '#views';
import type { DisInfo } from './DisInfoCus';
import { neighbours } from './neighbours';
import { ReportPanel } from './ReportPanel';

const FORGIVE = 65810001; // 和好

/** A robot's row, as arenas have it. */
interface Robot extends RobotRow {
  readonly lev: number;
  readonly cp: number;
  /** Heroes and their places: "100912_0|201010_1". */
  readonly card: string;
}

interface Looks {
  readonly look: number;
  readonly frame: number;
  readonly guild: string;
}

/** Who another player is, and the heroes of their first line-up. */
export class PartnerPanel extends ManagerBase<PK4UI> {
  private _info: DisInfo | null = null;
  private _robot: Robot | null = null;

  constructor() {
    super(PK4UI);
  }

  showPanel({ displayInfo }: { readonly displayInfo: DisInfo }): void {
    this._info = displayInfo;
    // afterOpen looks at the robot first, so one left from an earlier opening would be shown
    // instead of this player.
    this._robot = null;
    this.openMe();
  }

  /** One that no player stands behind. */
  showRobot(robot: Robot): void {
    this._robot = robot;
    this.openMe();
  }

  protected override initPanel(): void {
    const { btnBlock, btnDuel, btnFriend, btnTalk } = this._ui;
    UIStage.getMe().setFree(this);
    btnTalk.on('click', this, this._talk);
    btnFriend.on('click', this, () => this._relate(RelationType.FRIEND));
    btnBlock.on('click', this, () => this._relate(RelationType.BLOCKED));
    btnDuel.on('click', this, this._duel);
    this._ui.btnReport.on('click', this, this._report);
  }

  protected override afterOpen(): void {
    const { _info: info, _robot: robot } = this;
    if (robot) {
      const { cp, lev, name } = robot;
      this._render({ name, lev, cp, look: lookOf(robot), frame: 0, guild: '' }, heroesOf(robot));
      // A robot can't be talked to or reported. _showRelation sets all five again for the next
      // player.
      for (const button of ['btnBlock', 'btnDuel', 'btnFriend', 'btnReport', 'btnTalk'] as const)
        this._ui[button].visible = false;
    } else if (info?.simpleinfo) {
      const { clanname, fightscore, headframeid, headId, lev, myname, onlyId } = info.simpleinfo;
      const shown = new Map(info.formations.map((hero) => [hero.cardonlyid, hero]));
      // Rankings of towers show who has climbed there.
      const asked = CardFormatType.CURTYPE;
      // A line-up that is missing or has nobody in it gives way to the HUNT one.
      const type = info.formationOnlyIds[asked]?.onlyId.length ? asked : CardFormatType.HUNT;
      // Empty places drop out, so the heroes are listed without gaps.
      const heroes = DisTool.getFormatInfo(info, type).filter(Boolean);
      // Who looks at them sees what they wear.
      for (const card of heroes) card.Data.disInfo = shown.get(card.OnlyID);
      // The power belongs to the line-up on show, with entry 0 as the substitute; a line-up's own
      // 0 is kept.
      const power = Number(fightscore[type] ?? fightscore[0] ?? 0);
      this._render({ name: myname, lev, cp: power, look: headId, frame: headframeid, guild: clanname }, heroes);
      this._showRelation(onlyId);
    }
  }

  private _render(who: Omit<Robot, 'card' | 'head'> & Looks, heroes: readonly AnyCard[]): void {
    const { _ui } = this;
    FeatureTool.setPortrait(_ui.imgHead, _ui.imgBorder, who.look, who.frame);
    _ui.labName.text = StrTools.asWritten(who.name);
    _ui.labLevel.text = `${who.lev}`;
    // `||` and not `??`, because a robot's guild is an empty string and should read as none too.
    _ui.labGuild.text = who.guild || StrTools.getLocalText(Texts.NONE);
    _ui.labPower.text = StrTools.getCurrencyStr(who.cp);
    // These entries have the shape that PartnerItem takes: click leads to CardInfo, and the
    // template comes from the card, as none is given.
    _ui.listHero.array = heroes.map((card) => ({
      card,
      click: true,
      onlyId: card.OnlyID,
      display: card.Data.disInfo,
    }));
  }

  // --- What the player can do about them
  private _showRelation(playerId: Int64): void {
    const { btnBlock, btnDuel, btnFriend, btnTalk } = this._ui;
    const { chatManager, fightField, friendManager } = neighbours;
    // Compared as text, so the two ids needn't be the same object or type.
    const isOwn = `${playerId}` === `${MyLogicData.roleOnlyId}`;
    // A button needs its manager among the neighbours and is hidden without it, as it is when
    // players look at themselves.
    btnTalk.visible = !isOwn && !!chatManager;
    this._ui.btnReport.visible = !isOwn;
    btnFriend.visible = btnBlock.visible = !isOwn && !!friendManager;
    btnDuel.visible = !isOwn && !!fightField;
    // The reason why asking isn't possible, as text: it disables the button and becomes its label.
    // Empty means that the player may ask.
    const friendship = friendManager?.whyNotAsk(playerId) ?? '';
    const isBlocked = friendManager?.isBlocked(playerId);
    btnFriend.disabled = !!friendship;
    // Without a reason the button's own label is put back, since the panel is reused and may still
    // carry the last player's.
    btnFriend.label = friendship || `${btnFriend.ui.label}`;
    // Whom the player avoids could never answer.
    btnTalk.disabled = !!isBlocked;
    btnBlock.label = isBlocked ? StrTools.getLocalText(FORGIVE) : `${btnBlock.ui.label}`;
  }

  private _talk(): void {
    const { headframeid, headId, lev: dwLevel, myname: szName, onlyId: dwOnlyId } = this._info!.simpleinfo!;
    this.closeMe();
    neighbours.chatManager?.openWith({ dwOnlyId, szName, headId, headframeid, dwLevel });
  }

  /** Asks to be friends, or avoids them; whom the player avoids already is forgiven. */
  private _relate(type: number): void {
    const { myname, onlyId } = this._info!.simpleinfo!;
    const { friendManager } = neighbours;
    const relate = (): void => {
      // Looked up when the request is made, so the same button blocks and forgives.
      if (type === RelationType.BLOCKED && friendManager?.isBlocked(onlyId))
        friendManager.delRelationReq(type, myname, onlyId);
      else friendManager?.addRelationReq(type, myname, onlyId);
      this.closeMe();
    };
    // Only blocking somebody the player is related to asks first. Sending and closing both sit in
    // relate, so nothing is sent before the player agrees.
    if (type === RelationType.BLOCKED && friendManager?.isRelation(onlyId))
      MessageBox.ask(`避开${StrTools.asWritten(myname)}，你们就不再是道友了。确定吗？`, { sure: relate });
    else relate();
  }

  private _report(): void {
    const { fightscore, lev: level, myname: name, onlyId, viplevel: vip } = this._info!.simpleinfo!;
    // Takes entry 0, even when the panel shows the power of another line-up.
    ReportPanel.getMe().showPanel({ name, onlyId, vip, level, cp: Number(fightscore[0] ?? 0) });
  }

  private _duel(): void {
    this.sendRpcNotice('29.21', { targetonlyid: this._info!.simpleinfo!.onlyId });
    this.closeMe();
  }
}

/** Each has its part of the robot's power. */
function heroesOf({ card, cp, lev }: Robot): AnyCard[] {
  const heroes = cardsAt(card, lev);
  // The robot's power is shared out in proportion to each hero's own: with cp 1000 and heroes of
  // 300 and 100, they get 750 and 250. Each part is rounded alone, so the sum may differ slightly
  // from cp.
  const all = heroes.reduce((sum, { Cp }) => sum + Cp, 0);
  // With this display CardInfo treats the hero like a player's and takes its power from
  // fightscore.
  for (const { Cp, Data } of heroes)
    Data.disInfo = {
      cardid: Data.cardid,
      cardonlyid: 0,
      cardlev: lev,
      cardqualev: CardTool.getQuaLev(lev),
      fightscore: Math.round((cp * Cp) / all),
    };
  return heroes;
}
