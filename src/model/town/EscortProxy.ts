/*
 * Runs six places, each an EscortVO that lives as long as the proxy and is only refilled, never
 * replaced. A new game and the daily refresh give a place a random row, the clock adds seconds to
 * runs under way, and home is told when one arrives. The rows must be in `configs` before startNew
 * or loadData runs, because both draw from them.
 */
import { Counter } from "../../config/ids/Counter";
import { Feature } from "../../config/ids/Feature";
import { Favour, Npc } from "../../config/ids/Npc";
import type { EscortInforVO } from "../../config/town/EscortInforVO";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { once, single } from "../../engine/single";
import type { TimedHolder } from "../Holder";
import { FeelProxy } from "../lord/FeelProxy";
import { ModelText } from "../ModelText";
import { MarkProxy } from "../mark/MarkProxy";
import { UnlockProxy } from "../unlock/UnlockProxy";
import { EscortVO } from "./EscortVO";
import { tellHome } from "./tellHome";

const PLACES = 6;

/** The escort board. */
export class EscortProxy implements TimedHolder {
    static get instance(): EscortProxy {
        return single(EscortProxy);
    }

    readonly pace = "seconds";
    configs: EscortInforVO[] = [];
    readonly list = Array.from({ length: PLACES }, () => new EscortVO());

    constructor() {
        once(EscortProxy);
    }

    startNew(): void {
        for (const escort of this.list) this.renew(escort);
    }

    /** Places with unreadable data get a new escort. */
    set loadData(section: string | null | undefined) {
        // Filling every place first means that one without saved text, or whose saved row is gone,
        // still holds a usable escort.
        this.startNew();
        const places = section ? section.split(";").slice(0, PLACES) : [];
        for (const [i, text] of places.entries()) this.list[i].loadData = text;
    }

    get saveData(): string | null {
        return UnlockProxy.instance.isOpen(Feature.ESCORT) ? this.list.map(escort => escort.saveData).join(";") : null;
    }

    /** Keeps running escorts. */
    dailyRefresh(): void {
        // Status 1 also covers an escort that has arrived but was not collected, so that one stays
        // too.
        for (const escort of this.list) if (escort.status.v !== 1) this.renew(escort);
    }

    countOffline(seconds = 1): void {
        // The moving runs are picked before time is added, so an earlier arrival is not announced
        // again, and several arrivals in one step give one message.
        const moving = this.list.filter(escort => escort.isMoving);
        for (const escort of moving) escort.time.add(seconds);
        if (moving.some(escort => escort.isArrive)) tellHome(ModelText.ESCORT_BACK);
    }

    handleEnter(): void {
        this.updateOpen();
    }

    /** Unlocks more places by affection. */
    updateOpen(): void {
        // Three places are open from the start: an unlock number of 2 opens indexes 0 to 4.
        const open = FeelProxy.instance.getUnlockNum(Npc.ESCORT, Favour.ESCORT_PLACES) + 3;
        for (const [i, escort] of this.list.entries()) escort.isOpen = i < open;
    }

    hasHero(heroID: number): boolean {
        return this.list.some(escort => escort.teamArr.includes(heroID));
    }

    getInfo(id: number): EscortInforVO | null {
        return this.configs.find(row => row.id === id) ?? null;
    }

    /** A run can be started or collected. */
    get hasDot(): boolean {
        if (!UnlockProxy.instance.isOpen(Feature.ESCORT)) return false;
        const canStart = !MarkProxy.instance.isFinish(Counter.ESCORTS);
        // A waiting place counts only while the escort counter is not used up; an arrived run
        // counts regardless.
        return this.list.some(({ isOpen, status, isArrive }) => isOpen && (status.v <= 0 ? canStart : status.v === 1 && isArrive));
    }

    private renew(escort: EscortVO): void {
        // The row has to be set first, since reset reads the number of events, the time and the
        // odds from it.
        escort.initilize(ArrayUtils.randomOne(this.configs));
        escort.reset();
    }
}
