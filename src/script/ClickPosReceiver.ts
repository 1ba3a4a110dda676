import { Component, onReset, report } from '#engine';

/** Where something was clicked, on the stage, and what it shows. */
export interface ClickPos {
  readonly x: number;
  readonly y: number;
  readonly data: unknown;
}

type Handler = (click: ClickPos) => void;

/** Hears of clicks on nodes that its panel doesn't own, by the name that their `ClickPosSender` gives. */
export class ClickPosReceiver extends Component {
  private static readonly _handlers = new Map<string, readonly Handler[]>();
  _eventName = '';
  private readonly _own: Handler = (click) => this.onRecvClick(click);

  static reset(): void {
    ClickPosReceiver._handlers.clear();
  }

  static push(name: string, handler: Handler): void {
    ClickPosReceiver._handlers.set(name, [...ClickPosReceiver._of(name), handler]);
  }

  /** Runs before the others. */
  static unshift(name: string, handler: Handler): void {
    ClickPosReceiver._handlers.set(name, [handler, ...ClickPosReceiver._of(name)]);
  }

  static dispatch(name: string, click: ClickPos): void {
    for (const handler of ClickPosReceiver._of(name))
      try {
        handler(click);
      } catch (error) {
        report(`A receiver of clicks "${name}" failed`, error);
      }
  }

  onRecvClick(click: ClickPos): void {}

  protected override onAwake(): void {
    if (this._eventName) ClickPosReceiver.push(this._eventName, this._own);
  }

  protected override onDestroy(): void {
    const left = ClickPosReceiver._of(this._eventName).filter((handler) => handler !== this._own);
    ClickPosReceiver._handlers.set(this._eventName, left);
  }

  private static _of(name: string): readonly Handler[] {
    return ClickPosReceiver._handlers.get(name) ?? [];
  }
}

onReset(() => ClickPosReceiver.reset());
