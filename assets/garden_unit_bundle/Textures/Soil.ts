import { soilBed } from '../../common_bundle/World/garden';
import { picture } from '../../common_bundle/World/paint';

/** A field has four of these beds. 0 is what nobody has dug yet. */
export default Object.fromEntries(
  [0, 1, 2, 3, 4].map((level) => {
    const { box, art } = soilBed(level);
    return [`soil_${level}`, picture(box, art)];
  }),
);
