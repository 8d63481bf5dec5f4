/*
 * Shows one guest on a ground with three stools and lets it walk to wherever the ground is tapped.
 * On load the guest is made from its prefab and put under the yard's own node, which also listens
 * for the taps.
 */
import { Camera, Component, FullScreen, type NodeTouch, Picture, Prefab, ref, Sprite } from '@engine';
import guest, { Walker } from './Guest';

/** Lets one guest in and sends it where the player taps. */
class Yard extends Component {
  guest!: Prefab;
  camera!: Camera;
  private walker!: Walker;

  override onLoad(): void {
    const node = this.guest.instantiate();
    this.walker = node.get(Walker)!;
    // Replaces the 150 that the guest's prefab sets.
    this.walker.speed = 200; // before any hook of the guest
    this.node.add(node);
    this.node.on('tap', this.onTap, this);
  }

  private onTap(touch: NodeTouch): void {
    // The walker needs a point of its parent, which is this node, so the finger's point goes from
    // the screen to the world and then into this node.
    this.walker.walkTo(this.node.toLocal(this.camera.toWorld(touch.finger.point)));
  }
}

const wood = new Picture(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 6"><rect width="9" height="6" fill="#b98a5a"/></svg>',
  90,
  60,
);
const Stool = ({ seat }: { seat: number }) => (
  <node name={`Seat${seat}`} width={90} height={60}>
    <Sprite picture={wood} />
  </node>
);

export default new Prefab(
  <node name="Yard">
    <node name="Canvas">
      <FullScreen />
      <node name="Camera">
        <Camera halfHeight={1300} />
      </node>
      <node name="Ground" width={2048} height={3120} camera={ref('/Canvas/Camera', Camera)}>
        <Yard guest={guest} camera={ref('/Canvas/Camera', Camera)} />
        <row name="Stools" y={400} gap={40}>
          {[0, 1, 2].map((seat) => (
            <Stool seat={seat} />
          ))}
        </row>
      </node>
    </node>
  </node>,
);
