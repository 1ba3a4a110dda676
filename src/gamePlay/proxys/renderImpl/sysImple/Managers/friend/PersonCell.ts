/*
 * Draws a player's portrait, name, level and power, and leaves the rest to subclasses. Setting
 * `dataSource` writes the common parts and then calls `_show`; `onAwake` wires the buttons that
 * `_buttons` names, and their clicks end in `_press`.
 */
import { Box } from '#engine';
import type { TextName } from '#game';
import { FeatureTool, MyLogicData, StrTools, SysRef, Texts } from '#game';
import type { stRelationInfo } from '#netData';

export type PersonButton = Extract<keyof PersonCell['nodes'], `btn${string}`>;

/** Another player in a list: who they are, and one thing to do about them. */
export class PersonCell extends Box<stRelationInfo> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.head.on('click', this, this._showCard);
    // Names are read once, here: a button that `_buttons` gives only later gets no handler.
    for (const button of this._buttons) this.nodes[button]?.on('click', this, () => this._press(button));
  }

  /**
   * Stands beside the setter because an accessor overridden with a setter alone would read as
   * undefined.
   */
  override get dataSource(): stRelationInfo {
    return super.dataSource!;
  }
  override set dataSource(person: stRelationInfo) {
    super.dataSource = person;
    // Without a person the old texts stay and `_show` isn't called.
    if (!person) return;
    const { dwFightScore, dwLevel, headFrameId, headId, szName } = person;
    const head = this.nodes.head;
    FeatureTool.setPortrait(head.nodes.imgPort, head.nodes.imgBorder, headId, headFrameId);
    this._write('labLev', `${dwLevel}级`);
    this.nodes.labName.text = StrTools.asWritten(szName);
    this._write('labCP', StrTools.getLocalText(Texts.POWER, [StrTools.getCurrencyStr(Number(dwFightScore))]));
    this._show(person);
  }

  /** The names of its buttons. */
  protected get _buttons(): readonly PersonButton[] {
    return [];
  }

  /** What this kind of list shows besides. */
  protected _show(_person: stRelationInfo): void {}

  protected _press(_button: PersonButton): void {}

  protected _write(name: TextName<PersonCell['nodes']>, text: string, color?: string): void {
    const label = this.nodes[name];
    if (!label) return;
    label.text = text;
    if (color) label.color = color;
  }

  private _showCard(): void {
    const { dwOnlyId, szName } = this.dataSource;
    // Ids are compared as text, so a number and a string of the same digits match.
    if (szName && `${dwOnlyId}` !== `${MyLogicData.roleOnlyId}`) SysRef.othersManager.reqTargetInfo(dwOnlyId);
  }
}
