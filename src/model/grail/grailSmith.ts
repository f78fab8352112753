import type { AttData } from "../../config/AttData";
import type { Grail_Make_Infor_VO } from "../../config/goods/Grail_Make_Infor_VO";
import type { GrailInforVO } from "../../config/goods/GrailInforVO";
import { row } from "../../config/row";
import { MathUtils } from "../../core/utils/MathUtils";
import { NeedUtils } from "../good/NeedUtils";
import { NeedVO } from "../good/NeedVO";
import { GrailProxy } from "./GrailProxy";
import { GrailUtils } from "./GrailUtils";
import type { GrailVO } from "./GrailVO";

// Forging and improving grails. Each function pays and grants in one synchronous step.

/** The first missing ingredient of a recipe: a good or another grail. */
export const findShort = ({ allList }: Grail_Make_Infor_VO): GrailInforVO | NeedVO | undefined =>
    allList.find(need => (need instanceof NeedVO ? need.isLack : !GrailProxy.instance.isExist(need.id)));

/** Pays for new attributes and returns them for the player to choose; null when he cannot pay. */
export function washGrail({ baseInfo }: GrailVO): AttData[] | null {
    return NeedUtils.pay(row("grail_wash", baseInfo.id).needList) ? GrailUtils.newAttList(baseInfo.attList) : null;
}

/** Forges a grail; the ingredients are used up even if it fails. Null when one is missing or the player already has the grail. */
export function makeGrail(recipe: Grail_Make_Infor_VO, chance: number, stones: NeedVO): boolean | null {
    if (GrailProxy.instance.isExist(recipe.id) || findShort(recipe) || !NeedUtils.pay([stones])) return null;
    for (const need of recipe.allList) {
        if (need instanceof NeedVO) NeedUtils.useOne(need);
        else GrailProxy.instance.delete(need.id);
    }
    const success = MathUtils.checkOdds(chance);
    if (success) GrailProxy.instance.addNew(recipe.id);
    return success;
}
