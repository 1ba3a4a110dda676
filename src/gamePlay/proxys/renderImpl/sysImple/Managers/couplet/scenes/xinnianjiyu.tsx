import { Button, Lead, PlacedDialog, whole } from '#kit';

/** A night sky over the fen, full of wishes. */
export default (
  <PlacedDialog width={690} height={870} title="新岁寄语">
    <box x={60} y={96} width={570} height={560} ground="ink">
      <panel {...whole} mouseThrough>
        <picture skin="ui/fest/lanternMere.webp" x={-50} y={0} width={670} height={947} />
      </panel>
      <box var="boxSky" width={570} height={420} />
    </box>
    <label bgColor="#F7F0D6" x={60} y={664} width={450} height={44} text="" />
    <Lead x={60} y={670} width={120} height={32} tone="soft" textAlign="right" text="剩余" />
    <label var="labTickAct" x={190} y={670} width={300} height={32} bold />
    <textInput
      var="textWish"
      skin="field"
      x={60}
      y={712}
      width={400}
      height={72}
      prompt="写一句新岁寄语"
      maxChars={20}
    />
    <Button var="btnSend" small x={476} y={712} label="寄出" />
  </PlacedDialog>
);
