import { DisplayVBox } from '#classes';
import type { Common } from '#kit';
import { Row } from '#kit';

/** A tip as high as what it shows. The client closes the gaps of what is hidden. */
export const ColumnTip = ({ space = 14, children }: { space?: number; children: Common['children'] }) => (
  <box width={580} height={600} ground="ink">
    <picture name="backGround" skin="tip" left={0} right={0} top={0} bottom={0} />
    <DisplayVBox var="boxInfo" x={36} y={34} width={508} space={space}>
      {children}
    </DisplayVBox>
  </box>
);

/** Names what stands below it. */
export const TipTitle = ({ var: name, text }: { var?: string; text: string }) => (
  <label var={name} width={508} height={30} tone="gilt" bold text={text} />
);

/** Combat power. */
export const Power = () => (
  <Row var="boxCP" width={508} height={40} gap={12}>
    <label width={60} tone="soft" text="战力" />
    <label var="labCP" grow size="head" bold tone="notice" text="0" />
  </Row>
);
