import { Actions, Amount, Button, GrowingDialog } from '#kit';
import { Returns } from '#scenes/_returns';

/** What a hero gives back, before it does. */
export default (
  <GrowingDialog title="英雄重生" titleVar="bflTitle">
    <box x={85} width={470} height={34}>
      <label var="labDesc" width={470} height={34} textAlign="center" text="重生后英雄回到1级，并返还以下材料" />
      <Button var="btnClose" skin="btn-close" right={-72} top={-96} />
    </box>
    <Returns />
    <richText var="htmlDesc" x={85} width={470} height={34} textAlign="center" />
    <box var="boxCost" x={240} width={160} height={48} mouseEnabled>
      <hBox centerX={0} centerY={0} space={8}>
        <label tone="soft" height={36} text="花费" />
        <Amount var="labCost" size="name" text="0" />
      </hBox>
    </box>
    <Actions x={85} width={470}>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnDone" label="重生" />
    </Actions>
  </GrowingDialog>
);
