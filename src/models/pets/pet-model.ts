import { BaseModel } from '@/framework/base-model';
import { Configs } from '@/game/common/configs';
import type { Envelope, PetRecord } from '@/game/common/records';
import type { PetSkinRow } from '@/game/common/rows';
import { EventType, NetHttpApi, type RoomType } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { PetInfo } from './pet-info';

declare module '@/framework/event-manager' {
  interface EventArguments {
    /** The room has a pet that its world does not know yet. */
    [EventType.CREATE_CAT]: [room: RoomType];
    [EventType.UPDATE_PETS]: [];
  }
}

/** The player's pets. Whoever feeds, strokes, finds or names one updates it with the reply. */
export class PetModel extends BaseModel {
  private readonly _pets = new Map<number, PetInfo>();
  /** On the device's clock. */
  private _countedAt = 0;

  /** A new list, in the order of their arrival. */
  get pets() {
    return [...this._pets.values()];
  }

  isPetExist(id: number) {
    return this._pets.has(id);
  }

  getPetById(id: number) {
    return this._pets.get(id);
  }

  /** The first one that can be stroked. */
  getStrokePet() {
    return this.pets.find((pet) => pet.isPossibleToStroke()) ?? null;
  }

  hasSkinRedDot() {
    return this.pets.some((pet) => pet.getSkinRedDot());
  }

  /** The world creates the pets of the start by itself, but not those that come as a reward. */
  updatePets(entries?: readonly PetRecord[], isReward = false) {
    if (!entries) return;
    for (const entry of entries) this.put(entry, isReward);
    if (this._pets.size) Zorv.eventManager.emit(EventType.UPDATE_PETS);
  }

  override onInit() {
    super.onInit();
    Zorv.eventManager.on(EventType.PET_REWARDS_SKIN, this.markSkins, this);
  }

  override onDestroy() {
    super.onDestroy();
    Zorv.eventManager.off(EventType.PET_REWARDS_SKIN, this.markSkins, this);
    Zorv.timerManager.unschedule(this.countDown, this);
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: ({ data }) => {
      this.updatePets(data.pets);
      this._countedAt = Zorv.timeSync.now();
      Zorv.timerManager.unschedule(this.countDown, this);
      Zorv.timerManager.schedule(this.countDown, 1, this);
    },
    [NetHttpApi.GET_PETS]: ({ pets }) => this.updatePets(pets),
  };

  override onNetworkResponse(path: string, reply: Envelope) {
    super.onNetworkResponse(path, reply);
    const { pets, rewardPetSkins = [] } = reply.rewardChangeInfo?.otherRewardChangeInfo ?? {};
    this.updatePets(pets, true);
    for (const skin of rewardPetSkins) this.addSkin(skin);
  }

  private put(entry: PetRecord, isReward: boolean) {
    const known = this._pets.get(entry.petId);
    if (known) return known.update(entry);
    const row = Configs.get('Pet', entry.petId);
    if (!row) return;
    const pet = new PetInfo(entry.petId);
    this._pets.set(pet.id, pet);
    if (isReward) Zorv.eventManager.emit(EventType.CREATE_CAT, row.Room);
    pet.update(entry, true);
  }

  private addSkin(id: number) {
    const pet = this.getPetById(Configs.get('PetSkin', id)?.PetID ?? 0);
    if (!pet || pet.isUnlockSkinById(id)) return;
    pet.skinIdList = [...pet.skinIdList, id];
    Zorv.eventManager.emit(EventType.UPDATE_PETS);
  }

  private markSkins(skins: readonly PetSkinRow[]) {
    for (const { ID, PetID } of skins) this.getPetById(PetID)?.setSkinRedDot(ID, true);
  }

  /** Pets also rest while the phone shows something else. */
  private countDown() {
    const now = Zorv.timeSync.now();
    const seconds = Math.max(0, now - this._countedAt);
    for (const pet of this._pets.values()) pet.onUpdateLeftTime(seconds);
    this._countedAt = now;
  }
}
