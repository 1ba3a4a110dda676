import { Box, Button, Label } from '#engine';
import { PluginManager } from './PluginManager';
import type { PluginTpl } from './PluginTpl';

const isNone = (script: string): boolean => script === '0' || script === ' ' || script === '';

/** A row of the assistant: one or two actions, each with its button. */
export class PluginBox extends Box<PluginTpl> {
  protected override onAwake(): void {
    this.getChildByName('ok', Button)!.on('click', this, () => this._use(false));
    this.getChildByName('over', Button)!.on('click', this, () => this._use(true));
  }

  override set dataSource(row: PluginTpl) {
    super.dataSource = row;
    this.getChildByName('dayname', Label)!.text = row.name;
    this._show('script1', 'ok', row.script1);
    this._show('script2', 'over', row.script2);
  }

  private _show(label: string, button: string, script: string): void {
    const text = this.getChildByName(label, Label)!;
    text.text = script;
    text.visible = this.getChildByName(button, Button)!.visible = !isNone(script);
  }

  private _use(all: boolean): void {
    PluginManager.getMe().sendRequest(this.dataSource.id, all);
  }
}
