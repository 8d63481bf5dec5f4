import type { Dish, Reward } from '@/game/common/records';
import { FuncId, ItemId, RewardsTypeItem } from '@/game/common/vocabulary';
import { inPlaceOfDouble, inPlaceOfTickets } from '@/game/items/in-place-of-double';
import { refuse } from '../refusal';
import type { Turn } from '../turn';
import { seesNoVideos } from './cards';
import { giveSkin, isEmployed, ownsSkin, welcome } from './employees';
import { isOpen } from './functions';
import { givePiece, isFiner } from './pieces';

/** `QualityType` of people who exist once. */
const SPECIAL = 2;
/** What outfits say that come from surprises. */
const FROM_SURPRISES = 'KEY_SKIN_WAY_1';

/** A reward as the tables write it: [kind, id, n]. */
export type Prize = readonly [kind: number, id: number, n: number] | readonly number[];

/** Gives rewards of every kind. This is the only way in which a player gains something that is not an item. */
export function grant(turn: Turn, prizes: readonly Prize[], times = 1): void {
  for (const [kind = 0, id = 0, n = 0] of prizes) {
    const give = GRANTS[kind as RewardsTypeItem] ?? refuse();
    give(turn, id, n, times);
  }
}

/** Gives item pairs whose coins are a share of the level's advertising coins. */
export function grantGoods(turn: Turn, kind: number, pairs: readonly (readonly number[])[], times = 1): void {
  for (const [id = 0, n = 0] of pairs) {
    const isCoins = id === ItemId.COIN && kind <= RewardsTypeItem.ITEM;
    grant(turn, [[isCoins ? RewardsTypeItem.COIN : kind || RewardsTypeItem.ITEM, id, n]], times);
  }
}

type Check = (turn: Turn, id: number, n?: number) => boolean;

/** Of these nobody gets a second. */
const OWNS: Partial<Record<RewardsTypeItem, Check>> = {
  [RewardsTypeItem.SKIN]: ownsSkin,
  [RewardsTypeItem.FURNITURE]: ({ player }, id, level) =>
    player.furniture.some((piece) => piece.id === id && piece.level === level),
  [RewardsTypeItem.DISH]: ({ player }, id) => player.dishes.some((dish) => dish.id === id),
  [RewardsTypeItem.STAFF]: (turn, id) => turn.row('Staff', id).QualityType === SPECIAL && isEmployed(turn, id),
  [RewardsTypeItem.PET]: ({ player }, id) => player.pets.some(({ petId }) => petId === id),
  [RewardsTypeItem.PET_SKIN]: ({ player }, id) => player.petSkins.includes(id),
  [RewardsTypeItem.DINER]: ({ player }, id) => player.diners.some((diner) => diner.id === id),
  [RewardsTypeItem.GARDEN_FLOWER]: ({ player }, id) => player.garden.flowers.includes(id),
};

/** Whether it is a thing of a kind that is owned, and not used up. */
export const canBeOwned = ([kind]: Prize) => (kind as RewardsTypeItem) in OWNS;

/** Whether the player has this very thing already. */
export function isOwned(turn: Turn, [kind, id = 0, n]: Prize): boolean {
  return OWNS[kind as RewardsTypeItem]?.(turn, id, n) ?? false;
}

/** What the player gets of these: gems in place of what he has already, and of tickets that a card makes useless. */
export function withoutDoubles(turn: Turn, prizes: readonly Prize[]): Prize[] {
  return prizes.map((prize) => {
    if (isOwned(turn, prize)) return inPlaceOfDouble(prize[0]);
    return isTicket(prize) && seesNoVideos(turn) ? inPlaceOfTickets(prize[2]) : prize;
  });
}

const isTicket = ([kind, id]: Prize) => kind === RewardsTypeItem.ITEM && id === ItemId.AD_FREE;

/**
 * Whether these are worth offering: nothing among them is owned, worse than what is in use, or for somebody who is not there or a place
 * that is not open.
 */
export function areOfUse(turn: Turn, prizes: readonly Prize[]): boolean {
  const comesAlong = (staffId: number) => prizes.some(([kind, id]) => kind === RewardsTypeItem.STAFF && id === staffId);
  return prizes.every((prize) => {
    const [kind, id = 0, n = 0] = prize;
    const wearer = kind === RewardsTypeItem.SKIN ? turn.row('EmployeeSkin', id).EmployeeID : 0;
    // His clothes may be waiting for him already.
    if (comesAlong(wearer)) return true;
    if (isOwned(turn, prize) || (isTicket(prize) && seesNoVideos(turn))) return false;
    if (kind === RewardsTypeItem.STAFF) return turn.player.level >= turn.row('Staff', id).Unlock_Level;
    if (kind === RewardsTypeItem.GARDEN_FLOWER) return isOpen(turn, FuncId.GARDEN);
    if (kind === RewardsTypeItem.FURNITURE) return isFiner(turn, id, n);
    if (kind === RewardsTypeItem.ITEM && id === ItemId.RANDOM_SKIN) return surprises(turn).length > 0;
    if (kind === RewardsTypeItem.SKIN) return isEmployed(turn, wearer);
    if (kind !== RewardsTypeItem.PET_SKIN) return true;
    return isOwned(turn, [RewardsTypeItem.PET, turn.row('PetSkin', id).PetID]);
  });
}

/** The outfits that a surprise can hold: somebody on the team can wear them, and nobody has them. */
function surprises(turn: Turn): number[] {
  const outfits = turn.tables.list('EmployeeSkin').filter(({ GetWay }) => GetWay === FROM_SURPRISES);
  return outfits.filter(({ ID }) => areOfUse(turn, [[RewardsTypeItem.SKIN, ID, 1]])).map(({ ID }) => ID);
}

export function asPrize({ type, id, nums }: Reward): Prize {
  return [type, id, nums];
}

/** Coins worth that percentage of what the level's advertising brings, rounded up. */
export function advertisingCoins(turn: Turn, percent: number): number {
  return Math.ceil((percent * (turn.tables.get('Restaurant', turn.player.level)?.AdvertisingCoins ?? 0)) / 100);
}

type Grant = (turn: Turn, id: number, n: number, times: number) => void;

const GRANTS: Record<RewardsTypeItem, Grant> = {
  [RewardsTypeItem.ITEM]: (turn, id, n, times) => {
    if (id === ItemId.RANDOM_SKIN) for (let left = n * times; left > 0; left--) surprise(turn);
    else turn.give(id, n * times);
  },
  [RewardsTypeItem.COIN]: (turn, _id, n, times) => turn.give(ItemId.COIN, advertisingCoins(turn, n) * times),
  [RewardsTypeItem.SKIN]: (turn, id) => giveSkin(turn, id),
  [RewardsTypeItem.MIX_GAME_MATERIAL]: (turn, id) => giveProp(turn, id),
  [RewardsTypeItem.FURNITURE]: (turn, id, level) => givePiece(turn, id, level),
  [RewardsTypeItem.DISH]: (turn, id) => giveDish(turn, id),
  [RewardsTypeItem.STAFF]: (turn, id, quality) => {
    if (isOwned(turn, [RewardsTypeItem.STAFF, id])) grant(turn, [inPlaceOfDouble(RewardsTypeItem.STAFF)]);
    else welcome(turn, id, quality);
  },
  [RewardsTypeItem.PET]: (turn, id) => givePet(turn, id),
  [RewardsTypeItem.PET_SKIN]: (turn, id) => givePetSkin(turn, id),
  [RewardsTypeItem.PET_FURNITURE]: () => {},
  [RewardsTypeItem.DINER]: (turn, id) => meetDiner(turn, id),
  [RewardsTypeItem.GARDEN_FLOWER]: (turn, id) => giveFlower(turn, id),
};

/** One of the outfits that are still missing; when there is none, what lies in the box instead. */
function surprise(turn: Turn) {
  const outfit = turn.pick(surprises(turn));
  if (outfit) giveSkin(turn, outfit);
  else turn.give(ItemId.RANDOM_SKIN, 1);
}

/** A new dish starts at level 1; one that is owned already is practised, and gives inspiration once it is perfect. */
export function giveDish(turn: Turn, id: number): void {
  const { Maxlevel, MaxlvConversion } = turn.row('Cookbook', id);
  const dish = turn.player.dishes.find((owned) => owned.id === id);
  turn.dishes.add(id);
  if (!dish) turn.player.dishes.push({ id, level: 1, exp: 0, sales: 0, unlockReward: false });
  else if (dish.level >= Maxlevel) turn.give(ItemId.INSPIRATION, MaxlvConversion);
  else practise(turn, dish);
}

/**
 * Adds experience for another copy of a dish: a percentage of what the level costs. Levels that cost items are not
 * reached this way.
 */
function practise(turn: Turn, dish: Dish) {
  const { Cost, CostItems } = turn.row('CookbookLevel', dish.id, dish.level);
  const { LvupConversion } = turn.row('Cookbook', dish.id);
  dish.exp = Math.min(Cost, dish.exp + Math.ceil((Cost * LvupConversion) / 100));
  if (dish.exp < Cost || CostItems.length) return;
  dish.level++;
  dish.exp = 0;
}

export function meetDiner(turn: Turn, id: number): void {
  turn.row('Customer', id);
  if (!turn.player.diners.some((diner) => diner.id === id)) turn.player.diners.push({ id, level: 0, exp: 0 });
}

/** It comes when the merge game is next opened: a grid that is open now would not know of it. */
function giveProp(turn: Turn, id: number) {
  turn.row('MixGame', id);
  turn.player.merge.waiting.push(id);
}

function givePet(turn: Turn, id: number) {
  turn.row('Pet', id);
  const { pets } = turn.player;
  if (pets.some((pet) => pet.petId === id)) return;
  const clocks = { feedAt: 0, strokeAt: 0, findAt: 0 };
  pets.push({ petId: id, name: '', level: 1, exp: 0, skin: 0, freeRenames: 0, paidRenames: 0, ...clocks });
}

function givePetSkin(turn: Turn, id: number) {
  turn.row('PetSkin', id);
  const { petSkins } = turn.player;
  if (petSkins.includes(id)) return;
  petSkins.push(id);
  turn.petSkins.push(id);
}

function giveFlower(turn: Turn, id: number) {
  turn.row('GardenV2Flower', id);
  const { garden } = turn.player;
  if (!garden.flowers.includes(id)) garden.flowers.push(id);
  garden.cultivable = garden.cultivable.filter((flower) => flower !== id);
}
