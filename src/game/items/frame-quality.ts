/** People and their outfits have eleven qualities, of which two share a frame. Frames count from 1, their pages from 0. */
export const frameQuality = (quality = 1) => Math.ceil(quality / 2);
