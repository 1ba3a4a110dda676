import { SmallFort } from '#classes';
import { Button, place, whole } from '#kit';
import { fortIds } from './_forts';

/** All forts at a glance. */
export default (
  <box width={750} height={1010} ground="ink">
    <picture skin="card-dark" {...whole} />
    <label {...place(0, 20, 750, 50)} size="title" brush tone="title" textAlign="center" text="三界全图" />
    <Button var="btnClose" skin="btn-close" right={16} top={10} />
    <panel var="boxMap" scroll="horizontal" {...place(16, 84, 718, 908)}>
      <box var="imgMap" width={1100} height={900} mouseThrough>
        <picture skin="ui/threeRealms/realmsSmall.webp" width={1100} height={900} zOrder={-2} />
        {fortIds.map((id) => (
          <SmallFort var={`fort${id}`} width={48} height={48} mouseEnabled />
        ))}
      </box>
    </panel>
  </box>
);
