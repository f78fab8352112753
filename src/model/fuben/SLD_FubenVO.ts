import type { ArgData } from "../../config/ArgData";
import { Privilege } from "../../config/ids/Privilege";
import { ParseUtils } from "../../config/ParseUtils";
import { LordProxy } from "../lord/LordProxy";
import { VipProxy } from "../pay/VipProxy";
import { FubenNumVO } from "./FubenNumVO";

/** The bosses that split into copies; their stats stand in the dungeon's own row. */
export class SLD_FubenVO extends FubenNumVO {
    readonly argList: ArgData[] = ParseUtils.newArg(this.baseInfo.extraArg);

    override get maxEnterNum(): number {
        return super.maxEnterNum + VipProxy.instance.getParam(Privilege.SLD_ENTRIES);
    }

    /** The rating of the lord's ten strongest heroes from which they may sweep the island. */
    get needBR(): number {
        return this.baseInfo.getArg(4);
    }

    get canSD(): boolean {
        return LordProxy.instance.vo.hero.maxTenBr >= this.needBR;
    }
}
