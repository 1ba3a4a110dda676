import { FRiftShopCell } from '#classes';
import { Button, place, ShopWare, TitlePlate } from '#kit';

/** A merchant on the way opens his bundle. */
export default (
  <box width={750} height={876}>
    <box var="imgContent" x={0} y={0} width={750} height={876} anchorX={0.5} anchorY={0.5}>
      <picture skin="dialog" left={10} right={10} top={12} bottom={0} />
      <TitlePlate centerX={0} top={0} width={280} height={66} text="行脚商" />
      <picture skin="icon/hero_8020.png" {...place(64, 92, 110, 110)} />
      <richText var="labDesc" {...place(196, 104, 480, 96)} wrap />
      <list
        var="listGoods"
        cell={<ShopWare as={FRiftShopCell} />}
        columns={2}
        gapX={16}
        gapY={10}
        x={170}
        y={222}
        width={450}
        height={510}
        scaleX={0.91}
        scaleY={0.91}
      />
      <Button var="btnReturn" kind="neutral" {...place(265, 720, 220, 80)} label="下次再看" />
      <Button var="btnClose" skin="btn-close" right={0} top={10} />
    </box>
  </box>
);
