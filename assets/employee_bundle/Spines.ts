/*
 * Builds one `Staff_` figure per member of `staff`, from look, job and wardrobe.
 */
import { staff, wardrobe } from '../common_bundle/World/cast';
import { person } from '../common_bundle/World/figures';

export default Object.fromEntries(
  Object.entries(staff).map(([id, member]) => [`Staff_${id}`, person(member.look, member.job, wardrobe(member))]),
);
