import { PlacedDialog, place } from '#kit';

/** The rules of the jade box, and its odds. */
export default (
  <PlacedDialog title="玉匣的规矩" width={640} height={760}>
    <panel var="pOppo" {...place(60, 100, 520, 570)} scroll="vertical">
      <richText var="htmlDesc" {...place(0, 0, 510, 100)} />
      <label var="labOppo" {...place(0, 120, 510, 34)} size="name" bold tone="notice" text="每次摇出的机会" />
      <richText var="htmlOppo" {...place(0, 160, 510, 100)} />
    </panel>
    <picture var="imgArrow" skin="arrow-down" {...place(302, 680, 36, 36)} />
  </PlacedDialog>
);
