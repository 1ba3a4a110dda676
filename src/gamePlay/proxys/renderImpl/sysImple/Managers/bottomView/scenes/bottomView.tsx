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
          left={36}
          right={36}
          bottom={18}
          height={96}
          scroll="horizontal"
          gapX={0}
          selectEnabled
          cell={tab}
        />
        <Button var="btnPrev" skin="btn-arrow" x={-4} bottom={24} width={44} height={52} rotation={180}>
          <RedDot name="dot" right={0} top={-4} />
        </Button>
        <Button var="btnNext" skin="btn-arrow" right={-4} bottom={24} width={44} height={52}>
          <RedDot name="dot" right={0} top={-4} />
        </Button>
      </box>
    }
  >
    <box var="boxContent" grow />
  </FullPanel>
);
