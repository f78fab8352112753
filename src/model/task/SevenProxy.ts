import type { SevenInforVO } from "../../config/progress/SevenInforVO";
import { EventManager, type GameEvent } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { once, single } from "../../engine/single";
import { countGoals, readGoals, writeGoals } from "../GoalVO";
import type { Holder } from "../Holder";
import { MarkProxy } from "../mark/MarkProxy";
import type { MarkVO } from "../mark/MarkVO";
import { SevenVO } from "./SevenVO";

const DEAD = 1;
const HERO_SKILL = 2;
const PACK = 3;

/** The goals of the first seven days. */
export class SevenProxy implements Holder {
    static get instance(): SevenProxy {
        return single(SevenProxy);
    }

    list: SevenVO[] = [];

    constructor() {
        once(SevenProxy);
    }

    set configs(rows: SevenInforVO[]) {
        this.list = rows.map(row => new SevenVO(row));
    }

    /** The seconds that have passed; finished, the event is over. */
    get markVO(): MarkVO {
        return MarkProxy.instance.getVO(44)!;
    }

    startNew(): void {
        readGoals(this.list);
    }

    set loadData(section: string | null | undefined) {
        readGoals(this.list, section);
    }

    get saveData(): string | null {
        return this.markVO.isFinish ? null : writeGoals(this.list);
    }

    /** Hears of the battles as long as they count. */
    handleEnter(): void {
        const change = this.markVO.isFinish ? EventManager.removeListener : EventManager.addListener;
        change(EventName.ROLE_DEAD, this.onDead, this);
        change(EventName.RELEASE_HERO_SKILL, this.onHeroSkill, this);
        change(EventName.RELEASE_PACK, this.onPack, this);
    }

    countOffline(seconds = 1): void {
        this.markVO.add(seconds);
    }

    addProcess(type: number, count = 1): void {
        if (!this.markVO.isFinish) countGoals(this.list, type, count);
    }

    getVO(id: number): SevenVO | null {
        return this.list.find(goal => goal.baseInfo.id === id) ?? null;
    }

    private onDead({ data }: GameEvent<{ camp: number }>): void {
        if (data.camp === 1) this.addProcess(DEAD);
    }

    private onHeroSkill(): void {
        this.addProcess(HERO_SKILL);
    }

    private onPack(): void {
        this.addProcess(PACK);
    }
}
