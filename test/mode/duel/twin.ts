import { LordProxy } from "../../../src/model/lord/LordProxy";
import { LordVO } from "../../../src/model/lord/LordVO";

/** Another lord with the same heroes as the player. */
export function twin(): LordVO {
    const lord = new LordVO();
    lord.loadData = JSON.parse(JSON.stringify(LordProxy.instance.vo.saveData));
    return lord;
}
