import { App, PhoneNumber } from "../../config/ids/App";
import { PhoneProxy } from "./PhoneProxy";
import { PhoneVO } from "./PhoneVO";

/** The sheep hunt, whose number one has to call first. */
export class PhoneSheepVO extends PhoneVO {
    override get visible(): boolean {
        return !!PhoneProxy.instance.getVO(App.DIAL).getVO(PhoneNumber.SHEEP)?.status.v;
    }
}
