/*
 * Lays out the draws page: points and countdown on top, tasks and gift at the right, the four
 * slots in the middle, and the price and main button at the bottom. The manager reaches the parts
 * by their var, such as box0 to box3, and QianChouCell reaches those inside a slot by their name,
 * so a rename here needs one there too. In bgBox the children named 1 and 2 are the empty and the
 * filled view that the cell switches between. Card, mirror, tick and claim button start hidden
 * until the cell gets its data.
 */
import { QianChouCell, ViewSwitcher } from '#classes';
import { Broad, Button, Help, LotteryStage, Odds, place, RedDot, RoundButton, whole } from '#kit';
import { HeroCard } from '#scenes/_heroCard';

/**
 * Slots stand in two columns 244 apart, which leaves 34 between them, and in two rows 392 apart.
 * Number 3 lands at x = 62 + 244 = 306 and y = 146 + 392 = 538.
 */
const WIDE = 210;
/**
 * The card alone. A slot is 82 higher, 376 in all, to hold the claim button that begins at 300.
 */
const HIGH = 294;

/** A slot hangs on its thread until it is filled. */
const Slot = ({ number }: { number: number }) => (
  <QianChouCell
    var={`box${number}`}
    x={62 + (number % 2) * 244}
    y={146 + Math.floor(number / 2) * 392}
    width={WIDE}
    height={HIGH + 82}
  >
    <box name="bgBox" {...place(0, 0, WIDE, HIGH)}>
      <ViewSwitcher />
      <box name="1" {...whole}>
        <picture skin="card-dark" {...whole} />
        <picture skin="ui/zhaohuan/bell_3.png" {...place(35, 40, 140, 140)} alpha={0.5} />
        <label
          {...place(0, 196, WIDE, 60)}
          size="big"
          brush
          tone="soft"
          textAlign="center"
          text={['一', '二', '三', '四'][number]}
        />
      </box>
      <box name="2" {...whole} />
    </box>
    <HeroCard name="card" inCell height={HIGH} x={0} y={0} visible={false} />
    <Button name="fdj" skin="btn-round" {...place(WIDE - 58, HIGH - 104, 52, 52)} visible={false}>
      <picture skin="ui/lottery/mirror_3.png" {...place(8, 7, 36, 36)} />
    </Button>
    <picture name="gotBox" skin="check-on" {...place(65, 96, 80, 80)} visible={false} />
    <Button name="getBtn" kind="gold" small x={30} y={HIGH + 6} label="领取" visible={false}>
      <RedDot name="tip" />
    </Button>
  </QianChouCell>
);

/** Under the bell: four slots for ten draws each. */
export default (
  <LotteryStage grows art="ui/zhaohuan/summonFen.webp" artAt={place(-36, -200, 750, 1626)} foot="#0A1E26" dim={0.45}>
    <Help var="btnIntro" {...place(602, 4, 72, 72)} />
    <box var="lastCountBox" {...place(24, 82, 250, 44)}>
      <picture skin="pill" {...whole} />
      <picture skin="icon/ticket_701178.png" {...place(8, 4, 36, 36)} />
      <label var="lastCountLabel" {...place(54, 7, 84, 30)} tone="soft" text="千帖分" />
      <label var="lastCountNum" {...place(140, 7, 100, 30)} bold />
    </box>
    <box var="timeBox" {...place(290, 82, 270, 44)}>
      <picture skin="pill" {...whole} />
      <label var="timeLabel" {...place(20, 7, 100, 30)} tone="soft" />
      <label var="timeNum" {...place(122, 7, 140, 30)} bold tone="notice" />
    </box>
    <RoundButton var="goalBtn" x={574} y={146} picture="ui/shenbing/book_3.png" label="课业" dot="goalTip" />
    <RoundButton var="btnGiftName" x={574} y={266} picture="nav-bag" label="千帖匣" />
    <Broad most={1.15} share={0.25} anchorX={0.35}>
      {[0, 1, 2, 3].map((number) => (
        <Slot number={number} />
      ))}
    </Broad>
    <box left={0} right={0} bottom={0} height={132} mouseThrough>
      <box var="priceBox" {...place(269, 0, 140, 40)}>
        <picture skin="pill" {...whole} />
        <picture skin="icon/ticket_701178.png" {...place(8, 2, 36, 36)} />
        <label var="priceNum" {...place(52, 5, 80, 30)} bold />
      </box>
      <Odds x={510} y={58} />
      <Button var="operateBtn" {...place(189, 44, 300, 80)} label="递出一叠">
        <RedDot quiet var="operateTip" />
      </Button>
    </box>
  </LotteryStage>
);
