import { Box } from '#engine';

/** A row of a picker for line-ups: who it is, what it does, and buttons to take it along or leave it behind. */
export abstract class TakenRow<E = unknown> extends Box<E> {
  protected static readonly LINE_H = 30;

  protected override onAwake(): void {
    super.onAwake();
    this.nodes.act.on('click', this, this.onActClick);
    this.nodes.drop.on('click', this, this.onDropClick);
    this.nodes.tip.on('click', this, this.onTipClick);
  }

  override get dataSource(): E | null {
    return super.dataSource;
  }
  override set dataSource(entry: E | null) {
    super.dataSource = entry;
    if (!entry) return;
    this.nodes.labName.text = this.getName();
    this.nodes.labLev.text = this.getLev();
    const desc = this.nodes.pDesc.nodes.desc;
    desc.leading = TakenRow.LINE_H - desc.fontSize;
    desc.innerHTML = this.getSkill(entry);
    this.render(entry);
  }

  protected abstract getName(): string;
  protected abstract getLev(): string;
  protected abstract getSkill(entry: E): string;
  /** Its picture, and which buttons it offers. */
  protected abstract render(entry: E): void;
  protected abstract onActClick(): void;
  protected abstract onDropClick(): void;
  protected abstract onTipClick(): void;
}
