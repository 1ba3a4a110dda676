import { Button, PlacedDialog, place } from '#kit';
import rewardCell from '#scenes/rewardCell';

/** Somebody has questions. */
export default (
  <PlacedDialog width={660} height={620} title="问答">
    <picture skin="icon/large_scroll_66718114.webp" {...place(250, 92, 160, 160)} />
    <label var="labDesc" {...place(70, 268, 520, 70)} size="name" bold wrap textAlign="center" />
    <label
      {...place(70, 340, 520, 30)}
      size="second"
      tone="soft"
      textAlign="center"
      text="三道题，每题30秒，全答对才算数"
    />
    <list
      var="listRwd"
      cell={rewardCell}
      columns={4}
      rows={1}
      centred
      gapX={14}
      centerX={0}
      y={386}
      width={394}
      height={88}
    />
    <Button var="btnGo" label="请出题" {...place(220, 500, 220, 80)} />
  </PlacedDialog>
);
