import { LordVO } from "../../model/lord/LordVO";

/** Another player's lord, from his record. */
export function readLord(text: string): LordVO {
    const lord = new LordVO();
    lord.loadData = JSON.parse(text);
    return lord;
}
