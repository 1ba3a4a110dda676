import type { Card } from '#game';
import { CardCamp, CardFormatManager, CardTool, GamePlayTpl, SendMsgTools, StrTools, SysRef } from '#game';
import type { RaceTowerTpl } from './RaceTowerTpl';
import { ANY_CAMP } from './raceTower';

const HINT = 403; // 阵营塔的上阵提示（在说明里）
const NEEDS = 1983; // 需要上阵&0&位&1&英雄
const TOO_FEW = 802; // 至少需要&0&位&1&英雄

/** The line-up of camp towers: some of its heroes must be of the camp. */
export class RaceTowerFormat extends CardFormatManager {
  private _only: number | null = null;

  protected override afterOpen(): void {
    super.afterOpen();
    const { boxRace, labRace1, labRace2 } = this._ui;
    const floor = SysRef.raceTower.format;
    boxRace.visible = floor !== null;
    if (!floor) return;
    const camp = CardCamp.getNameTitle(floor.race, false);
    labRace1.text = GamePlayTpl.queryDescByID(HINT).replace('%d', camp);
    labRace2.text = StrTools.getLocalText(NEEDS, [floor.reqCamp, camp]);
  }

  override reqSave(): void {
    const floor = SysRef.raceTower.format;
    if (!floor || this._areEnough(this.heroes, floor)) super.reqSave();
  }

  /** Whether the player has heroes enough for a floor; says so if not. */
  canFill(floor: RaceTowerTpl): boolean {
    return this._areEnough(CardTool.getCards(), floor);
  }

  /** The same hero comes once. */
  private _areEnough(heroes: readonly Card[], { race, reqCamp }: RaceTowerTpl): boolean {
    const fitting = heroes.filter(({ Camp }) => Camp === race || Camp === ANY_CAMP);
    const isSo = new Set(fitting.map(({ Sign }) => Sign)).size >= reqCamp;
    if (!isSo) SendMsgTools.messageLocalText(TOO_FEW, [reqCamp, CardCamp.getNameTitle(race, false)]);
    return isSo;
  }

  /** As many of the camp as must come, and then the strongest. */
  protected override getCandiArr(): Card[] {
    const { race = ANY_CAMP, reqCamp = 0 } = SysRef.raceTower.format ?? {};
    this._only = race;
    const own = super.getCandiArr().sort((a, b) => b.Cp - a.Cp);
    this._only = null;
    const team = own.slice(0, reqCamp);
    for (const card of super.getCandiArr().sort((a, b) => b.Cp - a.Cp))
      if (team.length < this.limit && !team.some(({ Sign }) => Sign === card.Sign)) team.push(card);
    return team.sort((a, b) => a.job - b.job);
  }

  protected override canAdd2Candi({ Camp }: Card): boolean {
    return this._only === null || Camp === this._only || Camp === ANY_CAMP;
  }
}
