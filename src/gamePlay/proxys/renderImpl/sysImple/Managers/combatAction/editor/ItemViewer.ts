/*
 * Loads one effect or model into the editor's view and lets a developer play, hold, scrub,
 * recolour and reskin it. Loading destroys the item before it; when the new one reports that it is
 * loaded, its motions fill the list and one starts. The current item and the name of its motion
 * are the state that the handlers share. Holding by the checkbox, by the slider or by an event
 * mark ends in the same pause, and playing a motion lifts it.
 */
import type { moxingziyuanUI } from '#editorViews';
import type { SceneNode, Slider } from '#engine';
import { Rectangle, scenes } from '#engine';
import { SendMsgTools, SkEffect } from '#game';
import { DollUnit } from '#src/gamePlay/proxys/avatarImpl/animation/DollUnit';

/**
 * Per colour: the name of its slider, the name of its label, and the word shown before the value.
 * The keys are also the properties set on the item, so they must match its fields.
 */
const colours = {
  brightness: ['hsBrightness', 'labBrightness', '亮度'],
  contrast: ['hsContrast', 'labContrast', '对比'],
  saturation: ['hsSaturation', 'labSaturation', '饱和'],
  hue: ['hsHue', 'labHue', '色相'],
} as const;
type Colour = keyof typeof colours;

const kinds: Readonly<Record<string, new () => SkEffect | DollUnit>> = { 0: SkEffect, 1: DollUnit };

/** Plays the motions of one effect or model. */
export class ItemViewer {
  private _anim: SkEffect | DollUnit | null = null;
  /**
   * Kept so that, if the item reports loaded again, the motion last played goes on instead of the
   * first one.
   */
  private _motionName = '';
  private readonly _mark: SceneNode;

  constructor(private readonly _ui: moxingziyuanUI) {
    const { aniLableRender, listMotions, hsProg, iXOff, iYOff } = _ui;
    // The template is taken from the sample mark before that is destroyed; checkAniLabel builds
    // its marks from it.
    this._mark = aniLableRender.uiJSON!;
    aniLableRender.destroy();
    listMotions.on('select', this, this.motionSelected);
    hsProg.on('change', this, this._scrub);
    for (const input of [iXOff, iYOff]) input.on('change', this, this._place);
    for (const colour of Object.keys(colours) as Colour[])
      this._slider(colour).on('change', this, () => this._colour(colour));
  }

  /** "0_id" is an effect, "1_id" a model. */
  checkLoadRes(): void {
    const { inputResID, btnModelOpen, boxModel, chkBlendModeAdd, listMotions } = this._ui;
    // The old item goes before the input is checked, so a wrong input leaves the view empty.
    this._anim?.destroy();
    this._anim = null;
    this._motionName = '';
    listMotions.array = [];
    this._clearMarks();
    const [kind, id] = inputResID.text.trim().split('_');
    // Depends on the id alone: "2_1004" shows the button although its kind is then refused.
    btnModelOpen.visible = !!id;
    if (!id) {
      SendMsgTools.message('资源格式错误');
      return;
    }
    if (!Object.hasOwn(kinds, kind)) {
      SendMsgTools.message('资源类型错误');
      return;
    }
    const item = new kinds[kind]();
    this._anim = item;
    chkBlendModeAdd.selected = false;
    // Comes after _anim is set, so that changes sent by the sliders reach the new item and not the
    // old one.
    this.resetColour();
    this._place();
    // The listener is in place before resID is set, so a load that ends at once isn't missed.
    item.on('loaded', this, this._loaded);
    item.resID = id;
    boxModel.addChild(item);
    const frame = boxModel.parent!;
    frame.clip = new Rectangle(0, 0, frame.width, frame.height);
  }

  motionSelected(index: number): void {
    const { listMotions } = this._ui;
    const motion = this._anim?.template?.motions[index];
    if (!motion) return;
    // Cleared so that the same row can be chosen again. Should this send a select with -1, no
    // motion is found and the method ends above.
    listMotions.selectedIndex = -1;
    this._play(motion.name);
  }

  /** Holds the motion where it is, or lets it go on. */
  switchManual(): void {
    const { cManualProg, hsProg } = this._ui;
    const item = this._anim;
    if (!item) return;
    item.setExtPause(cManualProg.selected);
    // Puts the slider where the motion stands: at 250 of 1000 ms, a slider with a max of 100 goes
    // to 25. A length of 0 is left out, as it can't be divided by.
    if (cManualProg.selected && item.maxFrameT) hsProg.value = (hsProg.max * item.curFrameT) / item.maxFrameT;
    this._tellProgress();
  }

  switchBlend(): void {
    if (this._anim) this._anim.blendMode = this._ui.chkBlendModeAdd.selected ? 'add' : 'normal';
  }

  resetColour(): void {
    for (const colour of Object.keys(colours) as Colour[]) this._slider(colour).value = 0;
  }

  showSkins(isShown: boolean): void {
    this._ui.boxModelEditor.visible = isShown;
  }

  changeSkin(): void {
    this._anim?.showSkin(this._ui.inputSkin.text);
  }

  changeSlotSkin(): void {
    this._anim?.showSlotSkin(this._ui.inputSlot.text, this._ui.inputSlotSkin.text);
  }

  private _loaded(): void {
    const motions = this._anim?.template?.motions ?? [];
    this._ui.listMotions.array = motions.map(({ name }) => ({ labName: name }));
    // Prefers idle, else takes the first motion; an item without motions plays nothing.
    const first = motions.find(({ name }) => name === 'idle') ?? motions[0];
    if (first) this._play(this._motionName || first.name);
  }

  private _play(motion: string): void {
    const { cManualProg, chkBlendModeAdd, hsProg, labProg } = this._ui;
    const item = this._anim;
    if (!item) return;
    this._motionName = motion;
    cManualProg.selected = false;
    // A hold left from before would freeze the new motion, so both the checkbox and the pause are
    // lifted first.
    item.setExtPause(false);
    item.changeMotion(motion, true, true);
    hsProg.value = 0;
    labProg.text = '';
    if (item instanceof SkEffect && item.cfgTpl) {
      // The effect's own config decides the blending here and overrides what the checkbox said.
      chkBlendModeAdd.selected = item.cfgTpl.addBlend === 1;
      this.switchBlend();
    }
    this.checkAniLabel();
  }

  /** A mark for each event of the motion, where it lies on the way. */
  private checkAniLabel(): void {
    const { boxLabel } = this._ui;
    this._clearMarks();
    const motion = this._anim?.template?.motions.find(({ name }) => name === this._motionName);
    for (const { name, time } of motion?.events ?? []) {
      const mark = scenes.build(this._mark);
      mark.dataSource = { labName: name, labTime: `${Math.round(time)}` };
      // With a box 400 wide, an event at 250 of a motion of 1000 ms is marked at x 100.
      mark.x = (boxLabel.width * time) / motion!.duration;
      for (const label of mark.children) label.on('click', this, () => this._holdAt(time));
      boxLabel.addChild(mark);
    }
  }

  private _clearMarks(): void {
    // Goes over a copy, since destroying a mark takes it out of children during the loop.
    for (const mark of [...this._ui.boxLabel.children]) mark.destroy();
  }

  private _holdAt(time: number): void {
    const { cManualProg, hsProg } = this._ui;
    cManualProg.selected = true;
    // The reverse of the sum in _scrub; the 1 keeps a missing or zero length from being a divisor.
    hsProg.value = (time / (this._anim?.maxFrameT || 1)) * hsProg.max;
    this._seek(time);
  }

  private _scrub(): void {
    const { cManualProg, hsProg } = this._ui;
    // Without the hold, moving the slider does nothing. Held, 30 of 100 on a motion of 2000 ms
    // seeks 600.
    if (cManualProg.selected && this._anim) this._seek((hsProg.value / hsProg.max) * this._anim.maxFrameT);
  }

  /**
   * Starts the motion afresh, moves it to the time and then pauses it. The order matters: run is
   * read right after play has succeeded, and a pause set earlier could be undone by the start.
   */
  private _seek(time: number): void {
    const item = this._anim;
    if (!item?.play(this._motionName, true, true)) return;
    // Not as its start: it would loop the rest alone.
    item.run!.position = time;
    item.setExtPause(true);
    this._tellProgress();
  }

  private _tellProgress(): void {
    // Without an item this reads 0/0.
    const { curFrameT = 0, maxFrameT = 0 } = this._anim ?? {};
    this._ui.labProg.text = `${Math.round(curFrameT)}/${Math.round(maxFrameT)}`;
  }

  private _place(): void {
    const { iXOff, iYOff } = this._ui;
    if (this._anim) Object.assign(this._anim, { x: Number(iXOff.text) || 0, y: Number(iYOff.text) || 0 });
  }

  private _slider(colour: Colour): Slider {
    return this._ui[colours[colour][0]];
  }

  private _colour(colour: Colour): void {
    const [, label, word] = colours[colour];
    const { value } = this._slider(colour);
    // The label follows the slider even when no item is loaded.
    this._ui[label].text = `${word} ${value}`;
    if (!this._anim) return;
    this._anim[colour] = value;
    this._anim.adjustColor();
  }
}
