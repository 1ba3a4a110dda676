/*
 * Lays out the sign-in: a card on top for one day's reward, and below it a grid with a cell for
 * each day. Whatever depends on a day's state starts hidden and is switched on from outside, so a
 * page that has not been filled yet shows no state at all.
 */
import { NewSerSignCell } from '#classes';
import { Button, DoorGuest, Doorstep, EventPlace, Foot, place, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

/**
 * Children carry a `name` and not a `var`, because the cell is repeated. Four cells of 162 with
 * gaps of 10 fill the list's width of 678, and two rows of 176 with a gap of 12 its height of 364;
 * a change of size here needs one there. The gifts shrink to about 140 by 70, so they end above
 * the claim button, which covers `txtDay` when visible.
 */
const day = (
  <NewSerSignCell width={162} height={176} mouseEnabled>
    <picture skin="card" {...whole} />
    <picture name="imgHighlight" skin="card-parchment" {...whole} visible={false}>
      <picture skin="red-dot" right={-6} top={-6} />
    </picture>
    <label x={20} y={12} width={26} height={32} size="second" tone="soft" text="第" />
    <label name="lblDay" x={46} y={8} width={70} height={40} size="head" bold tone="notice" textAlign="center" />
    <label x={118} y={12} width={26} height={32} size="second" tone="soft" text="天" />
    <list
      name="listItem"
      cell={rewardCell}
      columns={2}
      gapX={8}
      {...place(12, 52, 184, 92)}
      scaleX={0.76}
      scaleY={0.76}
    />
    <label name="txtDay" {...place(4, 134, 154, 30)} size="second" bold tone="gilt" textAlign="center" />
    <picture name="claim" skin="btn-gold-s" {...place(10, 126, 142, 44)} visible={false}>
      <label {...whole} bold color="#4B2E1D" textAlign="center" text="领取" />
    </picture>
    <picture name="imgGot" skin="check-on" {...place(57, 62, 48, 48)} visible={false} />
  </NewSerSignCell>
);

/**
 * The marks share one place, and the claim button lies over it too, so no more than one of the
 * three should be visible at a time.
 */
const Mark = ({ name, text, tone }: { name: string; text: string; tone: 'soft' | 'notice' }) => (
  <label
    var={name}
    {...place(496, 58, 160, 40)}
    size="name"
    bold
    tone={tone}
    textAlign="center"
    text={text}
    visible={false}
  />
);

/** Where the sheet begins. */
const SHEET = 650;

/** Eight days with their gifts; whoever comes with the greatest already stands at the door. */
export default (
  <EventPlace
    sheet={SHEET}
    low
    living={
      <Doorstep hour="Dusk" sheet={SHEET}>
        <DoorGuest skin="ui/doorstep/gown_1012.webp" />
      </Doorstep>
    }
  >
    <Foot>
      <picture skin="card-parchment" {...place(36, 666, 678, 152)}>
        <label var="labShowRewardDesc" {...place(22, 14, 460, 32)} size="name" bold />
        <Mark name="imgShowRewardGot" text="已领取" tone="soft" />
        <Button var="imgShowRewardCanGet" kind="gold" small {...place(506, 54, 150, 72)} label="领取" visible={false} />
        <Mark name="imgShowRewardCanotGet" text="还没到" tone="notice" />
        <list var="listShowReward" cell={rewardCell} columns={4} gapX={14} {...place(22, 52, 460, 92)} />
      </picture>
      <list var="listRwd" cell={day} columns={4} gapX={10} gapY={12} {...place(36, 830, 678, 364)} selectEnabled />
    </Foot>
  </EventPlace>
);
