import type { Point } from '@engine/geometry';
import { createObject, setClass, type UIObject } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import type { PetInfo } from '@/models/pets/pet-info';
import { UIPetUnit } from './ui-pet-unit';

const POINTS = 6;

/** Where the pets play. Each has a place of its own, and at most one roams about. */
export class UIPetSpace extends UIBaseSubView {
  @uiChild('MoveArea') private moveArea!: UIObject;
  private readonly units = new Map<number, UIPetUnit>();
  private places: readonly Point[] = [];

  override onConstruct() {
    super.onConstruct();
    const points = Array.from({ length: POINTS }, (_, index) => this.child(`Point${index}`));
    this.places = Zorv.Utility.shuffleArray(points.filter((point) => point !== null));
  }

  /** Adds pets; those that are there already stay as they are. */
  override onShow(pets: readonly PetInfo[]) {
    const roaming = Zorv.Utility.getRandomInt(0, 2);
    for (const [index, pet] of pets.entries()) {
      if (this.units.has(pet.id)) continue;
      const unit = createObject<UIPetUnit>(`ui://UIPet/UnitPet${pet.id}`);
      if (!unit) continue;
      this.add(unit);
      this.units.set(pet.id, unit);
      unit.show(pet, { point: this.places[index] ?? this.moveArea, area: index === roaming ? this.moveArea : null });
    }
  }

  /** Sorts the pets: those lower on the screen are in front. */
  override onUpdate() {
    const units = this.children.filter((child) => child instanceof UIPetUnit);
    const byDepth = units.toSorted((a, b) => a.y - b.y);
    if (byDepth.some((unit, index) => unit !== units[index])) for (const unit of byDepth) this.add(unit);
  }
}

setClass('ui://UIPet/Playground', UIPetSpace);
for (const id of [1, 2, 3]) setClass(`ui://UIPet/UnitPet${id}`, UIPetUnit);
