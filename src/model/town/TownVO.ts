/*
 * Joins a town's fixed row with its three changeable values. The mission, governor and trouble row
 * are looked up on each read instead of being kept, so the town follows changes made elsewhere.
 */
import { ConfigGame } from "../../config/ConfigGame";
import type { TownInforVO } from "../../config/town/TownInforVO";
import type { TroubleInforVO } from "../../config/town/TroubleInforVO";
import { snum } from "../../core/snum";
import { MissionProxy } from "../campaign/MissionProxy";
import type { MissionVO } from "../campaign/MissionVO";
import { VassalProxy } from "../hero/VassalProxy";
import type { VassalVO } from "../hero/VassalVO";

/** A town of the mansion. */
export class TownVO {
    /** The governor, 0 for none. */
    readonly heroID = new snum();
    /** 1 once it was probed. */
    readonly status = new snum();
    /** The trouble that it has, 0 for none. */
    readonly trouble = new snum();

    constructor(readonly baseInfo: TownInforVO) {}

    get isOpen(): boolean {
        return !!this.mission?.starFinish;
    }

    get hasHero(): boolean {
        return this.heroID.v > 0;
    }

    get isProbeFinish(): boolean {
        return this.status.v >= 1;
    }

    get isTrouble(): boolean {
        return this.trouble.v >= 1;
    }

    get troubleInfo(): TroubleInforVO | null {
        return ConfigGame.instance.getInfo(this.trouble.v, "trouble");
    }

    get name(): string {
        return this.mission?.baseInfo.name ?? "";
    }

    get vassalVO(): VassalVO | null {
        return VassalProxy.instance.getVO(this.heroID.v);
    }

    get sortIndex(): number {
        // Town 7 without a governor gives 1007, while town 3 with a governor and trouble 2 gives
        // 203. The order holds only as long as the id and trouble part stays below 1000.
        return this.baseInfo.id + 100 * this.trouble.v + (this.hasHero ? 0 : 1000);
    }

    /** The tax that its governor collects. */
    get countTaxNum(): number {
        // Call this only for a town whose governor is found; without one the destructuring throws.
        const { policy, loyal } = this.vassalVO!;
        // A base of 150, policy 60 and loyalty 90 give 150 * 1.3 * 0.9 = 175.5, rounded up to 176.
        return Math.ceil(this.baseInfo.taxNum * (1 + 0.005 * policy) * loyal.v * 0.01);
    }

    private get mission(): MissionVO | null {
        return MissionProxy.instance.getVO(this.baseInfo.openID);
    }
}
