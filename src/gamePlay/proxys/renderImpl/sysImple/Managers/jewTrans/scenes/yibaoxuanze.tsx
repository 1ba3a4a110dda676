import { JewelCell } from '#classes';
import { CampTabs, FullList, ItemBox, whole } from '#kit';

const treasure = (
  <JewelCell width={126} height={158} mouseEnabled>
    <ItemBox name="ctn" side={126} />
    <picture name="selectBox" skin="cell-selected" x={-8} y={-8} width={142} height={142} visible={false} />
    <label name="labName" left={-14} right={-14} bottom={0} height={28} size="second" textAlign="center" />
  </JewelCell>
);

/** Chooses a treasure. */
export default (
  <box width={740} height={800}>
    <picture skin="dialog" x={0} y={12} width={740} height={788} />
    <picture skin="title-label" centerX={0} top={0} width={400} height={66}>
      <label var="labTitle" {...whole} size="head" brush textAlign="center" />
    </picture>
    <CampTabs var="tabType" x={52} y={104} width={636} />
    <FullList
      empty="没有合适的异宝"
      emptyVar="imgNull"
      var="listBag"
      x={76}
      y={196}
      width={588}
      height={510}
      columns={4}
      gapX={28}
      gapY={14}
      selectEnabled
      cell={treasure}
    />
  </box>
);
