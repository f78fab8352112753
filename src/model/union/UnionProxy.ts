import type { UnionInforVO } from "../../config/union/UnionInforVO";
import { once, single } from "../../engine/single";
import { ask } from "../../net/ask";
import { Union_Enter_Req } from "../../net/req/union/Union_Enter_Req";
import type { UnionData } from "./UnionData";

/** The player's guild, as last received from the server. */
export class UnionProxy {
    static get instance(): UnionProxy {
        return single(UnionProxy);
    }

    /** What founding one costs, in ingots. */
    static readonly PRICE = 888;

    /** By rising level. */
    configs: UnionInforVO[] = [];
    /** The guild's id as last known, 0 without one. */
    enterID = 0;
    /** Null until the guild was entered. */
    data: UnionData | null = null;
    /** Where the members stand in the hall: x, y, width, height. */
    readonly standArr = [
        [5, 385, 94, 25],
        [164, 228, 104, 33],
        [178, 400, 96, 104],
        [484, 167, 64, 81],
        [418, 265, 192, 69],
        [466, 343, 204, 69],
        [395, 485, 139, 48],
        [767, 313, 164, 21],
        [787, 400, 62, 38],
        [792, 488, 58, 48],
        [861, 508, 33, 24],
    ].map(([x, y, width, height]) => ({ x, y, width, height }));

    constructor() {
        once(UnionProxy);
    }

    initilize(unionID: number): void {
        this.enterID = unionID;
        this.data = null;
    }

    /** Requests the guild's current state, which the reply stores in `data`. False without an accepted reply. */
    async checkEnter(): Promise<boolean> {
        return (await ask(new Union_Enter_Req())) !== null;
    }

    /** `data` for the guild's screens, which are only open while it is not null. */
    get own(): UnionData {
        return this.data!;
    }

    /** The guild's level by its experience. */
    get curInfo(): UnionInforVO {
        const { exp } = this.own;
        return this.configs.filter(row => row.exp <= exp).at(-1) ?? this.configs[0];
    }

    getInfo(level: number): UnionInforVO | null {
        return this.configs.find(row => row.level === level) ?? null;
    }

    get isJoin(): boolean {
        return this.enterID > 0 || this.data !== null;
    }

    get curID(): number {
        return this.data?.unionID ?? this.enterID;
    }
}
