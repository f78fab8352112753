import { ConfigGame } from "../../config/ConfigGame";
import { DefineData } from "../../config/DefineData";
import type { PetLatentInforVO } from "../../config/pet/PetLatentInforVO";
import { must, row } from "../../config/row";
import { SaveMark } from "../../core/scene/SaveMark";
import { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { NeedUtils } from "../good/NeedUtils";
import type { NeedVO } from "../good/NeedVO";
import { SkillGameVO } from "../hero/SkillGameVO";
import { flairsOf } from "./flairsOf";
import type { PetGameVO } from "./PetGameVO";
import { PetGrowWashData } from "./PetGrowWashData";
import type { PetLatentVO } from "./PetLatentVO";
import { PetProxy } from "./PetProxy";
import type { PetSoulVO } from "./PetSoulVO";
import { PetUtils } from "./PetUtils";

/** Label of the skills that can be talents of pets. */
const TALENT = 8;
/** The most latents of one pet with the same attribute. */
const SAME = 3;
/** The quality of a guaranteed reroll; rarely one more. */
const SURE_QUALITY = 4;
const SURE_ODDS = 80;

// Ways to improve a pet. Each function pays and changes it in one synchronous step; false when that is impossible.

export function raisePetSkill({ skillVO }: PetGameVO): boolean {
    const { baseInfo, level, isMaxLevel } = skillVO;
    if (isMaxLevel || !NeedUtils.pay([row("skill_pet", baseInfo.id).getNeedVO(level.v)])) return false;
    level.add(1);
    return true;
}

export function raiseSoul(pet: PetGameVO, { baseInfo, level, isMaxLevel }: PetSoulVO): boolean {
    if (isMaxLevel || !NeedUtils.pay(baseInfo.getNeedList(level.v))) return false;
    level.add(1);
    pet.updateAtt();
    return true;
}

/** Rerolls all talents. */
export function drawTalents(pet: PetGameVO): boolean {
    if (!NeedUtils.pay(pet.petInfo.talentNeeds)) return false;
    const rows = ConfigGame.instance.dict.skill.filter(({ label }) => label === TALENT);
    pet.talentArr = Array.from({ length: PetUtils.randTalentNum }, () => {
        const talent = new SkillGameVO(ArrayUtils.randomOne(rows, true));
        talent.level.setv(MathUtils.randomIntWithMax(1, talent.baseInfo.maxLevel));
        return talent;
    });
    return true;
}

export const openLatent = (pet: PetGameVO, latent: PetLatentVO): boolean =>
    drawLatents(pet, [latent], [DefineData.PET_LATENT_NEED[latent.index]]);

/** Rerolls all open latents. */
export const redrawLatents = (pet: PetGameVO): boolean => drawLatents(pet, pet.openLatents, pet.latentNeeds);

function drawLatents(pet: PetGameVO, latents: readonly PetLatentVO[], price: readonly NeedVO[]): boolean {
    if (!NeedUtils.pay(price)) return false;
    for (const { curID, curValue } of latents) {
        const drawn = ArrayUtils.randomOne(freeLatents(pet));
        curID.setv(drawn.id);
        curValue.setv(drawn.randValue);
    }
    pet.updateAtt();
    return true;
}

/** The latents that can be drawn now. Those being rerolled still count with their old attribute. */
function freeLatents(pet: PetGameVO): PetLatentInforVO[] {
    const held = pet.latentArr.filter(latent => latent.isOpen).map(({ info }) => info.attID);
    return PetProxy.instance.latentConfigs.filter(({ attID }) => held.filter(id => id === attID).length < SAME);
}

/** Pays for new flairs and returns them for the player to choose; null when he cannot pay. */
export function washFlairs(pet: PetGameVO): snum[] | null {
    if (!NeedUtils.pay(pet.petInfo.flairNeeds)) return null;
    return flairsOf(pet).map(() => new snum(MathUtils.randomIntWithMax(100, 1000)));
}

export function takeFlairs(pet: PetGameVO, drawn: readonly snum[]): void {
    for (const [i, flair] of flairsOf(pet).entries()) flair.setv(drawn[i].v);
    pet.updateAtt();
    SaveMark.instance.willSave = true;
}

/** Pays for a new quality and growth and returns them for the player to choose; guaranteed to be good after enough rerolls. */
export function washGrowth({ petInfo, resetNum, isVar }: PetGameVO): PetGrowWashData | null {
    if (!NeedUtils.pay(petInfo.growNeeds)) return null;
    const sure = resetNum.v >= PetProxy.instance.maxResetNum.v;
    resetNum.setv(sure ? 0 : resetNum.v + 1);
    const quality = sure ? SURE_QUALITY + (MathUtils.checkOdds(SURE_ODDS) ? 0 : 1) : PetUtils.randQuality;
    const growth = must(PetProxy.instance.getGrowInfo(quality), "pet_grow", quality);
    return new PetGrowWashData(quality, isVar.v > 0 ? growth.randVar : growth.randNormal);
}

export function takeGrowth(pet: PetGameVO, { quality, grow }: PetGrowWashData): void {
    pet.quality.setv(quality);
    pet.grow.setv(grow);
    pet.updateAtt();
    SaveMark.instance.willSave = true;
}
