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

/** Hears by how much the service is better, or worse, now that somebody works. */
type OnEmployed = (gain: number) => void;

/** Under this name the device remembers who waits for a post on the stage: all of them, or one as former versions did. */
const WAITING = 'WAITING_FOR_STAGE';
const listWaiting = (): readonly number[] => [Zorv.storage.get(WAITING) ?? []].flat();

const once = oneAtATime();

/** The open posts for somebody like that. */
export const postsFor = ({ baseCfg, id }: StaffData) =>
  GameSystem.get(StaffModel).getStaffSlotsByType(baseCfg.Room, id);

/** Gives somebody who rests the post, also in place of who has it. */
export async function employ(staff: StaffData, post: StaffSlotData, onEmployed?: OnEmployed) {
  const former = post.staff;
  const reply = await once(() => StaffUtility.reqStaffOnDuty(staff, post));
  if (!reply) return;
  const gain = staff.serviceScore - (former?.serviceScore ?? 0);
  showSericeScore(gain);
  if (former) messages.toast(I18n.t('KEY_STAFF_CHANGE002'));
  onEmployed?.(gain);
}

// Newcomers

/** Introduces a newcomer. Who has found no free post may get that of somebody weaker. */
export function welcome(staff: StaffData, onEmployed?: OnEmployed): QueuedWindow[] {
  const onClose = () => {
    if (!staff.isWorking) return;
    showSericeScore(staff.serviceScore);
    onEmployed?.(staff.serviceScore);
  };
  const prompt = prospectsOf(staff, onEmployed);
  return [queued(UIName.STAFF_NEW, staff, onClose), ...(prompt ? [queued(UIName.PROMPT, prompt)] : [])];
}

function prospectsOf(staff: StaffData, onEmployed?: OnEmployed) {
  const post = StaffUtility.getStaffSlot(staff);
  if (!post) return isOutdone(staff) ? tellOfBreak(staff) : null;
  if (post.staff?.isShowtime) return promisePost(staff);
  return post.staff?.hasNotReplace() ? null : offerPost(staff, post, I18n.t('KEY_STAFF_CHANGE001'), onEmployed);
}

function offerPost(staff: StaffData, post: StaffSlotData, content: string, onEmployed?: OnEmployed): UIPromptOptions {
  return { content, promptType: PromptType.QUESTION, onConfirm: () => employ(staff, post, onEmployed) };
}

/** Somebody with a name whose posts are all taken by better ones. */
function isOutdone(staff: StaffData) {
  const posts = postsFor(staff);
  return staff.isSpecialStaff() && !staff.isWorking && posts.length > 0 && posts.every((post) => !post.isEmpty());
}

/** Whoever has bought him looks for him in the yard. */
function tellOfBreak({ name }: StaffData): UIPromptOptions {
  return { content: I18n.t('KEY_STAFF_BREAK', I18n.t(name)), promptType: PromptType.NOTICE };
}

// The stage

/** Somebody on the stage keeps a newcomer from a post: tells when he can have it. */
function promisePost({ name, objectId }: StaffData): UIPromptOptions {
  Zorv.storage.set(WAITING, [...listWaiting(), objectId]);
  if (!GameSystem.get(PerformModel).isPerformEnd())
    return { content: I18n.t('KEY_STAGE_BUSY', I18n.t(name)), promptType: PromptType.NOTICE };
  const onConfirm = () => {
    Zorv.uiManager.closeAll();
    goToStage();
  };
  return { content: I18n.t('KEY_STAGE_UNPAID', I18n.t(name)), promptType: PromptType.QUESTION, onConfirm };
}

const goToStage = () => Zorv.uiManager.onceClear(() => void openStage());

/**
 * Keeps the promise as soon as the show is over and paid. Then the stage waits for the newcomer's first show. Whoever finds only better
 * ones there by then is not offered their posts.
 */
export function keepPromise(): QueuedWindow[] {
  const staffs = GameSystem.get(StaffModel);
  if (!listWaiting().length || staffs.getWorkingActors().some(({ isShowtime }) => isShowtime)) return [];
  const [staff] = listWaiting()
    .map((id) => staffs.getStaffByObjectId(id))
    .filter((staff) => staff !== undefined)
    .filter((staff) => !staff.isWorking && (choosePost(staff)?.isEmpty() || StaffUtility.getStaffSlot(staff)));
  const post = staff && choosePost(staff);
  if (!post) {
    Zorv.storage.delete(WAITING);
    return [];
  }
  const forget = () =>
    Zorv.storage.set(
      WAITING,
      listWaiting().filter((id) => id !== staff.objectId),
    );
  // Nobody is asked about a free post: it is offered until it has been given.
  if (!post.isEmpty()) forget();
  return givePost(staff, post, () => {
    forget();
    goToStage();
  });
}

/** For somebody who rests and is wanted on the stage. */
export function findPost(staff: StaffData) {
  const post = choosePost(staff);
  if (post) void Zorv.uiManager.showGroup(givePost(staff, post));
  else messages.toast(I18n.t('KEY_STAGE_BUSY', I18n.t(staff.name)));
}

/** A free one, or else that of the weakest who can leave it. */
function choosePost(staff: StaffData) {
  const worthOf = (post: StaffSlotData) => post.staff?.initialScore ?? -1;
  const [post] = postsFor(staff)
    .filter((post) => !post.staff?.hasNotReplace())
    .sort((a, b) => worthOf(a) - worthOf(b));
  return post;
}

/** The player is asked only if somebody has to leave the post. */
function givePost(staff: StaffData, post: StaffSlotData, onEmployed?: OnEmployed): QueuedWindow[] {
  if (post.staff) {
    const question = I18n.t('KEY_STAGE_POST', I18n.t(staff.name), I18n.t(post.staff.name));
    return [queued(UIName.PROMPT, offerPost(staff, post, question, onEmployed))];
  }
  void employ(staff, post, onEmployed);
  return [];
}
