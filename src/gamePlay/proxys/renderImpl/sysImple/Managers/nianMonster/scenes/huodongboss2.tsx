/*
 * Lays out the dialog of damage tiers: the total on top, a scrolling list of tiers and one button
 * that claims them all. Each row carries its own piece of a vertical track, and the pieces join
 * into one line because the list leaves no gap between rows. Named nodes are what the cell's class
 * finds its parts by, so names and layout have to change together.
 */
import { NianMonsterDamageBox, ViewSwitcher } from '#classes';
import { Button, Claimed, PlacedDialog, place, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

const ROW = 136;
/**
 * Half of ROW: the upper bar covers 0 to 68 and the lower one 68 to 136, so both must change with
 * the row's height.
 */
const HALF = 68;
/**
 * The bars are 12 wide, so their middle lies at 74, as does that of the pill: 8 + 132 / 2.
 */
const SPINE = 68;
const TRACK = '#D5C49C';
const FILLED = '#2CB48B';
const bar = (name: string, y: number, colour: string) => (
  <label name={name} bgColor={colour} {...place(SPINE, y, 12, HALF)} text="" />
);

/**
 * Order matters, as later nodes are painted over earlier ones: the fillings cover the tracks, and
 * the pill with its number covers both. The three states of getBox share the same place, so only
 * one of them should be visible at a time.
 */
const tier = (
  <NianMonsterDamageBox width={580} height={ROW}>
    <picture skin="row" left={144} right={0} top={6} bottom={6} />
    {bar('imgUpBg', 0, TRACK)}
    {bar('imgDownBg', HALF, TRACK)}
    {bar('imgUpProg', 0, FILLED)}
    {bar('imgDownProg', HALF, FILLED)}
    <box name="shanghaiBox" {...place(8, 46, 132, 44)}>
      <picture skin="pill" {...whole} />
    </box>
    <picture name="imgAv" skin="pill-lit" {...place(8, 46, 132, 44)} />
    <label name="labPro" {...place(8, 46, 132, 44)} ground="ink" bold textAlign="center" />
    <list name="listRwd" cell={rewardCell} columns={3} rows={1} gapX={8} {...place(158, 24, 280, 88)} />
    <box name="getBox" {...place(448, 32, 122, 72)} mouseEnabled>
      <ViewSwitcher />
      <Claimed name="hasGet" {...whole} />
      <picture name="canGet" skin="btn-gold-s" {...whole}>
        <label {...whole} size="name" bold color="#4B2E1D" textAlign="center" text="领取" />
        <picture skin="red-dot" right={-6} top={-6} />
      </picture>
      <label name="notGet" {...whole} size="second" tone="soft" textAlign="center" text="还不够响" />
    </box>
  </NianMonsterDamageBox>
);

/** What all the noise has brought. */
export default (
  <PlacedDialog titleVar="labTitle" title="惊兽之礼" width={700} height={1040}>
    <label {...place(60, 100, 150, 36)} tone="soft" text="累计伤害" />
    <label var="labDamage" {...place(180, 96, 300, 44)} size="head" bold tone="gain" />
    <list var="listDamage" cell={tier} scroll="vertical" gapY={0} x={60} width={580} top={150} bottom={160} />
    <Button var="btnReset" centerX={0} bottom={62} width={260} label="全部领取" />
  </PlacedDialog>
);
