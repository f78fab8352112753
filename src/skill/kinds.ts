export { ActiveSkill } from "./ActiveSkill";
export { ASkill } from "./ASkill";
export { GrailActiveSkill } from "./GrailActiveSkill";
export { OddActiveSkill } from "./OddActiveSkill";
export { PackActiveSkill } from "./PackActiveSkill";
export { PetActiveSkill } from "./PetActiveSkill";
export { SeizeSkill } from "./SeizeSkill";
export { TalentSkill } from "./TalentSkill";
