/*
 * Puts a sign over a closed farmland and takes it away when the land's unlock state is updated.
 * The component lives beside a Farmland on the same node and hooks into its onUpdateUnlockState,
 * which must be set before the overlay loads and is cleared on destruction. A tap on the sign
 * leads to the purchase request, and a restaurant upgrade rewrites the text.
 */
import type { Node } from '@engine/node';
import type { IEventHandler } from '@/framework/event-manager';
import { GameObject } from '@/framework/world/game-object';
import { Configs } from '@/game/common/configs';
import { EventType } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { SecretGardenModel } from '@/models/garden/planting/secret-garden-model';
import { onClosedTap, writeSign } from './closed';
import { Farmland } from './farmland';

const OVERLAY = 'garden_unit_bundle://Locked/Locked';

/** The sign on a land that cannot be used yet. It goes as soon as the land is opened. */
export class LockedComponent extends GameObject {
  private overlay: Node | null = null;

  override listEventInterests(): IEventHandler[] {
    return [{ eventType: EventType.RESTAURANT_UPGRADE, callback: this.write }];
  }

  override start() {
    if (this.land?.isUnlock() === false) void this.putUp();
    else this.destroy();
  }

  override onDestroy() {
    super.onDestroy();
    this.owner.onUpdateUnlockState = null;
    this.overlay?.destroy();
  }

  private async putUp() {
    this.owner.onUpdateUnlockState = () => this.destroy();
    const overlay = await this.instantiateSync(OVERLAY);
    // Loading may outlast this component. By then onDestroy has run with no overlay to remove, so
    // the late node has to be destroyed here.
    if (!overlay || !this.alive) {
      overlay?.destroy();
      return;
    }
    this.overlay = overlay;
    overlay.sortingLayer = -1;
    // The overlay becomes a sibling of the land's node, so the local position fits unchanged, but
    // onDestroy must remove it separately.
    overlay.position = this.node.position;
    overlay.on('tap', this.onTap, this);
    this.write();
    this.node.parent!.add(overlay);
  }

  private write() {
    const { overlay } = this;
    // An upgrade may come before the overlay has loaded; putUp writes the sign afterwards anyway.
    if (!overlay) return;
    const [level, tip, icon] = ['UnlockLayout/Level', 'UnlockLayout/Tip', 'Icon'].map((part) => overlay.find(part));
    writeSign({ level, tip, icon }, this.land);
  }

  private onTap() {
    const { forwardBuying } = this.getSystem(SecretGardenModel);
    onClosedTap(this.land, {
      cost: Configs.get('GardenV2LandOpen', Math.max(1, forwardBuying))?.cost,
      buy: () => NetRequest.getInstance().reqGardenUnlockFarmland(forwardBuying),
    });
  }

  private get land() {
    return this.owner.farmlandData;
  }

  private get owner(): Farmland {
    return this.node.get(Farmland)!;
  }
}
