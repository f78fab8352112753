import type { UnionInforVO } from "../../config/union/UnionInforVO";
import { once, single } from "../../engine/single";
import { ask } from "../../net/ask";
import { Union_Enter_Req } from "../../net/req/union/Union_Enter_Req";
import type { UnionData } from "./UnionData";

/** The lord's union, as far as the server has told. */
export class UnionProxy {
    static get instance(): UnionProxy {
        return single(UnionProxy);
    }

    /** What founding one costs, in ingots. */
    static readonly PRICE = 888;

    /** By rising level. */
    configs: UnionInforVO[] = [];
    /** The union's id as last known, 0 without one. */
    enterID = 0;
    /** Null until the union was entered. */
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

    /** Asks for the union's present state; the reply puts it here. False when there was none. */
    async checkEnter(): Promise<boolean> {
        return (await ask(new Union_Enter_Req())) !== null;
    }

    /** The `data` as the rooms of the union use it: nobody enters them without. */
    get own(): UnionData {
        return this.data!;
    }

    /** The union's level by its experience. */
    get curInfo(): UnionInforVO {
        const { exp } = this.own;
        return this.configs.findLast(row => row.exp <= exp) ?? this.configs[0];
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
