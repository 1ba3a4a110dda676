import { YYTweenComp } from '#classes';
import { Button, EventPlace, Foot, place, whole } from '#kit';

interface ShipProps {
  x: number;
  y: number;
  wide: number;
  /** What is on its sail. */
  words: string;
  more: string;
  /** Ms up or down. */
  slow: number;
}

const Ship = ({ more, slow, wide, words, x, y }: ShipProps) => (
  <box {...place(x, y, wide, wide * 1.075)}>
    <YYTweenComp _offsetY={-6} _duration={slow} />
    <picture skin="ui/fleet/fleetShip.webp" {...whole} />
    <box {...place(wide * 0.2, wide * 0.32, 320, 160)} scaleX={wide / 560} scaleY={wide / 560}>
      <label {...place(0, 0, 320, 90)} size="ribbon" bold ground="paper" textAlign="center" text={words} />
      <label {...place(0, 92, 320, 50)} size="head" ground="paper" tone="soft" textAlign="center" text={more} />
    </box>
  </box>
);

/** First purchases give twice as much once again: a second ship comes in. */
export default (
  <EventPlace
    art="ui/fleet/fleetDawn.webp"
    from={0}
    high={1334}
    sheet={980}
    low
    words={<label name="labWords" {...place(0, 0, 10, 10)} visible={false} />}
    floor="#2C1E4C"
    living={
      <box {...whole} mouseThrough>
        <Ship x={40} y={330} wide={250} words="第一次" more="首充送一倍" slow={2400} />
        <Ship x={176} y={406} wide={560} words="又一次" more="首充再送一倍" slow={2000} />
      </box>
    }
  >
    <Foot>
      <richText var="descript" {...place(60, 1014, 630, 72)} wrap textAlign="center" />
      <Button var="btnCharge" {...place(215, 1110, 320, 80)} label="前往充值" />
    </Foot>
  </EventPlace>
);
