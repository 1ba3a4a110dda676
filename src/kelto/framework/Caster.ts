type Handler<E> = (event: E) => void;

/** Listeners in the order added, each with one handler. */
export class Caster<E> {
  private readonly _handlers = new Map<object, Handler<E>>();

  /** Adding a listener again moves it to the end. */
  addListener(listener: object, handle: Handler<E>): void {
    this._handlers.delete(listener);
    this._handlers.set(listener, handle);
  }

  removeListener(listener: object): void {
    this._handlers.delete(listener);
  }

  dispatch(event: E): void {
    for (const [listener, handle] of [...this._handlers]) handle.call(listener, event);
  }
}
