/*
 * Holds the product table and three groups of offers, and hands resets, loading, saving and the
 * passing seconds on to their handlers. The limited packs and newcomer offers are built from table
 * rows by label, while the timebox is created without them. `configs` has to be assigned before
 * `loadData`, because it replaces two handlers and with them any purchases already loaded.
 * `checkInHome` then decides which offers are active, and so whether `addSecond` counts for them.
 */
import { type Product, ProductKind } from "../../config/ids/Product";
import type { IndentInforVO } from "../../config/pay/IndentInforVO";
import { once, single } from "../../engine/single";
import type { OrderRecord } from "../../net/api/goods";
import { Indent_Confirm_Req } from "../../net/req/pay/Indent_Confirm_Req";
import type { Holder } from "../Holder";
import { Cheap_Data_Handler } from "./Cheap_Data_Handler";
import { Fresh_Data_Handler, type FreshRecord } from "./Fresh_Data_Handler";
import { TimeboxHandler } from "./TimeboxHandler";

/**
 * `saveData` writes these keys and `loadData` reads them back, so renaming one would leave that
 * part of existing saves unread.
 */
interface IndentSection {
    cheap: string;
    fresh: FreshRecord;
    timebox400: string;
}

/** All that is sold for money, and what was bought of the offers. */
export class IndentProxy implements Holder {
    static get instance(): IndentProxy {
        return single(IndentProxy);
    }

    cheap = new Cheap_Data_Handler();
    fresh = new Fresh_Data_Handler();
    readonly timebox = new TimeboxHandler();
    private _configs: IndentInforVO[] = [];
    private confirmReq: Indent_Confirm_Req | null = null;

    constructor() {
        once(IndentProxy);
    }

    set configs(rows: IndentInforVO[]) {
        this._configs = rows;
        // `create` only appends, so new handlers keep a repeated assignment from listing each
        // offer twice. References to the old handlers go stale.
        this.cheap = new Cheap_Data_Handler();
        this.fresh = new Fresh_Data_Handler();
        for (const row of this.getInfoList(ProductKind.LIMITED_PACK)) this.cheap.create(row);
        for (const row of this.getInfoList(ProductKind.NEWCOMER_OFFER)) this.fresh.create(row);
    }

    startNew(): void {
        for (const offers of [this.cheap, this.fresh, this.timebox]) offers.startNew();
    }

    /** Offers are activated when the home scene opens. */
    set loadData(section: Partial<IndentSection> | null | undefined) {
        this.startNew();
        if (!section) return;
        this.timebox.isActive = this.fresh.isActive = false;
        const { cheap, fresh, timebox400 } = section;
        // A part that the section lacks keeps the state that `startNew` gave it.
        if (cheap) this.cheap.loadData = cheap;
        if (fresh) this.fresh.loadData = fresh;
        if (timebox400) this.timebox.loadData = timebox400;
    }

    get saveData(): IndentSection {
        return { cheap: this.cheap.saveData, fresh: this.fresh.saveData, timebox400: this.timebox.saveData };
    }

    /**
     * Only the limited packs come back with a new day; the purchases and play time of the newcomer
     * offers have to last through all three days.
     */
    dailyRefresh(): void {
        this.cheap.dailyRefresh();
    }

    /**
     * The newcomer offers are judged only here, so if their time runs out between two visits to
     * the home scene, they stay active until the next one.
     */
    checkInHome(): void {
        this.fresh.checkActive();
        this.timebox.checkActive();
    }

    addSecond(): void {
        if (this.fresh.isActive) this.fresh.curTime.add(1);
        if (this.timebox.isActive) this.timebox.addSecond();
    }

    /** Requests the confirmation of a paid order; the reply grants its goods. */
    refreshPay(orderID: string, callback: ((order: OrderRecord) => void) | null, owner: unknown = null): void {
        // One request object is created at first use and serves all later orders; its callback is
        // set again before each send.
        this.confirmReq ??= new Indent_Confirm_Req();
        this.confirmReq.initCallback(callback, owner);
        this.confirmReq.send(orderID);
    }

    getInfo(id: Product): IndentInforVO | null {
        return this._configs.find(row => row.id === id) ?? null;
    }

    getInfoList(label: ProductKind): IndentInforVO[] {
        return this._configs.filter(row => row.label === label);
    }
}
