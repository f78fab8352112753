import type { Grail_Make_Infor_VO } from "../../config/goods/Grail_Make_Infor_VO";
import type { GrailInforVO } from "../../config/goods/GrailInforVO";
import { MathUtils } from "../../core/utils/MathUtils";
import { NeedUtils } from "../good/NeedUtils";
import { NeedVO } from "../good/NeedVO";
import { GrailProxy } from "./GrailProxy";
/** What is missing for a grail: a good, or a grail that goes into it. */
export const findShort = ({ allList }: Grail_Make_Infor_VO): GrailInforVO | NeedVO | undefined =>
    allList.find(need => (need instanceof NeedVO ? need.isLack : !GrailProxy.instance.isExist(need.id)));

/** Forges a grail: what goes in is gone, whatever comes out. Null when something is missing or the lord has it already. */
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
