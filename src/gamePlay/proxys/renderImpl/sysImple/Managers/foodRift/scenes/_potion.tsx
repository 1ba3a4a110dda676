import type { Common } from '#kit';
import { Actions, Button, PlacedDialog, place } from '#kit';

interface Props extends Common {
  title: string;
  /** What its main button does. */
  use: string;
}

/** A potion, what it does, and for whom. */
export const PotionSheet = ({ children, title, use }: Props) => (
  <PlacedDialog width={690} height={640} title={title}>
    <picture skin="card" {...place(60, 96, 570, 170)} />
    <picture skin="cell-blue" {...place(78, 118, 120, 120)}>
      <picture var="imgPotion" {...place(12, 12, 96, 96)} />
    </picture>
    <label var="labName" {...place(218, 110, 390, 36)} size="name" bold />
    <richText var="htmlDesc" {...place(218, 148, 396, 112)} size="second" wrap />
    {children}
    <Actions x={60} y={516} width={570} height={80}>
      <Button var="btnCancel" kind="neutral" label="先不用" />
      <Button var="btnConfirm" label={use} />
    </Actions>
  </PlacedDialog>
);

export const Nobody = ({ name, text }: { name: string; text: string }) => (
  <label var={name} {...place(60, 360, 570, 40)} tone="off" textAlign="center" text={text} visible={false} />
);
