import { ConfigGame } from "../../config/ConfigGame";
import { Lang } from "../../config/Lang";
import type { VipInforVO } from "../../config/pay/VipInforVO";
import { snum } from "../../core/snum";
import { once, single } from "../../engine/single";
import { readClaims, writeClaims } from "../ClaimVO";
import type { Holder } from "../Holder";
import { MarkProxy } from "../mark/MarkProxy";
import { Notice } from "../notify";
import { SevenProxy } from "../task/SevenProxy";
import { VipVO } from "./VipVO";

const EXPERIENCE = 22;
const SEVEN_DAYS_VIP = 14;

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
        this.list = rows.toSorted((a, b) => a.id - b.id).map(row => new VipVO(row));
    }

    startNew(): void {
        this.loadData = null;
    }

    /** The level follows once the counters are there. */
    set loadData(section: string | null | undefined) {
        this.level.setv(0);
        readClaims(this.list, section);
    }

    get saveData(): string | null {
        return writeClaims(this.list) || null;
    }

    refreshLevel(): void {
        this.level.setv(this.list.findLast(vip => vip.baseInfo.needExp <= this.curExp)?.baseInfo.id ?? 0);
    }

    addExp(exp: number): void {
        const before = this.level.v;
        MarkProxy.instance.addValue(EXPERIENCE, exp);
        this.refreshLevel();
        if (this.level.v > before) Notice.topText(Lang.load(129, null, this.level.v));
        SevenProxy.instance.addProcess(SEVEN_DAYS_VIP, exp);
    }

    /** How much of an advantage the level brings, 0 for none. */
    getParam(funcID: number): number {
        const level = this.level.v;
        return (level > 0 && ConfigGame.instance.vipFunc.find(row => row.id === funcID)?.getParam(level)) || 0;
    }

    getVO(id: number): VipVO | null {
        return this.list.find(vip => vip.baseInfo.id === id) ?? null;
    }

    get curExp(): number {
        return MarkProxy.instance.getValue(EXPERIENCE);
    }

    get maxExp(): number {
        return this.list[this.list.length - 1]?.baseInfo.needExp ?? 0;
    }

    /** Gathers by itself in battle. */
    get isGatherAuto(): boolean {
        return this.getParam(1) >= 1;
    }
}
