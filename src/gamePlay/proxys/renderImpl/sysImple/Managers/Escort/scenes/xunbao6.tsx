import { PlacedDialog, place } from '#kit';

/** What has happened to the player's convoys, and to those of others because of them. */
export default (
  <PlacedDialog title="商路见闻" width={720} height={960}>
    <panel var="htmlRec" {...place(64, 104, 592, 780)} scroll="vertical">
      <vBox var="_box" x={0} y={0} width={592} space={25} />
    </panel>
    <richText var="htmlStr" {...place(64, 104, 592, 30)} visible={false} />
    <label var="underline" bgColor="#DEC580" {...place(64, 104, 592, 2)} visible={false} />
    <box var="imgBg" {...place(64, 106, 592, 320)} mouseEnabled={false}>
      <picture skin="ui/common/emptyCat.webp" {...place(86, 0, 420, 252)} />
      <label {...place(0, 276, 592, 36)} size="name" tone="soft" textAlign="center" text="一路太平，没有什么可说的" />
    </box>
  </PlacedDialog>
);
