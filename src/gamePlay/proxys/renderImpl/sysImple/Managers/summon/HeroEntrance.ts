/*
 * Fills the hero part of the reveal screen and plays its entrance with tweens, light effects and a
 * voice. Each show first calls hide, which stops the voice, destroys the lights and clears the
 * tweens of the hero before, so one instance serves many heroes in turn. The owner calls hide when
 * its screen closes, and can read from talent which card the talent icon stands for.
 */
import type { SoundChannel, Sprite } from '#engine';
import { Ease, Tween } from '#engine';
import type { Card, CardTpl, SkEffect } from '#game';
import {
  CardTool,
  EventSoundRes,
  CardTpl as Heroes,
  oneOf,
  QueryTools,
  ResGetTools,
  StrTools,
  SysRef,
  ViewSwitcher,
} from '#game';
import type { zhaohuan2UI } from '#views';
import type { RevealEntry } from './RevealEntry';

const MOTES = 1017;
const RARE = 1165;
const LIGHT = 1168;
const TALENT = 3;
const BEST_STAR = 5;
const SUPREME = 5;
const GREAT = 4;
const TURN = 24_000;
const STARS = { width: 44, height: 44, space: 4, isHero: true };
const SKILL = 84;

/** The mist parts, and a hero steps out: first the figure, then the name, last the seal. */
export class HeroEntrance {
  private _voice: SoundChannel | null = null;
  /**
   * Made once and kept for later heroes; hide does not destroy it, unlike the lights.
   */
  private _motes: SkEffect | null = null;
  private readonly _lights: (SkEffect | null)[] = [];
  /**
   * The list's place in the layout, read once because _showSkills moves the list for each hero.
   */
  private readonly _skillX: number;
  private _talent: Card | null = null;

  constructor(private readonly _ui: zhaohuan2UI) {
    this._skillX = _ui.listSkill.x;
  }

  /** Whose talent is shown. */
  get talent(): Card | null {
    return this._talent;
  }

  /** `met` is how often the hero has come, this time included. */
  show({ hero, isSupreme, tpl }: RevealEntry, met: number): void {
    // An entry without a hero leaves the screen as it was, the hero before included.
    if (!hero) return;
    const { _ui } = this;
    const { quality } = tpl;
    this.hide();
    _ui.boxSuper.visible = _ui.effSuper.visible = true;
    choose(_ui.boxSky, `${quality}`);
    choose(_ui.boxSeal, `${quality}`);
    choose(_ui.boxIcon, isSupreme ? `${hero.camp}_1` : `${hero.camp}`);
    choose(_ui.imgJob, `${hero.job}`);
    _ui.labSuperName.text = tpl.name;
    _ui.imgHero.resID = `tall_${hero.uiModel}.webp`;
    _ui.boxAni.nodes.jobName.text = hero.jobName;
    _ui.labMet.text = met > 1 ? `第${met}次应声` : '初次应声';
    _ui.listStar.render(hero.star, STARS);
    // Centred only after render, so that the width is the one for this hero's stars.
    _ui.listStar.x = (_ui.width - _ui.listStar.width) / 2;
    this._showSkills(hero);
    this._enter(hero, quality);
    this._speak(hero);
  }

  hide(): void {
    const { _ui } = this;
    this.hush();
    // splice empties the array while handing over its effects, so none is destroyed twice.
    for (const light of this._lights.splice(0)) light?.destroy();
    for (const part of this._moving) Tween.clearAll(part);
    _ui.boxSuper.visible = _ui.effSuper.visible = false;
  }

  hush(): void {
    this._voice?.stop();
    this._voice = null;
  }

  /**
   * Must name each part that _enter tweens, or an old tween would go on moving it under the next
   * hero.
   */
  private get _moving(): readonly Sprite[] {
    const { boxAni, boxSeal, boxSky, imgLeft, imgRays, imgRight, imgRim, imgShards, imgSuperHead } = this._ui;
    return [boxAni, boxSeal, boxSky, imgLeft, imgRays, imgRight, imgRim, imgShards, imgSuperHead];
  }

  private _enter(hero: CardTpl, quality: number): void {
    const { boxAni, boxLight, boxSeal, boxSky, imgLeft, imgRays, imgRight, imgRim, imgShards, imgSuperHead } = this._ui;
    from(imgLeft, { scaleX: 2.6 }, { scaleX: 1 }, 400);
    // The right half is the left one mirrored, hence the negative scale from start to end.
    from(imgRight, { scaleX: -2.6 }, { scaleX: -1 }, 400);
    from(boxSky, { scaleX: 0.85, scaleY: 0.85 }, { scaleX: 1, scaleY: 1 }, 400);
    from(imgSuperHead, { scaleX: 0, scaleY: 0 }, { scaleX: 1, scaleY: 1 }, 200, 120, Ease.backOut);
    imgRim.visible = quality >= GREAT;
    from(imgRim, { scaleX: 0.3, scaleY: 0.3, rotation: -40 }, { scaleX: 1, scaleY: 1, rotation: 0 }, 360, 160);
    imgShards.visible = quality === SUPREME;
    from(imgShards, { scaleX: 0.2, scaleY: 0.2, alpha: 0 }, { scaleX: 1, scaleY: 1, alpha: 1 }, 300, 320);
    from(boxAni, { alpha: 0 }, { alpha: 1 }, 200, 320);
    // The seal comes last: it starts at 620 ms and lands at 780, after the name, which is fully
    // visible at 520.
    from(boxSeal, { scaleX: 2.6, scaleY: 2.6, alpha: 0 }, { scaleX: 1, scaleY: 1, alpha: 1 }, 160, 620, Ease.sineInOut);
    imgRays.rotation = 0;
    Tween.to(imgRays, { rotation: 360 }, TURN);
    this._motes ??= ResGetTools.playSkEffect(boxLight.parent, MOTES, 'texiao', true);
    // Only a rare hero of exactly five stars gets the two extra lights.
    if (!hero.rare || hero.star !== BEST_STAR) return;
    this._lights.push(
      ResGetTools.playSkEffect(boxLight, LIGHT, 'texiao', true),
      ResGetTools.playOpenLoopSkEffect(RARE, boxLight, 'show', 'loop'),
    );
  }

  private _speak({ sound2 }: CardTpl): void {
    SysRef.soundCtrl.playEffectSound(EventSoundRes.SUMMON_3, true);
    // sound2 holds names parted by '|', of which one is picked. Only this voice is kept for hush;
    // the sound before it plays out by itself.
    const voices = sound2.split('|').filter(Boolean);
    if (voices.length) this._voice = SysRef.soundCtrl.playEffectSound(oneOf(voices));
  }

  private _showSkills(hero: CardTpl): void {
    const { imgTalentSkill, listSkill, talentSkill } = this._ui;
    const skills = StrTools.splitAsInts(hero.showSkills).map(([dwBaseId, dwLevel]) => ({
      ...QueryTools.readSkillTemplate({ dwBaseId, dwLevel }),
      summon: true,
      act: true,
    }));
    const count = Math.min(skills.length, TALENT);
    // Three skills take 3 × 84 plus two gaps; a fourth is left to the talent icon.
    listSkill.width = SKILL * count + listSkill.spaceX * (count - 1);
    listSkill.array = skills.slice(0, TALENT);
    const forms = Heroes.queryBySign(hero.sign);
    const hasTalent = ({ showSkills }: CardTpl): boolean => StrTools.splitAsInts(showSkills).length === TALENT + 1;
    // The talent is the fourth skill. If the last form has exactly four, the first form that has
    // four is shown; otherwise there is no talent.
    const last = forms.at(-1);
    const first = last && hasTalent(last) ? forms.find(hasTalent) : null;
    this._talent = first ? CardTool.getNewCard(first.id) : null;
    talentSkill.visible = !!this._talent;
    // Without the talent icon the list moves right by half a skill, 42.
    listSkill.x = this._skillX + (this._talent ? 0 : SKILL / 2);
    if (this._talent) imgTalentSkill.resID = `${this._talent.showSkills[TALENT]?.baseInfo?.resID}.png`;
  }
}

const choose = (box: Sprite, name: string): void => void box.getComponent(ViewSwitcher)?.changeView(name);

type Look = Partial<Record<'alpha' | 'rotation' | 'scaleX' | 'scaleY', number>>;

function from(part: Sprite, start: Look, end: Look, time: number, delay = 0, ease = Ease.cubicOut): void {
  // The start is set at once, not after the delay, so a part that waits already stands small or
  // unseen.
  Object.assign(part, start);
  Tween.to(part, end, time, { delay, ease });
}
