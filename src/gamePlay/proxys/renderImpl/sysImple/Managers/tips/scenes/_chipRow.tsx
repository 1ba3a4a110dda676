import { ChipTplsHasBgCell } from '#classes';

/** What an antique does, line by line. */
export default (
  <ChipTplsHasBgCell width={508} height={60} ground="ink">
    <box name="boxName" width={508} height={40}>
      <richText name="labHtmlTitle" width={508} height={32} size="name" tone="gilt" />
    </box>
    <box name="boxDesc" width={508} height={60}>
      <richText name="labHtmlName" x={0} y={14} width={508} height={32} size="name" />
      <richText name="labHtmlDesc" x={0} y={14} width={508} height={32} wrap />
      <picture name="imgLine" skin="divider" x={94} y={48} />
    </box>
  </ChipTplsHasBgCell>
);
