import type { Label } from '#engine';
import { Box } from '#engine';
import { PluginManager } from './PluginManager';
import type { PluginTpl } from './PluginTpl';

/** Half the way from one action to the other. */
const LINE = 39;

const isNone = (script: string): boolean => script === '0' || script === ' ' || script === '';

/** A row of the assistant: one or two actions, each with its button. */
export class PluginBox extends Box<PluginTpl> {
  protected override onAwake(): void {
    this.nodes.ok.on('click', this, () => this._use(false));
    this.nodes.over.on('click', this, () => this._use(true));
  }

  override set dataSource(row: PluginTpl) {
    super.dataSource = row;
    this.nodes.dayname.text = row.name;
    const isAlone = isNone(row.script1) || isNone(row.script2);
    this._show(this.nodes.script1, 'ok', row.script1, isAlone ? 0 : -LINE);
    this._show(this.nodes.script2, 'over', row.script2, isAlone ? 0 : LINE);
  }

  /** `line` is how far it stands below the middle. */
  private _show(text: Label, button: 'ok' | 'over', script: string, line: number): void {
    const click = this.nodes[button];
    text.text = script;
    text.visible = click.visible = !isNone(script);
    text.centerY = click.centerY = line;
  }

  private _use(all: boolean): void {
    PluginManager.getMe().sendRequest(this.dataSource.id, all);
  }
}
