/*
 * Shows an opponent and a list of difficulties; selecting one sends the fight through
 * ClanBattleManager and closes the panel. A robot's name, power and merits come from its
 * ClanBattleTpl row, a player's name and power from the message.
 */
import { oddsOf, StrTools, SysRef, TipsBase } from '#game';
import type { stClanBattleReturnMemberDis } from '#netData';
import { guildwar7UI } from '#views';
import { CHALLENGES, PLACES, STRENGTH } from './battleRules';
import { ClanBattleTpl } from './ClanBattleTpl';

/** One opponent, to be fought for one star, two or three. */
export class CBTargetPanel extends TipsBase<guildwar7UI, stClanBattleReturnMemberDis> {
  constructor() {
    super(guildwar7UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ '6.1': this.closeMe });
  }

  showTarget(target: stClanBattleReturnMemberDis): void {
    this.open(target);
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.listStar.on('select', this, (index: number) => {
      // Cleared at once so that the same row can be selected again; a select event with -1 that
      // this may cause ends at the next line.
      this._ui.listStar.selectedIndex = -1;
      if (index < 0) return;
      SysRef.clanBattleManager.fight(this._info.tarPosVal, index + 1);
      this.closeMe();
    });
  }

  protected override renderInfo(): void {
    const { battleVal, info, robotId, starVal, tarClanLev, tarPosVal } = this._info;
    const { _ui } = this;
    const robot = ClanBattleTpl.queryById(robotId);
    const who = info?.simpleinfo;
    const power = robot?.robotCP ?? Number(who?.fightscore[0] ?? 0);
    _ui.labName.text = robot?.robotName ?? StrTools.asWritten(who?.myname ?? '');
    _ui.labCP.text = StrTools.getCurrencyStr(power);
    _ui.labPos.text = `第${tarPosVal}位`;
    _ui.labLeft.text = `还可挑战${Math.max(0, CHALLENGES - battleVal)}次`;
    // For a player the merits depend on the guild's level and the place, with places beyond PLACES
    // counted as the last one.
    const merits = robot ?? ClanBattleTpl.at(tarClanLev, Math.min(tarPosVal, PLACES));
    const contributions = [merits?.simpleContr, merits?.normalContr, merits?.hardContr];
    const own = SysRef.cardFormatManager.getCP(0);
    // Each share makes one difficulty: the second is worth 2 stars, is won from a starVal of 2 on,
    // and its odds compare the player's power with the opponent's times that share.
    _ui.listStar.array = STRENGTH.map((share, i) => ({
      star: i + 1,
      isWon: starVal > i,
      merit: contributions[i] ?? 0,
      odds: oddsOf(own, power * share),
    }));
  }
}
