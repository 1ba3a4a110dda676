import { Component, TextSprite } from '#engine';

/** A heading that shows only while the text behind it says something. */
export class WithValue extends Component<TextSprite> {
  protected override onFrame(): void {
    const { owner } = this;
    const beside = owner.parent?.children ?? [];
    const value = beside.slice(beside.indexOf(owner) + 1).find((node) => node instanceof TextSprite);
    owner.visible = !!value?.visible && value.textWidth > 0;
  }
}
