import { ModelBox, YYTweenComp } from '#classes';
import { Button, EventPlace, Foot, PriceButton, place, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

const Gifts = ({ field, title, x }: { field: string; title: string; x: number }) => (
  <box {...place(x, 928, 314, 136)} mouseThrough>
    <label {...place(0, 0, 314, 34)} size="name" bold text={title} />
    <list var={field} cell={rewardCell} columns={3} gapX={12} {...place(0, 42, 314, 92)} />
  </box>
);

const papers = [
  [36, 690, 120, 2300],
  [596, 640, 104, 1900],
  [120, 800, 140, 2600],
] as const;

/** The card that lasts for ever: a ship that comes home every day. */
export default (
  <EventPlace
    within="purse"
    art="ui/fleet/fleetSea.webp"
    from={0}
    high={1334}
    sheet={904}
    low
    floor="#0E3440"
    living={
      <box {...whole} mouseThrough>
        <box {...place(136, 372, 480, 516)}>
          <YYTweenComp _offsetY={-6} _duration={2000} />
          <box {...place(92, 366, 1, 1)} scaleX={0.62} scaleY={0.62}>
            <ModelBox modelID="5004" />
          </box>
          <picture skin="ui/fleet/fleetShip.webp" {...whole} />
          <label {...place(102, 150, 300, 36)} size="name" bold ground="paper" textAlign="center" text="每天都有" />
          <label var="labSail" {...place(102, 190, 300, 96)} size="ribbon" bold ground="paper" textAlign="center" />
        </box>
        {papers.map(([x, y, wide, _duration]) => (
          <picture skin="ui/fleet/fleetPaper.png" {...place(x, y, wide, (wide * 5) / 6)}>
            <YYTweenComp _offsetY={-5} _duration={_duration} />
          </picture>
        ))}
      </box>
    }
    title={<label {...place(36, 92, 300, 76)} size="ribbon" brush tone="title" outline="dark" text="永久卡" />}
    words={<label {...place(40, 168, 330, 40)} size="body" bold outline="dark" text="一张船票，坐到雾散。" />}
    untimed
  >
    <Foot>
      <Gifts field="listOnce" title="买下就有" x={36} />
      <Gifts field="listDaily" title="往后每一天" x={400} />
      <label {...place(36, 1074, 678, 30)} textAlign="center" tone="gain" text="持卡免看广告，奖励照领" />
      <PriceButton var="btnBuy" {...place(215, 1116, 320, 80)} label="" />
      <Button var="btnGet" kind="gold" {...place(215, 1116, 320, 80)} label="领取" />
    </Foot>
  </EventPlace>
);
