import type { Picture, Sprite } from '#engine';
import { LoaderTask } from '#src/game/resource/loader/impl/LoaderTask';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import { CretType } from '#src/gamePlay/proxys/logicImpl/types/CretType';
import { CombatTween } from '#src/simAPI/CombatTween';
import type { zhandouUI } from '#views';
import { CombatConst } from '../CombatConst';
import { beautyHead } from '../neighbours';
import type { CombatFieldBase } from './CombatFieldBase';

/** Ms in which it comes. */
const COME = 200;
/** Ms for which it stays. */
const STAY = 1300;
/** Ms in which it goes. */
const GO = 200;

/** The names of skills, across the field. */
export class SkillBanners {
  constructor(
    private readonly _field: CombatFieldBase,
    private readonly _ui: zhandouUI,
  ) {}

  flyWord(tmpid: number, wordRes: string, guardianWord: string): void {
    const info = this._field.chlgInfo;
    if (!info || !wordRes || wordRes === '0') return;
    if (CombatConst.isBeauty(info, tmpid)) this._showBeauty(tmpid, wordRes);
    else if (CombatConst.isGuardian(info, tmpid)) {
      if (guardianWord) this.skillWordTween(CombatConst.isRightGuardian(info, tmpid), wordRes, guardianWord);
    } else {
      const slot = this._field.getCombatStage(tmpid);
      const row = CretType.getTpl(this._field.getCardObj(tmpid)?.cardid ?? 0);
      if (slot) this.skillWordTween(slot.isFoe, wordRes, (row as { skillPort?: string } | null)?.skillPort ?? '');
    }
  }

  skillWordTween(isFoe: boolean, wordRes: string, skillPort: string): void {
    const { _ui } = this;
    const [box, name, port] = isFoe
      ? [_ui.boxFoeCast, _ui.imgFoeCastName, _ui.imgFoeCastPort]
      : [_ui.boxMyCast, _ui.imgMyCastName, _ui.imgMyCastPort];
    for (const slot of this._field.tarStages) slot.hideName();
    this._show(name, wordRes);
    port.resID = skillPort && `${skillPort}.png`;
    const away = { centerX: isFoe ? 315 : -315, alpha: 0 };
    this.clean();
    Object.assign(box, { visible: true, ...away });
    CombatTween.to(box, { centerX: 0, alpha: 1 }, COME, {
      complete: () => CombatTween.to(box, away, GO, { delay: STAY, complete: () => hide(box) }),
    });
  }

  clean(): void {
    const { boxMyCast, boxFoeCast, boxBeautyCast } = this._ui;
    for (const box of [boxMyCast, boxFoeCast, boxBeautyCast]) hide(box);
  }

  /** The field has closed. */
  free(): void {
    LoaderTask.letGo(this);
  }

  private _show(picture: Picture, wordRes: string): void {
    const file = wordRes.endsWith('.png') ? wordRes : `${wordRes}.png`;
    const url = ResUrls.getMe().getFullResUrl('icon', file) ?? '';
    picture.skin = url;
    // In a battle each comes again soon.
    if (url) LoaderTask.addRefOnceByUrl(this, url);
  }

  private _showBeauty(tmpid: number, wordRes: string): void {
    const { boxBeautyCast, imgBeautySkill, imgBeautyPort } = this._ui;
    const info = this._field.chlgInfo!;
    this._show(imgBeautySkill, wordRes);
    imgBeautyPort.resID = beautyHead(CombatConst.getBeautyBaseID(info, tmpid));
    this.clean();
    const from = CombatConst.isFoeBeauty(info, tmpid) ? 375 : -375;
    Object.assign(boxBeautyCast, { visible: true, alpha: 1, centerX: from });
    CombatTween.to(boxBeautyCast, { centerX: 0 }, COME);
    CombatTween.to(boxBeautyCast, { alpha: 0 }, GO, { delay: STAY, complete: () => hide(boxBeautyCast) });
  }
}

function hide(box: Sprite): void {
  CombatTween.clearAll(box);
  box.visible = false;
}
