/*
 * Keeps the player's goods as one flat list of stacks, next to the config rows and a map that
 * finds a row by id. Gains enter through addItem, which passes energy and VIP experience to other
 * proxies and puts the rest on a stack. Costs leave through useItem, which drops a stack once it
 * is used up. Both stack changes set the save mark. The rows must be set before loadData runs,
 * because a stack is built from its row.
 */
import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import { GoodTab } from "../../config/goods/GoodTab";
import { Good, type GoodUse } from "../../config/ids/Good";
import { HonorGoal } from "../../config/ids/Progress";
import { must } from "../../config/row";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { SaveMark } from "../../core/scene/SaveMark";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { once, single } from "../../engine/single";
import type { Holder } from "../Holder";
import { LordProxy } from "../lord/LordProxy";
import { VipProxy } from "../pay/VipProxy";
import { readRecords } from "../records";
import { HonorProxy } from "../task/HonorProxy";
import { GoodUtils } from "./GoodUtils";
import type { GoodVO } from "./GoodVO";

/** The lord's bag of goods, and the rows of all goods and equipment. */
export class GoodProxy implements Holder {
    static get instance(): GoodProxy {
        return single(GoodProxy);
    }

    list: GoodVO[] = [];
    private _configs: GoodInforVO[] = [];
    private readonly rows = new Map<number, GoodInforVO>();

    constructor() {
        once(GoodProxy);
    }

    get configs(): GoodInforVO[] {
        return this._configs;
    }

    set configs(rows: GoodInforVO[]) {
        this._configs = rows;
        this.rows.clear();
        // The first row with an id wins in the map, while getInfoByType goes through the full
        // array and so returns duplicates too.
        for (const row of rows) if (!this.rows.has(row.id)) this.rows.set(row.id, row);
    }

    startNew(): void {
        this.list = [];
    }

    set loadData(section: string | null | undefined) {
        this.startNew();
        for (const record of readRecords(section)) {
            const good = GoodUtils.newGood(record[0]);
            // A record whose id has no row, or belongs to equipment, is skipped.
            if (!good) continue;
            good.loadData = record;
            this.list.push(good);
        }
    }

    get saveData(): string {
        return this.list.map(good => good.saveData).join("|");
    }

    getInfo(id: Good): GoodInforVO | null {
        return this.rows.get(Number(id)) ?? null;
    }

    /** The good or piece of equipment that must exist. */
    row(id: Good): GoodInforVO {
        return must(this.getInfo(id), "good", id);
    }

    getInfoByType(funcType: GoodUse): GoodInforVO[] {
        return this._configs.filter(row => row.funcType === funcType);
    }

    getVO(id: Good): GoodVO | null {
        return this.list.find(good => good.baseInfo.id === id) ?? null;
    }

    getNum(id: Good): number {
        return this.getVO(id)?.amount.v ?? 0;
    }

    getType(funcType: GoodUse): GoodVO[] {
        return this.list.filter(good => good.baseInfo.funcType === funcType);
    }

    /** The stacks of a depot tab, sorted for display. */
    getLabel(label: number): GoodVO[] {
        // The filter yields a new array, so sorting leaves the order of the bag alone. Keys are
        // worked out once per stack because a token's key needs a hero lookup.
        return this.list
            .filter(good => good.baseInfo.label === label)
            .map(good => ({ good, key: label === GoodTab.TOKENS ? tokenIndex(good) : good.sortFuncIndex }))
            .sort((a, b) => b.key - a.key)
            .map(({ good }) => good);
    }

    addItem(id: Good, amount: number, refresh: boolean): void {
        // Written as a negation so that NaN is turned away along with zero and negative amounts.
        if (!(amount > 0)) return;
        if (id === Good.ENERGY) LordProxy.instance.addEnergy(amount, true);
        else if (id === Good.VIP_EXP) VipProxy.instance.addExp(amount);
        else this.addStack(id, amount, refresh);
    }

    private addStack(id: Good, amount: number, refresh: boolean): void {
        const good = this.getVO(id) ?? this.newStack(id);
        good?.amount.add(amount);
        // Callers that change several goods pass false and dispatch the event once themselves at
        // the end.
        if (refresh) EventManager.dispatchEvent(EventName.REFRESH_ASSET);
        if (id === Good.INGOT) HonorProxy.instance.addProcess(HonorGoal.INGOTS_GAINED, null, amount);
        SaveMark.instance.willSave = true;
    }

    /** Removes an amount without checking that it is there. */
    useItem(id: Good, amount: number, refresh: boolean): void {
        // Zero passes here, unlike in addItem; negative amounts and NaN do not.
        if (!(amount >= 0)) return;
        const good = this.getVO(id);
        good?.amount.reduce(amount);
        // An emptied stack leaves the list, so getNum falls back to 0. A GoodVO still held
        // elsewhere is then detached: a later gain builds a new stack, with its lock at 0.
        if (good && good.amount.v <= 0) ArrayUtils.remove(good, this.list);
        if (refresh) EventManager.dispatchEvent(EventName.REFRESH_ASSET);
        SaveMark.instance.willSave = true;
    }

    private newStack(id: Good): GoodVO | null {
        const good = GoodUtils.newGood(id);
        if (good) this.list.push(good);
        return good;
    }
}

function tokenIndex(token: GoodVO): number {
    // Quality outweighs the amount while stacks are small: 30 tokens of quality 4 give 40030 if
    // they can recruit their hero, else 4030.
    return token.amount.v + token.quality * (token.canEmploy ? 10_000 : 1_000);
}
