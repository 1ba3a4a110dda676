import type { AttrPair, Card } from '#game';
import { AttrType, afterTables, SkillTpl, SysRef } from '#game';
import type { pbSkillIds } from '#netData';
import { bazhezhita8UI } from '#views';
import { OverLordPagodaCmd } from './OverLordPagodaCmd';
import type { OverLordPagodaHeroTpl } from './OverLordPagodaHeroTpl';
import { PLAIN_SKILL } from './pagodaRules';
import { RunDrawer } from './RunDrawer';

/** Who asks for a skill. */
export type SkillCaller = 'select' | 'default' | 'champion';

/** The skills of the heroes that stand in the line-up. */
export class OverLordSkill extends RunDrawer<bazhezhita8UI> {
  readonly door = 'btnSkill';
  /** Skills by place of the hero, then by slot; 0 is an empty or locked one. */
  protected _skillOfPos: number[][] = [];
  protected _selectCard = 0;
  /** With which they fight. */
  private _stored: readonly (readonly number[])[] = [];
  private _isEdited = false;

  constructor() {
    super(bazhezhita8UI);
  }

  protected override initManager(): void {
    this.follow({ [OverLordPagodaCmd.MSG_OVERLORDPAGODA_SKILL]: afterTables(this.updataSkill) });
  }

  // --- What the contest has in another way
  protected get caller(): SkillCaller {
    return 'select';
  }
  protected get heroes(): readonly (Card | null)[] {
    return SysRef.overlordPagodaFmt.getTeams();
  }
  /** What the battle array and the camps bring the hero at that place. */
  protected bonusesAt(pos: number): readonly AttrPair[] {
    return SysRef.overlordPagodaFmt.bonusesAt(pos);
  }
  saveSkill(): void {
    this.sendRpcNotice(OverLordPagodaCmd.REQ_OVERLORDPAGODA_SKILL, { skills: this.skills });
  }
  protected openPresets(): void {
    SysRef.overlordDefault.openByType(0);
  }

  override get holdsEdits(): boolean {
    return this.isOpen && this._isEdited;
  }

  // --- The skills
  protected get skills(): { skillid: number[] }[] {
    return this.heroes.map((_, pos) => ({ skillid: this._skillOfPos[pos] ?? [] }));
  }

  updataSkill({ skills }: { readonly skills: readonly pbSkillIds[] }): void {
    const stored = skills.map(({ skillid }) => skillid);
    // After a lost connection the server tells again what is known.
    const isNews = JSON.stringify(stored) !== JSON.stringify(this._stored);
    this._stored = stored;
    if (isNews || !this.holdsEdits) this._forgetEdits();
    this.renderPanel();
    SysRef.overlordPagoda.renderTeam();
  }

  private _forgetEdits(): void {
    this._isEdited = false;
    this._skillOfPos = this._stored.map((skills) => [...skills]);
    this.initSkill();
  }

  /** Open slots that are still empty take what suits the hero. */
  initSkill(): void {
    this._skillOfPos = this.heroes.map((card, pos) => {
      const row = this.rowOf(card);
      // The server may tell skills before the heroes who have them.
      const chosen = this._skillOfPos[pos] ?? this._stored[pos] ?? [];
      return this._slots.map((slot) => (row?.levelOf(slot) ? chosen[slot] || suiting(card!, slot) : 0));
    });
  }

  getSelectId(): number {
    return this._selectCard;
  }

  /** Gives a hero another skill. */
  setSkillId(pos: number, slot: number, skillId: number): void {
    const skills = this._skillOfPos[pos];
    if (!skills || !this.rowOf(this.heroes[pos])?.levelOf(slot)) return;
    skills[slot] = skillId;
    this._isEdited = true;
    this.renderPanel();
  }

  /** Gives a hero all skills of a preset page. */
  setSkills(pos: number, value: readonly number[]): void {
    const card = this.heroes[pos];
    if (!card) return;
    const row = this.rowOf(card);
    this._skillOfPos[pos] = this._slots.map((slot) => (row?.levelOf(slot) ? (value[slot] ?? 0) : 0));
    this._isEdited = true;
    this.renderPanel();
  }

  /** The combat power of the line-up, with its skills. */
  get power(): number {
    return Math.round(this.heroes.reduce((sum, card, pos) => sum + (card ? this.powerAt(card, pos) : 0), 0));
  }

  /** A hero's at a place, with the skills that it has there. */
  powerAt(card: Card, pos: number, bonuses = this.bonusesAt(pos)): number {
    const row = this.rowOf(card);
    const levels = new Map<number, number>();
    for (const slot of this._slots) {
      const skill = row?.levelOf(slot) ? this._skillOfPos[pos]?.[slot] || suiting(card, slot) : 0;
      if (skill) levels.set(skill, Math.max(levels.get(skill) ?? 0, row?.levelOf(slot) ?? 0));
    }
    const skills = [...levels].flatMap(([id, level]) => SkillTpl.queryByIDNLevel(id, level) ?? []);
    const attrs = AttrType.combineAttrs(card.UnAddAttrs, [
      ...skills.flatMap((skill) => AttrType.splitAsPair(skill.attrs)),
      ...bonuses,
    ]);
    const own = AttrType.getCPByAttrs(AttrType.filterAttr(AttrType.getCurrAttr(attrs), card));
    return skills.reduce((sum, { bonusCP }) => sum + bonusCP, own + card.addedPower);
  }

  // --- The panel
  protected override initPanel(): void {
    const { btnFanhui, btnPrefab, btnSave, listCard } = this._ui;
    btnSave.on('click', this, this.saveSkill);
    btnFanhui.on('click', this, this.leave);
    btnPrefab.on('click', this, this.openPresets);
    listCard.on('select', this, (index: number) => {
      if (index < 0 || index === this._selectCard) return;
      this._selectCard = index;
      this.renderSkill();
    });
  }

  protected override afterOpen(): void {
    if (!this.heroes[this._selectCard]) this._selectCard = 0;
    this.initSkill();
    this.renderPanel();
  }

  protected override afterClose(): void {
    super.afterClose();
    this._forgetEdits();
  }

  protected leave(): void {
    this.closeMe();
  }

  renderPanel(): void {
    if (!this.isOpen) return;
    const { listCard } = this._ui;
    listCard.array = this.heroes.map((card, pos) => ({ card, pos }));
    listCard.selectedIndex = this._selectCard;
    this.renderSkill();
  }

  renderSkill(): void {
    const { _selectCard: pos } = this;
    const card = this.heroes[pos] ?? null;
    const row = this.rowOf(card);
    this._ui.labHero.text = card?.Name ?? '';
    this._ui.listCardSkill.array = card
      ? this._slots.map((slot) => ({
          pos,
          slot,
          man: this.caller,
          level: row?.levelOf(slot) ?? 0,
          skill: this._skillOfPos[pos]?.[slot] ?? 0,
        }))
      : [];
  }

  protected rowOf(card: Card | null | undefined): OverLordPagodaHeroTpl | null {
    return card ? SysRef.overlordPagodaBag.getTplByStar(card.Star) : null;
  }

  private get _slots(): number[] {
    return Array.from({ length: SysRef.overlordPagodaBag.getSkillAllCnt() }, (_, slot) => slot);
  }
}

const suiting = ({ Tpl }: Card, slot: number): number => Number(Tpl.skill[slot] || 0) || PLAIN_SKILL;
