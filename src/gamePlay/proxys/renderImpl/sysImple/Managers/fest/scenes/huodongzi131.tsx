/*
 * Lays out the choice of prizes: three tiers stacked in a scrolling panel, each with a list of
 * candidates, and one button to confirm them all.
 */
import { FestDiscJLCell, FestDiscJLItemCell } from '#classes';
import { Button, ItemBox, PlacedDialog, place, whole } from '#kit';

/**
 * Five of these fill a line of the list exactly: 5 * 92 + 4 * 10 = 500. The tick is hidden at
 * first.
 */
const candidate = (
  <FestDiscJLItemCell width={92} height={92} mouseEnabled>
    <ItemBox name="ctn" side={88} x={2} y={2} />
    <picture name="chosen" skin="check-on" right={2} top={2} width={40} height={40} visible={false} />
  </FestDiscJLItemCell>
);

/**
 * `name` becomes the `var`, so the tiers are reached as `tier1` to `tier3`.
 */
const Tier = ({ name }: { name: string }) => (
  <FestDiscJLCell var={name} {...place(0, 0, 528, 176)}>
    <picture skin="card" {...whole} />
    <richText name="htmlName" {...place(24, 14, 480, 34)} size="name" />
    <list name="listItems" {...place(14, 56, 500, 92)} columns={5} gapX={10} gapY={10} cell={candidate} />
  </FestDiscJLCell>
);

/** What is put into the twelve plates. */
export default (
  <PlacedDialog title="挑选彩头" width={640} height={1020}>
    <panel {...place(56, 92, 528, 750)} scroll="vertical">
      <vBox {...place(0, 0, 528, 900)} space={12}>
        {['tier1', 'tier2', 'tier3'].map((name) => (
          <Tier name={name} />
        ))}
      </vBox>
    </panel>
    <Button var="btnSure" x={195} y={862} width={250} label="放上彩盘" />
  </PlacedDialog>
);
