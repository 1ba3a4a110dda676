import { EditorImg, TitleItem } from '#classes';
import { Button, FullList, lineCell, Page, place, whole } from '#kit';

const title = (
  <TitleItem height={136}>
    <picture skin="row" {...whole} />
    <box name="effectBox" x={112} y={66} width={1} height={1} />
    <EditorImg name="imgTitle" {...place(14, 36, 196, 64)} />
    <list
      name="listAttr"
      cell={lineCell({ width: 150, name: 82 })}
      {...place(226, 14, 300, 64)}
      columns={2}
      gapX={0}
      gapY={2}
    />
    <label name="htmlAct" {...place(226, 92, 290, 30)} size="note" tone="soft" />
    <label name="labTime" {...place(526, 98, 140, 26)} size="note" tone="notice" textAlign="center" />
    <picture name="imgWear" skin="check-on" {...place(8, 8, 40, 40)} visible={false} />
    <Button name="btnWear" small label="选择" x={520} y={22} />
    <Button name="btnGo" kind="mist" small label="前往" x={520} y={22} visible={false} />
  </TitleItem>
);

/** Titles: each that the player has strengthens all heroes. */
export default (
  <Page gap={10}>
    <label tone="soft" textAlign="center" text="拥有的称号都会让全体英雄变强，戴不戴都一样" />
    <FullList var="listTitle" cell={title} />
  </Page>
);
