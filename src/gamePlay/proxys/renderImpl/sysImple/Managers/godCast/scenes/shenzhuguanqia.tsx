/*
 * Lays out the dialog of one stage: the two pillars side by side, the conditions for its stars,
 * the prize for the first win, and the buttons for line-up and battle. The round look buttons lie
 * on the dialog and not inside the pillars, each 214 to the right of its pillar's edge.
 */
import { ModelBox } from '#classes';
import { Button, ItemBox, PlacedDialog, place, whole } from '#kit';

/**
 * The lit star covers the empty one, so hiding `star` alone shows a condition as unmet. Three rows
 * of 40 and two gaps of 4 make the list's 128.
 */
const condition = (
  <box width={560} height={40}>
    <picture skin="star-empty" {...place(0, 2, 34, 34)} />
    <picture name="star" skin="star" {...place(0, 2, 34, 34)} />
    <label name="desc" {...place(48, 4, 500, 32)} />
  </box>
);

/**
 * Five of these and four gaps of 12 fill the list's width of 498.
 */
const gift = (
  <box width={90} height={90}>
    <ItemBox name="ctn" side={90} />
  </box>
);

/**
 * `side` becomes part of each `var`, such as `leftName`, `leftModel` and `leftCp`, so the two
 * calls never clash.
 */
const pillar = (side: 'left' | 'right', x: number, name: string) => (
  <box {...place(x, 134, 270, 300)} mouseThrough>
    <picture skin="card" {...whole} />
    <label var={`${side}Name`} {...place(16, 12, 90, 32)} size="name" bold text={name} />
    <box var={`${side}Model`} x={135} y={238} width={1} height={1} scaleX={0.85} scaleY={0.85}>
      <ModelBox flip={side === 'right'} />
    </box>
    <hBox centerX={0} y={250} height={30} space={8}>
      <label height={30} size="second" tone="soft" text="战力" />
      <label var={`${side}Cp`} height={30} bold />
    </hBox>
  </box>
);

/** A stage of both pillars, before its battles. */
export default (
  <PlacedDialog width={700} height={900} title="守柱">
    <label var="labStage" {...place(60, 90, 580, 36)} size="name" bold textAlign="center" />
    {pillar('left', 70, '左柱')}
    {pillar('right', 360, '右柱')}
    <Button var="btnLookLeft" skin="btn-round" {...place(284, 140, 52, 52)}>
      <picture skin="entry-lineup" {...place(8, 8, 36, 36)} />
    </Button>
    <Button var="btnLookRight" skin="btn-round" {...place(574, 140, 52, 52)}>
      <picture skin="entry-lineup" {...place(8, 8, 36, 36)} />
    </Button>
    <list var="listDesc" cell={condition} rows={3} gapY={4} {...place(70, 452, 560, 128)} />
    <label {...place(70, 598, 560, 32)} size="name" bold textAlign="center" text="首通奖励" />
    <list centred var="listRwd" cell={gift} columns={5} rows={1} gapX={12} {...place(101, 640, 498, 90)} />
    <Button var="btnFormat" kind="neutral" x={100} y={762} width={220} label="布阵" />
    <Button var="btnCha" x={380} y={762} width={220} label="挑战" />
  </PlacedDialog>
);
