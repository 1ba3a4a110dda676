/*
 * Edits the teams: places, lent heroes and arts. The teams live in `SysRef.zhuwang`; a change
 * builds new lines from them, and `_save` sends those without touching the shared state. Message
 * 65.2 then draws the panel anew. Only the held place is kept here, and the team in hand is
 * whichever tab is selected.
 */
import { CardTool, CardTpl, ManagerBase, QualityType, SendMsgTools, SkillTpl, SysRef, TplTable, UIStage } from '#game';
import type { pbZhuwangHero } from '#netData';
import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import { zhengba1UI } from '#views';
import { TunedCard } from './TunedCard';
import type { ArtSlot } from './ZhuwangSkillCell';
import { ZhuwangSkillPanel } from './ZhuwangSkillPanel';
import { ZhuwangTpl } from './ZhuwangTpl';
import { LENT_QUALITY, PLACES, SLOTS, ZhuwangAsk } from './zhuwangRules';

/**
 * What is sent of a team; its strength is left out.
 */
interface Line {
  readonly heroes: readonly pbZhuwangHero[];
  readonly arts: readonly number[];
}

const ORDINALS = ['一', '二', '三'];
/**
 * In the order of `skillPos`, side by side with `SLOTS`: place 1 takes its level from the second
 * field and its quality from `SLOTS[1]`.
 */
const levels = ['juexueSkill1Lev', 'juexueSkill2Lev', 'juexueSkill3Lev'] as const;

/** Who stands where, and which arts help them: of all heroes that are lent. */
export class ZhuwangTeamPanel extends ManagerBase<zhengba1UI> {
  /** The place that was tapped first; -1 is none. */
  private _held = -1;

  constructor() {
    super(zhengba1UI);
  }

  protected override initManager(): void {
    this.followOpen({ '65.2': this._render });
  }

  protected override initPanel(): void {
    const { btnArts, listPlace, tabCamp, tabTeam } = this._ui;
    UIStage.getMe().setFree(this);
    tabTeam.on('select', this, () => {
      this._held = -1;
      this._render();
    });
    tabCamp.on('select', this, this._renderPool);
    listPlace.on('select', this, this._tapPlace);
    btnArts.on('click', this, () => ZhuwangSkillPanel.getMe().prepare());
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._held = -1;
    // The tab in hand may lie beyond the teams that the tier opens, so it goes back to the first
    // before anything is drawn from it.
    if (this._team >= SysRef.zhuwang.tier.teamNumber) this._ui.tabTeam.selectedIndex = 0;
    this._render();
  }

  /** The team that a hero stands in, from 1; 0 is none, or one that isn't open yet. */
  whereIs(sign: number): { readonly team: number; readonly isHere: boolean } {
    // Closed teams are cut off first, so a hero in one counts as free. No match gives 1 + -1 = 0.
    const open = this._lines.slice(0, SysRef.zhuwang.tier.teamNumber);
    const team = 1 + open.findIndex(({ heroes }) => heroes.some((hero) => hero.sign === sign));
    return { team, isHere: team === this._team + 1 };
  }

  /** Calls a hero into the team in hand, or sends it away. */
  turn(sign: number): void {
    const { isHere } = this.whereIs(sign);
    // The hero leaves all lines, closed ones too, before joining the team in hand, so nobody
    // stands in two teams.
    const lines = this._lines.map((line) => ({ ...line, heroes: line.heroes.filter((hero) => hero.sign !== sign) }));
    const { heroes } = lines[this._team];
    // The lowest free place: with 0, 1 and 3 taken it is 2. A full team leaves it undefined, which
    // matters only when a hero is to come in.
    const free = Array.from({ length: PLACES }, (_, pos) => pos).find(
      (pos) => !heroes.some((hero) => hero.pos === pos),
    );
    if (!isHere && free === undefined) SendMsgTools.message('这支队伍站满了，先让一位下阵');
    else this._save(isHere ? lines : this._with(lines, { heroes: [...heroes, { sign, pos: free! }] }));
  }

  /**
   * The teams are read when the choice is made, not when the panel opens, so a change in between
   * isn't lost. With arts 2, 5, 0, putting 5 into the first place gives 5, 0, 0.
   */
  chooseArt({ selectIndex, skillPos }: ArtSlot): void {
    ZhuwangSkillPanel.getMe().choose(selectIndex, SLOTS[skillPos], (place) => {
      const { arts } = this._lines[this._team];
      // An art helps a team once.
      const others = arts.map((each) => (each === place ? 0 : each));
      this._save(this._with(this._lines, { arts: others.with(skillPos, place) }));
    });
  }

  private get _team(): number {
    return this._ui.tabTeam.selectedIndex;
  }
  private get _lines(): readonly Line[] {
    return SysRef.zhuwang.teams;
  }
  private _with(lines: readonly Line[], change: Partial<Line>): readonly Line[] {
    return lines.map((line, i) => (i === this._team ? { ...line, ...change } : line));
  }

  /**
   * An open team without heroes stops the whole save. Closed teams may be empty, but are sent
   * along, so the message holds all of them.
   */
  private _save(lines: readonly Line[]): void {
    if (lines.slice(0, SysRef.zhuwang.tier.teamNumber).some(({ heroes }) => !heroes.length))
      SendMsgTools.message('每支队伍至少要留一位英雄');
    else
      this.sendRpcNotice('65.1', {
        type: ZhuwangAsk.TEAMS,
        teams: lines.map(({ arts, heroes }) => ({ arts, heroes })),
      });
  }

  /** Two places swap; the same one twice sends its hero away. */
  private _tapPlace(pos: number): void {
    if (pos < 0) return;
    // Leaves nothing selected, so that a second tap on the same place is a new selection.
    this._ui.listPlace.selectedIndex = -1;
    const { heroes } = this._lines[this._team];
    // Looked up anew, as the teams may have changed since the first tap. If nobody stands there
    // now, this tap counts as a first one.
    const held = heroes.find((hero) => hero.pos === this._held);
    if (held && pos === this._held) {
      this._held = -1;
      this.turn(held.sign);
    } else if (held) {
      // Kept apart because `_held` is cleared before the save.
      const from = this._held;
      this._held = -1;
      // With 1 held and 4 tapped, the hero at 1 goes to 4 and one at 4 goes to 1. If 4 is empty,
      // the first simply moves.
      const swapped = heroes.map(({ pos: at, sign }) => ({ sign, pos: at === pos ? from : at === from ? pos : at }));
      this._save(this._with(this._lines, { heroes: swapped }));
    } else this._held = heroes.some((hero) => hero.pos === pos) ? pos : -1;
    this._renderPlaces();
  }

  private _render(): void {
    const { tier } = SysRef.zhuwang;
    const { _ui } = this;
    for (const [i, tab] of [...ORDINALS.keys()].entries())
      _ui.tabTeam.nodes[`item${tab as 0}`].visible = i < tier.teamNumber;
    const { arts, scoreVal } = SysRef.zhuwang.teams[this._team];
    _ui.labPower.text = `战力 ${groupDigits(Number(scoreVal))}`;
    _ui.labTier.text = `${tier.rankName}：${CardTool.starWords(tier.heroStar)} ${tier.heroLev}级`;
    _ui.listArt.array = SLOTS.map((quality, skillPos): ArtSlot => {
      // A level of 0 means that the place is closed: its quality becomes 0 and its art null,
      // whatever the team has stored there.
      const level = tier[levels[skillPos]];
      // Teams count the prepared arts from 1: a 3 reads `arts[2]`. A 0 reads index -1, finds
      // nothing and becomes skill 0.
      const skill = SysRef.zhuwang.info?.arts[arts[skillPos] - 1] ?? 0;
      return {
        team: this._team,
        selectIndex: arts[skillPos],
        skillPos,
        quality: level && quality,
        qualityName: QualityType.getName(quality),
        openRankName: ZhuwangTpl.all.find((each) => each[levels[skillPos]])?.rankName ?? '',
        art: level ? SkillTpl.queryByIDNLevel(skill, level) : null,
      };
    });
    this._renderPlaces();
    this._renderPool();
  }

  private _renderPlaces(): void {
    const { tier } = SysRef.zhuwang;
    const { heroes } = this._lines[this._team];
    this._ui.listPlace.array = Array.from({ length: PLACES }, (_, pos) => {
      const hero = heroes.find((each) => each.pos === pos);
      return { card: hero ? TunedCard.of(hero.sign, tier) : null, isHeld: pos === this._held, pos };
    });
  }

  private _renderPool(): void {
    const { tier } = SysRef.zhuwang;
    // The first tab is for all camps: 0 - 1 is -1, which switches the filter off. Tab 2 shows camp
    // 1.
    const camp = this._ui.tabCamp.selectedIndex - 1;
    // Several rows may share a sign; the set keeps one of each, so a hero is listed once.
    const signs = new Set(
      TplTable.getTbl(CardTpl)
        .getFlattenList()
        .filter((row) => row.quality >= LENT_QUALITY && row.putOut && (camp < 0 || row.camp === camp))
        .map(({ sign }) => sign),
    );
    // Signs without a card drop out, and the highest `Cp` comes first.
    this._ui.listPool.array = [...signs].flatMap((sign) => TunedCard.of(sign, tier) ?? []).sort((a, b) => b.Cp - a.Cp);
  }
}
