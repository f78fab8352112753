import type { snum } from "../../core/snum";
import type { PetGameVO } from "./PetGameVO";

/** Health, attack, physical and magic defence. */
export const flairsOf = ({ flair_hp, flair_attack, flair_phy, flair_mag }: PetGameVO): snum[] => [
    flair_hp,
    flair_attack,
    flair_phy,
    flair_mag,
];
