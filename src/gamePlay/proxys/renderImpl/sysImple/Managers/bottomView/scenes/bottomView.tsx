import { BottomViewTab } from '#classes';
import { FullPanel, RedDot } from '#kit';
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
    <RedDot var="dot" right={8} top={22} />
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
      </box>
    }
  >
    <box var="boxContent" grow />
  </FullPanel>
);
