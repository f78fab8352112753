import { Privilege } from "../../config/ids/Privilege";
import { VipProxy } from "../pay/VipProxy";
import { FubenNumVO } from "./FubenNumVO";

/** The battle against copies of the strongest hero. */
export class JXT_FubenVO extends FubenNumVO {
    override get maxEnterNum(): number {
        return super.maxEnterNum + VipProxy.instance.getParam(Privilege.JXT_ENTRIES);
    }
}
