/*
 * Builds a RealmVO from each config row and hands them to the stage list through setList, on the
 * one shared instance where RealmVO and the realm areas look battles up.
 */
import type { RealmInforVO } from "../../config/campaign/RealmInforVO";
import { once, single } from "../../engine/single";
import { StageList } from "../campaign/StageList";
import type { Holder } from "../Holder";
import { RealmVO } from "./RealmVO";

/** The realm battles. */
export class RealmProxy extends StageList<RealmVO> implements Holder {
    static get instance(): RealmProxy {
        return single(RealmProxy);
    }

    constructor() {
        super();
        once(RealmProxy, "instance!");
    }

    set configs(rows: RealmInforVO[]) {
        this.setList(rows.map(row => new RealmVO(row)));
    }
}
