import { FestDiscJLCell, FestDiscJLItemCell } from '#classes';
import { Button, ItemBox, PlacedDialog, place, whole } from '#kit';

const candidate = (
  <FestDiscJLItemCell width={92} height={136}>
    <ItemBox name="ctn" side={88} x={2} y={0} />
    <checkBox name="checkMask" skin="check" x={24} y={90} hitArea={[-24, -2, 92, 48]} />
  </FestDiscJLItemCell>
);

const Tier = ({ name }: { name: string }) => (
  <FestDiscJLCell var={name} {...place(0, 0, 528, 220)}>
    <picture skin="card" {...whole} />
    <richText name="htmlName" {...place(24, 14, 480, 34)} size="name" />
    <list name="listItems" {...place(14, 56, 500, 136)} columns={5} gapX={10} gapY={10} cell={candidate} />
  </FestDiscJLCell>
);

/** What is put into the twelve plates. */
export default (
  <PlacedDialog title="挑选彩头" width={640} height={1120}>
    <panel {...place(56, 92, 528, 850)} scroll="vertical">
      <vBox {...place(0, 0, 528, 900)} space={12}>
        {['tier1', 'tier2', 'tier3'].map((name) => (
          <Tier name={name} />
        ))}
      </vBox>
    </panel>
    <Button var="btnSure" x={195} y={962} width={250} label="放上彩盘" />
  </PlacedDialog>
);
