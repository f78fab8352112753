import { Privilege } from "../../config/ids/Privilege";
import { VipProxy } from "../pay/VipProxy";
import { FubenNumVO } from "./FubenNumVO";

/** The guardian beasts, one on each floor. */
export class SLYJ_FubenVO extends FubenNumVO {
    override get maxEnterNum(): number {
        return super.maxEnterNum + VipProxy.instance.getParam(Privilege.SLYJ_ENTRIES);
    }
}
