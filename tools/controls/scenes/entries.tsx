import { BmpFontBtn } from '#classes';
import type { Box } from '#engine';
import { Card, FullPanel, Row } from '#kit';
import { BottomViewScaleButton } from '#src/customUI/BottomViewScaleButton';

export default (
  <FullPanel title="入口按钮" coins={[]}>
    <Card title="BottomViewScaleButton">
      <box var="boxEntries" height={140} />
    </Card>
    <Card title="BmpFontBtn">
      <Row gap={30}>
        <BmpFontBtn skin="btn-gold" width={240} height={80}>
          <label
            name="labTitle"
            left={0}
            right={0}
            centerY={0}
            height={40}
            size="title"
            brush
            textAlign="center"
            text="出征"
          />
        </BmpFontBtn>
        <label tone="soft" text="按住时字变暗" />
      </Row>
    </Card>
  </FullPanel>
);

/** The main screen makes its entries from a table. */
export function run({ boxEntries }: { boxEntries: Box }): void {
  ['商店', '活动', '邮件'].forEach((text, i) => {
    const entry = new BottomViewScaleButton('ui/kit/btn-round.png');
    entry.textLabel.text = text;
    entry.textTimeLabel.text = i === 1 ? '01:59:59' : '';
    entry.redImg.visible = i === 2;
    boxEntries.addChild(entry);
    entry.x = 70 + i * 150;
    entry.y = 55;
  });
}
