import { SceneID } from "../../core/scene/SceneID";
import { once, single } from "../../engine/single";
import { ask } from "../../net/ask";
import { TimeProxy } from "../../net/clock/TimeProxy";
import type { RankSheepData } from "../../net/req/rank/RankSheepData";
import { Sheep_Get_Rank_Req } from "../../net/req/rank/Sheep_Get_Rank_Req";
import { Notice } from "../notify";

/** The regions in the sheep hunt. */
export class SheepProxy {
    static get instance(): SheepProxy {
        return single(SheepProxy);
    }

    /** Null when the ranking has to be requested again. */
    rankList: RankSheepData[] | null = null;

    constructor() {
        once(SheepProxy);
    }

    /** The ranking is fetched at most once a minute; false when it does not come. */
    async gotoScene(): Promise<boolean> {
        const fresh = this.rankList && TimeProxy.instance.sheep.running;
        if (!fresh && !(await ask(new Sheep_Get_Rank_Req()))) return false;
        Notice.scene(SceneID.SHEEP);
        return true;
    }

    /** 0 when the region is not listed. */
    getRankNum(id: number): number {
        return this.rankList?.find(region => region.id === id)?.rankNum ?? 0;
    }
}
