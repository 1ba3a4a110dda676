import { Button, FullList, PlacedDialog, place } from '#kit';
import rewardCell from '#scenes/rewardCell';
import { yieldCell } from './_yield';

/** What the spring has gathered. */
export default (
  <PlacedDialog width={690} height={640} title="地脉之泉">
    <label {...place(64, 96, 160, 36)} tone="soft" text="已经攒了" />
    <label var="labTime" {...place(224, 94, 200, 40)} size="name" bold tone="notice" />
    <FullList
      var="listRwd"
      cell={rewardCell}
      columns={5}
      gapX={18}
      gapY={14}
      {...place(64, 140, 562, 224)}
      empty="泉水刚漫过脚背，再等等"
    />
    <picture var="imgTip" skin="arrow-down" centerX={0} y={338} visible={false} />
    <picture skin="card" {...place(60, 378, 570, 110)} />
    <label {...place(84, 388, 300, 34)} size="second" tone="soft" text="每分钟产出" />
    <list var="listItem" cell={yieldCell} columns={4} rows={1} gapX={12} {...place(84, 432, 520, 36)} />
    <Button var="btnGetRwd" kind="gold" {...place(235, 516, 220, 80)} label="收取" />
  </PlacedDialog>
);
