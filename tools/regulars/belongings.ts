/*
 * Flattens a player's state into pairs of kind and id, so that lists taken at different times can
 * be compared pair by pair. Favour, applause, stars and furniture carry their level inside the id,
 * so a rise shows up as a pair that was not there before. The tables serve only to tell when a
 * dish has reached its highest level.
 */
import type { Player } from '@server/player';
import type { TableStore } from '@server/tables';

/** A kind of thing and which one it is: what somebody would tell when it was not there before. */
export type News = [kind: string, id: number | string];

/**
 * The declared return type keeps the pair a tuple where a bare literal could widen to an array of
 * strings and numbers.
 */
export const named = (kind: string, id: number | string): News => [kind, id];

/** Everything that a player has reached, met, found or made better. */
export function belongingsOf(player: Player, tables: TableStore): News[] {
  const outfits = player.employees.flatMap(({ skins, skinsPendingActivation }) => [
    ...skins,
    ...skinsPendingActivation,
  ]);
  // Guest 3 at favour 2 gives "guest 3" and "favour 2 of guest 3", at favour 0 only the first. Pet
  // 5 is the bare 5 at level 1, then "5 at favour 2". Duplicates are not removed.
  return [
    ['level', player.level],
    ...player.dishes.flatMap(({ id, level }) => [
      named('dish', id),
      ...(level === tables.get('Cookbook', id)!.Maxlevel ? [named('perfect dish', id)] : []),
    ]),
    ...player.diners.flatMap(({ id, level }) => [
      named('guest', id),
      ...(level > 0 ? [named('favour', `${level} of guest ${id}`)] : []),
    ]),
    ...player.stories.map(({ storyId }) => named('story', storyId)),
    ...player.employees.map(({ staffId }) => named('colleague', staffId)),
    ...player.garden.flowers.map((id) => named('flower', id)),
    ...player.pets.map(({ petId, level }) => named('pet', level === 1 ? petId : `${petId} at favour ${level}`)),
    ['garden', player.garden.level],
    ['warehouse', player.garden.houseLevel],
    ...player.stage.programs.flatMap(({ programId, level }) => [
      named('show', programId),
      named('applause', `${level} of show ${programId}`),
    ]),
    ...player.cards.map(({ id }) => named('souvenir', id)),
    ...player.collectibles.flatMap(({ collectionId, quality, level }) => [
      named('collectible', collectionId),
      named('star', `${quality}.${level} of collectible ${collectionId}`),
    ]),
    ...[...player.skinsWaiting, ...outfits].map((id) => named('outfit', id)),
    ...player.petSkins.map((id) => named('pet outfit', id)),
    ...player.furniture.filter(({ level }) => level > 0).map(({ id, level }) => named('piece', `${id} level ${level}`)),
  ];
}
