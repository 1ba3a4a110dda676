import { ModelBox } from '#classes';
import { EventPlace, PackGrid, place, whole } from '#kit';

/** Packs of the day, off the shelves of a stall. */
export default (
  <EventPlace
    art="ui/common/market.webp"
    from={0}
    high={1334}
    sheet={600}
    living={
      <box {...whole} mouseThrough>
        <box {...place(500, 540, 1, 1)} scaleX={1.3} scaleY={1.3}>
          <ModelBox modelID="5004" flip />
        </box>
      </box>
    }
  >
    <box left={36} right={36} top={628} bottom={116} flow="column">
      <PackGrid var="listRwd" />
    </box>
  </EventPlace>
);
