/*
 * Lays circles and figures over a running pass and lets two clash values be changed while it runs.
 * `clicked` handles the buttons, and `update` redraws from the field it is given, but does nothing
 * while the display is off. The two values are written to the shared `MGKnifeEnum`, so they aren't
 * bound to one field.
 */
import { Sprite, stage } from '#engine';
import { SysRef } from '#game';
import { Framework } from '#src/kelto/framework/Framework';
import type { pindaoUI } from '#views';
import type { KnifeField } from './KnifeField';
import { MGKnifeEnum } from './MGKnifeEnum';
import { MGKnifeNpc } from './MGKnifeNpc';

const MANY = 100;
const BODY = '#052680';
const PICK = '#07bae6';
const FIGHT = '#e69807';
const WARN = '#e40505';

/** Shows developers what touches whom, and lets them change how clashes feel. */
export class KnifeDebug {
  private readonly _lines = new Sprite();
  private _isShowAssist = false;

  constructor(private readonly _ui: pindaoUI) {
    _ui.btnLine.visible = Framework.getMe().isDebug;
    _ui.boxDebug.visible = false;
    _ui.boxMap.addChild(this._lines);
    _ui.inText1.text = `${MGKnifeEnum.BACKWAY}`;
    _ui.intext2.text = `${MGKnifeEnum.DELAY_FRAME}`;
  }

  /**
   * Without a field only the knife button has no effect; the others work on the display or on
   * `MGKnifeEnum`. Text that isn't a number counts as 0, and with a `BACKWAY` of 0 a struck
   * character stands still for its retreat frames.
   */
  clicked(button: Sprite, field: KnifeField | null): void {
    const { btnAddKnife, btnBackWay, btnDelayF, btnLine, inText1, intext2 } = this._ui;
    if (button === btnLine) this.showAssist(!this._isShowAssist);
    else if (button === btnAddKnife) field?.player.addKnife(MANY);
    else if (button === btnBackWay) MGKnifeEnum.BACKWAY = Number(inText1.text) || 0;
    else if (button === btnDelayF) MGKnifeEnum.DELAY_FRAME = Number(intext2.text) || 0;
  }

  showAssist(on: boolean): void {
    this._isShowAssist = on;
    this._ui.boxDebug.visible = on;
    // `update` stops drawing once this is off, so the last circles must be wiped here.
    this._lines.graphics.clear();
  }

  update(field: KnifeField): void {
    if (!this._isShowAssist) return;
    this._drawLine(field);
    const { _ui } = this;
    const { characters, items, killBossNum, killNpcNum, left, now, passTpl, player } = field;
    // Those still falling are counted too, until they are removed from the field.
    const countOf = (label: string): number => characters.filter(({ collider }) => collider.label === label).length;
    const seconds = Math.floor(now / 1000);
    const fighters = countOf('fightNpc');
    _ui.labPassId.text = `当前关卡id：${passTpl.id} 设备像素比：${stage.pixelRatio}`;
    _ui.time.text = `关卡时长：${Math.floor(seconds / 60)}分${seconds % 60}秒`;
    _ui.killFightNpc.text = `剩余战斗npc: ${left} 存活npc: ${fighters} 已击杀战斗npc：${killNpcNum}`;
    _ui.labPoint.text = `x: ${Math.floor(player.x)} y: ${Math.floor(player.y)} 得分 ${SysRef.mgKnifeMain.killIntegral}`;
    _ui.labdebugInfo.text =
      `当前场上战斗npc数量：${fighters} 非战斗npc数量：${countOf('ordinaryNpc')} 静态物品数量: ${countOf('staticItem')} ` +
      `交换物件数量: ${items.length} boss数量：${countOf('bossNpc')} 已击杀boss：${killBossNum}`;
  }

  private _drawLine({ characters, items, player }: KnifeField): void {
    const { graphics } = this._lines;
    // Drawn shapes pile up, so the circles of the last update go first.
    graphics.clear();
    for (const character of [player, ...characters]) {
      const { collider, fightR, pickR, x, y } = character;
      const warning = character instanceof MGKnifeNpc ? character.warningR : 0;
      // A radius of 0 is skipped: a ring whose knives touch one by one has no fight circle, and
      // its knives aren't drawn.
      for (const [radius, colour] of [
        [collider.radius, BODY],
        [pickR.radius, PICK],
        [fightR.radius, FIGHT],
        [warning, WARN],
      ] as const)
        if (radius) graphics.strokeCircle(x, y, radius, colour, 2);
    }
    for (const { collider, x, y } of items) graphics.strokeCircle(x, y, collider.radius, BODY, 2);
  }
}
