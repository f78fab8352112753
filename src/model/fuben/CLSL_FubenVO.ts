/*
 * Adds the extra entries from a VIP privilege to the number that the base class allows.
 */
import { Privilege } from "../../config/ids/Privilege";
import { VipProxy } from "../pay/VipProxy";
import { FubenNumVO } from "./FubenNumVO";

/** The daily trial of pets. */
export class CLSL_FubenVO extends FubenNumVO {
    override get maxEnterNum(): number {
        return super.maxEnterNum + VipProxy.instance.getParam(Privilege.CLSL_ENTRIES);
    }
}
