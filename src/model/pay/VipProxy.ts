/*
 * Derives the VIP level from the experience counter in `MarkProxy` and answers what that level
 * brings. The level itself is not saved: `saveData` holds the gift claims, and `refreshLevel`
 * computes the level from the counter. `configs` has to be set first, as claims and level are both
 * worked out on the list. `addExp` raises the counter, recomputes the level and then reports the
 * gain.
 */
import { ConfigGame } from "../../config/ConfigGame";
import { Counter } from "../../config/ids/Counter";
import { Privilege } from "../../config/ids/Privilege";
import { SevenGoal } from "../../config/ids/Progress";
import { Lang } from "../../config/Lang";
import type { VipInforVO } from "../../config/pay/VipInforVO";
import { snum } from "../../core/snum";
import { once, single } from "../../engine/single";
import { readClaims, writeClaims } from "../ClaimVO";
import type { Holder } from "../Holder";
import { ModelText } from "../ModelText";
import { MarkProxy } from "../mark/MarkProxy";
import { Notice } from "../notify";
import { SevenProxy } from "../task/SevenProxy";
import { VipVO } from "./VipVO";

/** The lord's VIP level and what it brings. */
export class VipProxy implements Holder {
    static get instance(): VipProxy {
        return single(VipProxy);
    }

    /** By rising level. */
    list: VipVO[] = [];
    readonly level = new snum();

    constructor() {
        once(VipProxy);
    }

    set configs(rows: VipInforVO[]) {
        this.list = [...rows].sort((a, b) => a.id - b.id).map(row => new VipVO(row));
    }

    startNew(): void {
        this.loadData = null;
    }

    /** The level is set later, in `handleEnter`, as it depends on the counters. */
    set loadData(section: string | null | undefined) {
        this.level.setv(0);
        readClaims(this.list, section);
    }

    get saveData(): string | null {
        return writeClaims(this.list) || null;
    }

    handleEnter(): void {
        this.refreshLevel();
    }

    refreshLevel(): void {
        // Takes the last row whose `needExp` is reached, which relies on the rising order of the
        // list. With needs of 10, 50 and 100 and 60 experience, the second row gives the level;
        // below 10 it is 0.
        this.level.setv(this.list.filter(vip => vip.baseInfo.needExp <= this.curExp).at(-1)?.baseInfo.id ?? 0);
    }

    addExp(exp: number): void {
        // Read before the refresh so that a rise can be noticed. A jump over several levels gives
        // one notice, with the final level.
        const before = this.level.v;
        MarkProxy.instance.addValue(Counter.VIP_EXP, exp);
        this.refreshLevel();
        if (this.level.v > before) Notice.topText(Lang.load(ModelText.VIP_LEVEL_UP, null, this.level.v));
        SevenProxy.instance.addProcess(SevenGoal.VIP_EXP, exp);
    }

    /** The parameter of a privilege at the current level, 0 for none. */
    getParam(funcID: Privilege): number {
        const level = this.level.v;
        // Level 0 skips the lookup, and the final `|| 0` also covers an unknown privilege.
        return (level > 0 && ConfigGame.instance.vipFunc.find(row => row.id === funcID)?.getParam(level)) || 0;
    }

    getVO(id: number): VipVO | null {
        return this.list.find(vip => vip.baseInfo.id === id) ?? null;
    }

    get curExp(): number {
        return MarkProxy.instance.getValue(Counter.VIP_EXP);
    }

    get maxExp(): number {
        return this.list[this.list.length - 1]?.baseInfo.needExp ?? 0;
    }

    /** Whether materials are gathered automatically in battle. */
    get isGatherAuto(): boolean {
        return this.getParam(Privilege.AUTO_GATHER) >= 1;
    }
}
