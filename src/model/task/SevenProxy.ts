/*
 * Runs a set of goals for as long as the seconds counter kept in MarkProxy is unfinished. That
 * counter decides everything: whether reports count, whether battle events are listened to and
 * whether the goals are saved. Battle events reach the goals through the private handlers, which
 * pass each one on to addProcess as a single count.
 */
import { Counter } from "../../config/ids/Counter";
import { SevenGoal } from "../../config/ids/Progress";
import type { SevenInforVO } from "../../config/progress/SevenInforVO";
import { EventManager, type GameEvent } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { once, single } from "../../engine/single";
import { countGoals, readGoals, writeGoals } from "../GoalVO";
import type { TimedHolder } from "../Holder";
import { MarkProxy } from "../mark/MarkProxy";
import type { MarkVO } from "../mark/MarkVO";
import { SevenVO } from "./SevenVO";

/** The goals of the first seven days. */
export class SevenProxy implements TimedHolder {
    static get instance(): SevenProxy {
        return single(SevenProxy);
    }

    readonly pace = "seconds";
    list: SevenVO[] = [];

    constructor() {
        once(SevenProxy);
    }

    set configs(rows: SevenInforVO[]) {
        this.list = rows.map(row => new SevenVO(row));
    }

    /** Counter of the seconds passed; the event ends when it is finished. */
    get markVO(): MarkVO {
        return MarkProxy.instance.row(Counter.SEVEN_DAYS_SECONDS);
    }

    startNew(): void {
        readGoals(this.list);
    }

    set loadData(section: string | null | undefined) {
        readGoals(this.list, section);
    }

    /**
     * Null once the event has ended, as the goals can no longer advance.
     */
    get saveData(): string | null {
        return this.markVO.isFinish ? null : writeGoals(this.list);
    }

    /** Listens for battle events while the event is running. */
    handleEnter(): void {
        // Chosen anew on each call, so entering after the end takes the listeners off again.
        const change = this.markVO.isFinish ? EventManager.removeListener : EventManager.addListener;
        change(EventName.ROLE_DEAD, this.onDead, this);
        change(EventName.RELEASE_HERO_SKILL, this.onHeroSkill, this);
        change(EventName.RELEASE_PACK, this.onPack, this);
    }

    /**
     * Moves only the counter; reaching its end here does not remove listeners, which waits for the
     * next handleEnter.
     */
    countOffline(seconds = 1): void {
        this.markVO.add(seconds);
    }

    addProcess(type: SevenGoal, count = 1): void {
        // Checked here as well, because the counter can finish while the listeners are still
        // attached; such late events change nothing.
        if (!this.markVO.isFinish) countGoals(this.list, type, count);
    }

    getVO(id: number): SevenVO | null {
        return this.list.find(goal => goal.baseInfo.id === id) ?? null;
    }

    private onDead({ data }: GameEvent<{ camp: number }>): void {
        // Deaths in other camps than 1 are ignored.
        if (data.camp === 1) this.addProcess(SevenGoal.ENEMY_DEAD);
    }

    private onHeroSkill(): void {
        this.addProcess(SevenGoal.HERO_SKILL);
    }

    private onPack(): void {
        this.addProcess(SevenGoal.BATTLE_GOOD);
    }
}
