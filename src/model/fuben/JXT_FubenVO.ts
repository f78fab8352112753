import { Privilege } from "../../config/ids/Privilege";
import { MathUtils } from "../../core/utils/MathUtils";
import { VipProxy } from "../pay/VipProxy";
import { FubenNumVO } from "./FubenNumVO";

/** The battle against copies of the strongest hero. */
export class JXT_FubenVO extends FubenNumVO {
    /** The shares of the hero's hit points, attack, physical and magic defence that his copies have. */
    get copyFactors(): number[] {
        return [1, 2, 3, 4].map(index => this.baseInfo.getArg(index));
    }

    /** Tokens won, different each time. */
    get randTokens(): number {
        return MathUtils.randomIntWithMax(this.baseInfo.getArg(5), this.baseInfo.getArg(6));
    }

    override get maxEnterNum(): number {
        return super.maxEnterNum + VipProxy.instance.getParam(Privilege.JXT_ENTRIES);
    }
}
