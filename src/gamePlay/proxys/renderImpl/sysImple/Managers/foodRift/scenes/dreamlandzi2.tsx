import { Button, ItemBox, place } from '#kit';
import { Encounter } from './_event';

/** A chest with a lock, and what may lie in it. */
export default (
  <Encounter title="封着的箱子" height={700}>
    <label {...place(63, 290, 400, 30)} size="second" tone="soft" text="里面会是其中一样，机会都一样" />
    <list
      var="listItems"
      cell={<ItemBox side={96} />}
      columns={4}
      rows={2}
      gapX={40}
      gapY={14}
      {...place(93, 330, 504, 206)}
    />
    <hBox {...place(93, 570, 200, 40)} space={8}>
      <picture skin="icon/key_209201.png" width={40} height={40} />
      <label var="labKeyCnt" height={40} size="name" bold />
    </hBox>
    <Button var="btnOpen" {...place(377, 552, 220, 80)} label="打开" />
  </Encounter>
);
