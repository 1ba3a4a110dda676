import { BottomViewTab } from '#classes';
import { Button, FullPanel, RedDot } from '#kit';
import { tones } from '#kit/style';

const { ink, paper } = tones;
const colours = `${ink.soft},${ink.soft},${paper.normal}`;

const tab = (
  <BottomViewTab width={130} height={96}>
    <button name="button" skin="tab" width={130} height={96} label="" labelColors={colours} mouseEnabled={false} />
    <label
      name="desc"
      left={0}
      right={0}
      top={52}
      height={24}
      size="note"
      ground="ink"
      tone="notice"
      textAlign="center"
    />
    <RedDot var="dot" right={0} top={10} />
  </BottomViewTab>
);

/** Five tabs fit between the arrows. */
const SIDE = 50;
/** As wide as the strip leaves room for, and easier to hit. */
const arrow = { skin: 'btn-arrow', bottom: 32, width: 44, height: 44, hitArea: [-3, -14, SIDE, 72] } as const;

/** Full-screen panels stand in `boxPanel` and cover the sheet; smaller ones stand on it, in `boxContent`. */
export default (
  <FullPanel
    title=""
    coins={[]}
    tabs={
      <box left={0} right={0} top={0} bottom={0} mouseThrough>
        <box var="boxPanel" left={0} right={0} top={0} bottom={102} mouseThrough />
        <list
          var="zhujiemianTab"
          left={SIDE}
          right={SIDE}
          bottom={18}
          height={96}
          scroll="horizontal"
          gapX={0}
          selectEnabled
          cell={tab}
        />
        <Button var="btnPrev" {...arrow} x={3} rotation={180}>
          <picture name="dot" skin="red-dot" x={0} y={32} visible={false} />
        </Button>
        <Button var="btnNext" {...arrow} right={3}>
          <RedDot name="dot" right={0} top={-16} />
        </Button>
      </box>
    }
  >
    <box var="boxContent" grow />
  </FullPanel>
);
