/*
 * Exports four effects from World/effects under their FX names.
 */
import { dinerGlow, party, skill, staffGlow } from '../World/effects';

export default { FX_Skill: skill, FX_Glow_Staff: staffGlow, FX_Glow_Diner: dinerGlow, FX_Balloons: party };
