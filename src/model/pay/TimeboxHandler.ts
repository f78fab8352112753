import { DefineData } from "../../config/DefineData";
import { Counter } from "../../config/ids/Counter";
import type { IndentInforVO } from "../../config/pay/IndentInforVO";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { MarkProxy } from "../mark/MarkProxy";
import { readIDs } from "../records";
import { UnlockManager } from "../unlock/UnlockManager";
import { IndentProxy } from "./IndentProxy";

const PAUSE = 300;

/** A chain of offers, each for sale for some minutes. */
export class TimeboxHandler {
    /** The place in the chain. */
    index = 0;
    /** Seconds left of the current offer. */
    keepTime = 0;
    isActive = false;

    startNew(): void {
        this.index = 0;
        this.isActive = false;
        this.restart();
    }

    set loadData(text: string) {
        [this.index, this.keepTime = 0] = readIDs(text);
    }

    get saveData(): string {
        return `${this.index}&${this.keepTime}`;
    }

    /** Null past the end of the chain. */
    get curInfo(): IndentInforVO | null {
        return IndentProxy.instance.getInfo(DefineData.TIME_BOX_INDENT[this.index]);
    }

    /** The pause between two offers. */
    get isCooldown(): boolean {
        return TimeProxy.instance.timebox.running;
    }

    /** Starts the chain once the gift for the first purchase was claimed. */
    checkActive(): void {
        this.isActive = UnlockManager.isPayOpen() && MarkProxy.instance.isFinish(Counter.FIRST_PAY_GIFT) && this.curInfo !== null;
    }

    addSecond(): void {
        if (this.isCooldown) return;
        this.keepTime--;
        if (this.keepTime <= 0) this.changeNext();
    }

    /** An offer that ran out while it was being paid takes no other with it. */
    setBuy(id: number): void {
        if (this.curInfo?.id === id) this.changeNext();
    }

    /** Goes on to the next offer, after a purchase or when the time is up. */
    changeNext(): void {
        this.index++;
        this.checkActive();
        if (!this.isActive) return;
        this.restart();
        TimeProxy.instance.timebox.start(PAUSE);
    }

    private restart(): void {
        this.keepTime = 60 * (this.curInfo?.getParam(0) ?? 0);
    }
}
