import { once, single } from "../../engine/single";
import { Notice } from "../notify";

/** The regions in the sheep hunt. */
export class SheepProxy {
    static get instance(): SheepProxy {
        return single(SheepProxy);
    }

    /** Null when the server is to be asked again. */
    rankList: RankSheepData[] | null = null;

    constructor() {
        once(SheepProxy);
    }

    /** The ranking is fetched at most once a minute. */
    async gotoScene(): Promise<void> {
        if (!this.rankList || !TimeProxy.instance.sheep.running) {
            await new Promise<void>(done => {
                const request = new Sheep_Get_Rank_Req();
                request.initCallback(() => done(), null);
                request.send();
            });
        }
        Notice.scene("sheep");
    }

    /** 0 when the region is not listed. */
    getRankNum(id: number): number {
        return this.rankList?.find(region => region.id === id)?.rankNum ?? 0;
    }
}
