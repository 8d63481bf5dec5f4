/** So many people are drawn of each ordinary kind, see `climber` in the cast. */
const FACES = 11;

/** The one whom pictures show that mean the kind and nobody in particular. */
export const FACE_OF_KIND = 1;

/** Colleagues of one kind and quality are different people, each the same from the résumé to the last day. */
export const faceOf = (uniqueId: number) => 1 + (uniqueId % FACES);
