import { MillWheel, ViewSwitcher } from '#classes';
import { Button, Caption, Choice, DrawButtons, EventPage, Help, place, whole } from '#kit';

/** By what the server calls them; the bell is the best. */
const symbols = ['lantern_3', 'bell_2', 'fruit_3', 'gourd_1', 'flower_1'];
const WIDE = 150;
const HIGH = 98;

const Cell = ({ name, row }: { name: string; row: number }) => (
  <box var={name} {...place(0, row * HIGH, WIDE, HIGH)}>
    <ViewSwitcher />
    {symbols.map((symbol, i) => (
      <picture name={`${i + 1}`} skin={`ui/mill/${symbol}.png`} {...place(33, 7, 84, 84)} />
    ))}
  </box>
);

const Wheel = ({ name, number }: { name: string; number: number }) => (
  <MillWheel var={name} {...place(49 + (number - 1) * 164, 108, WIDE, 3 * HIGH)}>
    <box name="strip" {...place(0, 0, WIDE, 4 * HIGH)}>
      {[1, 2, 3, 4].map((row) => (
        <Cell name={`sg${number}0${row}`} row={row - 1} />
      ))}
    </box>
  </MillWheel>
);

const Door = ({ name, picture, label, x }: { name: string; picture: string; label: string; x: number }) => (
  <Button var={name} skin="btn-round" x={x} y={12} width={72} height={72}>
    <picture skin={picture as 'chest'} {...place(13, 11, 46, 46)} />
    <Caption {...place(-14, 66, 100, 28)} size="second" text={label} />
  </Button>
);

/** The mill: three wheels behind the windows, and the seat at its sluice. */
export default (
  <EventPage>
    <box grow ground="ink" mouseThrough>
      <picture skin="ui/mill/tideMill.webp" {...whole} />
      <box var="oh" {...place(16, 12, 372, 76)} mouseEnabled>
        <picture skin="sign" {...whole} />
        <label {...place(40, 8, 120, 28)} size="second" tone="gilt" text="闸口主位" />
        <label var="bxName" {...place(40, 35, 210, 32)} size="name" bold />
        <label var="bxtime" {...place(224, 38, 110, 28)} size="second" bold tone="notice" textAlign="right" />
      </box>
      <Door name="BntRewardPreview" x={406} picture="ui/zhaohuan/dice_5.png" label="概率" />
      <Door name="BntRaffleRecord" x={498} picture="ui/shenbing/book_3.png" label="记录" />
      <Help var="btnIntro2" {...place(590, 12, 72, 72)} />
      <box {...place(51, 112, 576, 470)} mouseThrough>
        <picture skin="ui/mill/millFront.webp" {...whole} />
        <box var="boxWheels" {...place(49, 108, 478, 294)} mouseEnabled mouseThrough={false} />
        <Wheel name="item1" number={1} />
        <Wheel name="item2" number={2} />
        <Wheel name="Item3" number={3} />
        {[0, 1, 2].map((i) => (
          <picture skin="ui/mill/millGlass.webp" {...place(49 + i * 164, 108, WIDE, 3 * HIGH)} />
        ))}
        <picture skin="cell-selected" {...place(36, 196, 504, 118)} />
        <picture skin="badge" {...place(248, 28, 80, 44)}>
          <label var="num" {...whole} size="head" bold color="#FFFFFF" outline="red" textAlign="center" />
        </picture>
        <box var="BoxModel" {...place(0, 60, 576, 400)} />
        <box var="bgEffModel" {...place(0, 60, 576, 400)} />
      </box>
      <box left={0} right={0} bottom={0} height={206} mouseThrough>
        <richText var="desc" {...place(30, 14, 380, 34)} size="name" />
        <box {...place(470, -6, 190, 72)}>
          <Choice var="checkEffect" label="跳过动画" />
        </box>
        <DrawButtons
          x={24}
          y={64}
          odds={null}
          buttons={['btnOne', 'btnTen']}
          free="free"
          words={['拉闸一次', '拉闸十次']}
        />
      </box>
    </box>
  </EventPage>
);
