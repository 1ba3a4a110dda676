/*
 * Lays out the view before a fight: the foes above, the player's own line-up below, then the
 * rewards and the buttons. Both sides come from one component and share one list layout, so their
 * heroes stand in matching columns.
 */
import { HExpdHeroCell, HExpdTargetCell } from '#classes';
import type { Common } from '#kit';
import { Button, Choice, HeroLife, ItemBox, PlacedDialog, place, whole } from '#kit';

/**
 * Five of these at 76 with four gaps of 10 fill the 420 of the reward list.
 */
const gift = (
  <box width={76} height={76}>
    <ItemBox name="ctn" side={76} />
  </box>
);

/**
 * The strings passed in are the var names of the labels, not their texts, so they must differ
 * between the two sides. Children come last and are drawn over the card.
 */
const Side = ({ name, power, array, y, children }: Common & { name: string; power: string; array: string }) => (
  <box {...place(60, Number(y), 570, 176)}>
    <picture skin="card" {...whole} />
    <label var={name} {...place(18, 8, 300, 34)} bold />
    <label var={array} {...place(310, 10, 100, 30)} size="second" tone="soft" textAlign="right" />
    <label var={power} {...place(410, 8, 144, 34)} bold tone="notice" textAlign="right" />
    {children}
  </box>
);

/**
 * The negative gap lets the cells overlap a little: six columns in 560 leave about 96 for each,
 * against 93 with no gap.
 */
const six = { columns: 6, rows: 1, gapX: -4, ...place(12, 48, 560, 120) } as const;

/** Who bars the way, and who would go against them. */
export default (
  <PlacedDialog width={690} height={760} title="拦路的人" titleVar="labStageName" titleWidth={360}>
    <Side name="labFoeName" power="labFoeCP" array="boxRightZhenfa" y={92}>
      <list var="listTargets" cell={<HeroLife as={HExpdTargetCell} />} {...six} />
    </Side>
    <Side name="labMyName" power="labMyCP" array="boxLeftZhenfa" y={280}>
      <list var="listMyFmt" cell={<HeroLife as={HExpdHeroCell} />} {...six} />
      <label
        var="labNoFmt"
        {...place(20, 86, 530, 36)}
        tone="off"
        textAlign="center"
        text="还没有布阵"
        visible={false}
      />
    </Side>
    <label {...place(64, 470, 120, 30)} size="second" tone="soft" text="可得" />
    <list var="listRwds" cell={gift} columns={5} rows={1} gapX={10} {...place(64, 506, 420, 76)} />
    <box {...place(480, 508, 160, 72)} mouseThrough>
      <Choice var="checkSkip" label="跳过战斗" />
    </box>
    <Button var="btnFmt" kind="neutral" {...place(115, 622, 220, 80)} label="布阵" />
    <Button var="btnChlg" {...place(355, 622, 220, 80)} label="挑战" />
  </PlacedDialog>
);
