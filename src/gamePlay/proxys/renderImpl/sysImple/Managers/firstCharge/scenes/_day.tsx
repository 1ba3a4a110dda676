import { ChargeDayCell, IconGridNameCellL } from '#classes';
import type { Common } from '#kit';
import { ItemBox, whole } from '#kit';

interface DayProps extends Common {
  width: number;
  /** Gifts of the day, and how large they are. */
  count?: number;
  side?: number;
  /** Fields of the parts, for days that stand alone. */
  fields?: { lblDay: string; rwds: string; boxBth: string; gotted: string };
}

/** A day of gifts, 180 high: gold frames it as soon as it can be claimed. */
export const Day = ({ count = 2, fields, side = 88, width, ...props }: DayProps) => {
  const room = side * count + 6 * (count - 1);
  return (
    <ChargeDayCell width={width} height={180} {...props}>
      <box name="content" {...whole}>
        <picture skin="card" {...whole} />
        <picture name="light" skin="cell-selected" {...whole} visible={false} />
        <hBox name="boxDay" centerX={0} y={10} height={34} space={4}>
          <label size="name" bold text="第" />
          <label name="lblDay" var={fields?.lblDay} size="name" bold tone="notice" text="1" />
          <label size="name" bold text="天" />
        </hBox>
        <list
          name="rwds"
          var={fields?.rwds}
          centerX={0}
          y={46}
          width={room}
          height={side}
          columns={count}
          gapX={6}
          cell={
            <IconGridNameCellL width={side} height={side}>
              <ItemBox name="ctn" side={side} />
            </IconGridNameCellL>
          }
        />
        <label name="labState" left={8} right={8} y={142} height={28} size="second" tone="soft" textAlign="center" />
      </box>
      <picture name="gotted" var={fields?.gotted} skin="check-on" right={10} top={8} visible={false} />
      <box name="boxBth" var={fields?.boxBth} {...whole} mouseEnabled visible={false}>
        <picture name="eff" skin="btn-gold-s" centerX={0} bottom={3} width={150} height={44} />
        <label
          centerX={0}
          bottom={3}
          width={150}
          height={44}
          size="name"
          bold
          color="#4B2E1D"
          textAlign="center"
          text="领取"
        />
      </box>
    </ChargeDayCell>
  );
};
