import { Privilege } from "../../config/ids/Privilege";
import { VipProxy } from "../pay/VipProxy";
import { FubenNumVO } from "./FubenNumVO";

/** The quiz. */
export class SZQR_FubenVO extends FubenNumVO {
    override get maxEnterNum(): number {
        return super.maxEnterNum + VipProxy.instance.getParam(Privilege.QUIZ_ENTRIES);
    }
}
