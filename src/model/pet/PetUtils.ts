import type { Pet } from "../../config/ids/Pet";
import { must } from "../../config/row";
import { MathUtils } from "../../core/utils/MathUtils";
import { AttUtils } from "../hero/AttUtils";
import { PetGameVO } from "./PetGameVO";
import { PetProxy } from "./PetProxy";

/** Creates pets, and calculates their growth. */
export class PetUtils {
    static create(id: Pet, isVariant = false): PetGameVO {
        const pet = new PetGameVO(id);
        const quality = PetUtils.randQuality;
        const growth = must(PetProxy.instance.getGrowInfo(quality), "pet_grow", quality);
        pet.quality.setv(quality);
        pet.isVar.setv(isVariant ? 1 : 0);
        pet.grow.setv(isVariant ? growth.randVar : growth.randNormal);
        for (const flair of [pet.flair_hp, pet.flair_attack, pet.flair_phy, pet.flair_mag]) {
            flair.setv(MathUtils.randomIntWithMax(100, 1000));
        }
        pet.nature.setv(MathUtils.checkOdds(75) ? 0 : 1);
        pet.updateAtt();
        return pet;
    }

    static addAtt(pet: PetGameVO, id: number, value: number, isPer: boolean): void {
        AttUtils.addArmyAtt(pet, id, value, isPer);
    }

    /** The experience from a pet's level to the next. */
    static countExp(level: number): number {
        return level < 50 ? 90 * level * level + 200 : 900 * level * level - 2_000_000;
    }

    static get randQuality(): number {
        return drawStep([20, 70, 91, 96, 99, 100]);
    }

    /** Draws a number of talents. */
    static get randTalentNum(): number {
        return drawStep([60, 85, 100]) + 1;
    }
}

/** The index of the first bound that a draw from 1 to 100 does not pass. */
function drawStep(bounds: number[]): number {
    const drawn = MathUtils.randomIntWithMax(1, 100);
    return bounds.findIndex(bound => drawn <= bound);
}
