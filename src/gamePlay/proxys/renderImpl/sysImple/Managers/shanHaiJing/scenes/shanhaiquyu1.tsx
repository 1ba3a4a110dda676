import { Button, PlacedDialog, place } from '#kit';
import rewardCell from '#scenes/rewardCell';
import { explored } from './_parts';

/** An area and what it gives. */
export default (
  <PlacedDialog width={680} height={830} title="区域">
    <picture var="imgArea" {...place(70, 96, 130, 130)} />
    <label var="labName" {...place(224, 110, 380, 50)} size="title" brush />
    <label {...place(224, 168, 80, 36)} tone="soft" text="已探索" />
    <label var="labCompleteProgress" {...place(300, 168, 200, 36)} size="name" bold tone="notice" />
    <list var="listEvent" cell={explored} columns={1} rows={3} gapY={10} {...place(70, 246, 540, 242)} />
    <label {...place(70, 504, 400, 32)} tone="soft" text="走遍此地可得" />
    <list var="listRwd" cell={rewardCell} columns={5} rows={1} gapX={14} {...place(70, 544, 540, 88)} />
    <Button var="btnGet" kind="gold" label="领取" {...place(230, 670, 220, 80)} dot="imgGetRewardTip" />
  </PlacedDialog>
);
