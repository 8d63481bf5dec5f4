import { GameSystem } from '@/framework/game-system';
import { type QueuedWindow, queued } from '@/framework/ui/ui-manager';
import { I18n } from '@/game/common/i18n';
import { UIName } from '@/game/common/vocabulary';
import { showSericeScore } from '@/game/items/reward-pop-ups';
import { messages } from '@/game/widgets/messages';
import type { StaffData } from '@/models/staff/staff-data';
import { StaffModel } from '@/models/staff/staff-model';
import type { StaffSlotData } from '@/models/staff/staff-slot-data';
import { StaffUtility } from '@/models/staff/staff-utility';
import { PerformModel } from '@/models/stage/perform-model';
import { oneAtATime } from './one-at-a-time';
import { openStage } from './open-stage';
import { PromptType, type UIPromptOptions } from './ui-prompt-options';

/** Under this name the device remembers who waits for a post on the stage. */
const WAITING = 'WAITING_FOR_STAGE';

const employ = oneAtATime();

/** Asks whether somebody is to take over the post. */
export function offerSlot(staff: StaffData, slot: StaffSlotData, content: string): UIPromptOptions {
  return { content, promptType: PromptType.QUESTION, onConfirm: () => takeOver(staff, slot) };
}

async function takeOver(staff: StaffData, slot: StaffSlotData) {
  const former = slot.staff?.serviceScore ?? 0;
  const reply = await employ(() => StaffUtility.reqStaffOnDuty(staff, slot));
  if (reply) showSericeScore(staff.serviceScore - former);
  return Boolean(reply);
}

/** Somebody on the stage keeps a newcomer from a post: tells when he can have it. `offerPromisedPost` asks about it then. */
export function promisePost({ name, objectId }: StaffData): UIPromptOptions {
  Zorv.storage.set(WAITING, objectId);
  if (!GameSystem.get(PerformModel).isPerformEnd())
    return { content: I18n.t('KEY_STAGE_BUSY', I18n.t(name)), promptType: PromptType.NOTICE };
  return { content: I18n.t('KEY_STAGE_UNPAID', I18n.t(name)), promptType: PromptType.QUESTION, onConfirm: goToStage };
}

const goToStage = () => Zorv.uiManager.onceClear(() => void openStage());

/** Asks once, as soon as the show is over and paid. Then the stage waits for the newcomer's first show. */
export function offerPromisedPost(): QueuedWindow[] {
  const staff = GameSystem.get(StaffModel).getStaffByObjectId(Zorv.storage.get(WAITING));
  const slot = staff && StaffUtility.getStaffSlot(staff);
  if (slot?.staff?.hasNotReplace()) return [];
  Zorv.storage.delete(WAITING);
  if (!slot) return [];
  const onConfirm = async () => {
    if (await takeOver(staff, slot)) goToStage();
  };
  return [queued(UIName.PROMPT, { ...offerSlot(staff, slot, succession(staff, slot)), onConfirm })];
}

/** For somebody who rests: a free post, or else that of the weakest if the player agrees. */
export function findPost(staff: StaffData) {
  const [slot] = GameSystem.get(StaffModel)
    .getStaffSlotsByType(staff.baseCfg.Room, staff.id)
    .filter((slot) => !slot.staff?.hasNotReplace())
    .sort((a, b) => worthOf(a) - worthOf(b));
  if (!slot) messages.toast(I18n.t('KEY_STAGE_BUSY', I18n.t(staff.name)));
  else if (slot.isEmpty()) void takeOver(staff, slot);
  else void Zorv.uiManager.show(UIName.PROMPT, offerSlot(staff, slot, succession(staff, slot)));
}

const worthOf = ({ staff }: StaffSlotData) => staff?.initialScore ?? 0;

const succession = ({ name }: StaffData, { staff }: StaffSlotData) =>
  I18n.t('KEY_STAGE_POST', I18n.t(name), I18n.t(staff!.name));
