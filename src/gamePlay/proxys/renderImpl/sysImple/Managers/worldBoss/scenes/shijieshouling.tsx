/*
 * Lays out the boss's page: the figure with its name sign on the stage, two facts at the top left,
 * and rewards, tries and buttons in a strip at the foot. The `var` names are what WorldBossAct
 * reaches through `_ui`, so a rename has to be made in both places. Labels without a `text` get
 * theirs in its renderPanel.
 */
import { ModelBox } from '#classes';
import { Button, LotteryStage, place, RoundButton, signedLoot, whole } from '#kit';

/**
 * A caption and its value in one row; `name` becomes the `var` of the value alone. Rows at 14 and
 * 50, each 32 high, leave a gap of 4 and end at 82, inside the dark card of 92.
 */
const Fact = ({ name, words, y }: { name: string; words: string; y: number }) => (
  <box {...place(16, y, 240, 32)}>
    <label {...place(0, 2, 110, 28)} size="second" tone="soft" text={words} />
    <label var={name} {...place(110, 0, 130, 32)} bold tone="notice" textAlign="right" />
  </box>
);

/** The boss of the world. */
export default (
  <LotteryStage
    art="ui/arena/bossMere.webp"
    artAt={place(-36, -150, 750, 1334)}
    living={
      <>
        <box var="boxModel" {...place(339, 664, 1, 1)}>
          <ModelBox flip wide={480} high={430} />
        </box>
        <picture skin="sign" {...place(199, 690, 280, 56)}>
          <label var="labBoss" {...whole} size="head" brush tone="title" textAlign="center" />
        </picture>
      </>
    }
  >
    <box {...place(20, 84, 272, 92)}>
      <picture skin="card-dark" {...whole} alpha={0.8} />
      <Fact name="labBest" words="最重一战" y={14} />
      <Fact name="labScore" words="讨伐积分" y={50} />
    </box>
    <RoundButton var="btnFmt" picture="nav-hero" label="阵容" x={574} y={90} />
    <box left={0} right={0} bottom={0} height={250} mouseThrough>
      <picture skin="shade-foot" {...whole} />
      <list var="listItem" {...place(82, -20, 514, 116)} columns={5} gapX={21} cell={signedLoot} />
      <label {...place(30, 118, 150, 32)} textAlign="right" text="今日还可挑战" />
      <label var="labLeft" {...place(190, 114, 50, 38)} size="name" bold tone="notice" />
      <label {...place(356, 118, 150, 32)} tone="soft" textAlign="right" text="还可购买" />
      <label var="labBuys" {...place(516, 114, 50, 38)} size="name" bold />
      <Button var="btnBuy" skin="btn-plus" {...place(570, 98, 64, 64)} />
      <Button var="btnBattle" x={189} y={168} width={300} label="讨伐" />
    </box>
  </LotteryStage>
);
