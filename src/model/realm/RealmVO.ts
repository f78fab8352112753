/*
 * Gives realm battles their energy figure, a single setting shared by all of them, and finds other
 * battles by id through RealmProxy.
 */
import type { RealmInforVO } from "../../config/campaign/RealmInforVO";
import { DefineData } from "../../config/DefineData";
import { StageVO } from "../campaign/StageVO";
import { RealmProxy } from "./RealmProxy";

/** The lord's success in a realm battle. */
export class RealmVO extends StageVO<RealmInforVO> {
    get energy(): number {
        return DefineData.ENERGY_REALM.v;
    }

    protected override getOther(id: number): RealmVO | null {
        return RealmProxy.instance.getVO(id);
    }
}
