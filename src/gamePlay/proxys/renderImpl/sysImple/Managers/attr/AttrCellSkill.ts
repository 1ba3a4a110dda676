/*
 * Shows a hero card with the name, level and description of its bond skill, looked up anew
 * whenever a card is assigned. A skill that isn't found leaves the texts empty.
 */
import { Box, create, RichText } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { SkillTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/SkillTpl';
import type { Card } from '../card/cardBase/Card';

const SIZE = 24;

/** A hero's bond skill. */
export class AttrCellSkill extends Box<Card> {
  private _text: RichText | null = null;

  override set dataSource(card: Card) {
    super.dataSource = card;
    if (!card) return;
    this.nodes.card.dataSource = { dwBaseId: 0, dwCount: 1, card };
    // Id and level are joined by an underscore: "1203_2" asks for skill 1203 at level 2.
    const [id, level] = card.Tpl.jibanSkill.split('_').map(Number);
    const skill = SkillTpl.queryByIDNLevel(id, level);
    this.nodes.labName.text = skill?.name ?? '';
    this.nodes.labLv.text = skill ? `Lv.${skill.level}` : '';
    this._describe(StrTools.formatHTML(skill?.effDesc ?? '', '#EDEEF0', SIZE));
  }

  private _describe(markup: string): void {
    const pane = this.nodes.panelHtml;
    const room = this.nodes.labDesc;
    room.visible = false;
    // A cell may be given another card, and the former description would otherwise stay beneath
    // the new one.
    this._text?.destroy();
    const html = create(RichText, { width: room.width, fontSize: SIZE, leading: 6 });
    html.innerHTML = markup;
    html.height = html.textHeight;
    this._text = pane.addChild(html);
  }
}
