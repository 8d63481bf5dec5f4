import type { BaseModel } from '@/framework/base-model';
import type { BridgeableMark } from './binding-markers';

type Marks = ReadonlyMap<string, BridgeableMark> | undefined;

/** Brings what a watched model holds into every member marked for it. A method gets the model, a field the value. */
export function bridge(owner: object, marks: Marks, model: BaseModel) {
  for (const [member, mark] of marks ?? []) {
    if (model instanceof mark.model) bridgeMember(owner, member, mark.propertyKey, model);
  }
}

/** Updates only the members that follow one property. */
export function bridgeProperty(owner: object, marks: Marks, propertyKey: string, model: BaseModel) {
  for (const [member, mark] of marks ?? []) {
    if (mark.propertyKey === propertyKey && model instanceof mark.model)
      bridgeMember(owner, member, propertyKey, model);
  }
}

function bridgeMember(owner: object, member: string, propertyKey: string, model: BaseModel) {
  const members = owner as Record<string, unknown>;
  const held = members[member];
  if (typeof held === 'function') held.call(owner, model);
  else members[member] = (model as unknown as Record<string, unknown>)[propertyKey];
}
