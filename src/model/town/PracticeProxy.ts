/*
 * Lets heroes gain experience in six places while minutes pass. Each PracticeVO keeps the hero,
 * the seconds spent and the experience a minute, and countOffline pays the experience, moves the
 * time and empties the places whose stay is over. The clock gives minutes but the places count
 * seconds, hence the factors of 60.
 */
import { DefineData } from "../../config/DefineData";
import { Counter } from "../../config/ids/Counter";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { once, single } from "../../engine/single";
import type { TimedHolder } from "../Holder";
import { ModelText } from "../ModelText";
import { MarkProxy } from "../mark/MarkProxy";
import { Notice } from "../notify";
import { readRecords } from "../records";
import { PracticeVO } from "./PracticeVO";

const MAX_LEVEL = 5;

/** The practice ground, where heroes learn while time passes. */
export class PracticeProxy implements TimedHolder {
    static get instance(): PracticeProxy {
        return single(PracticeProxy);
    }

    readonly pace = "minutes";
    /**
     * A place is open when the level reaches its index: level 1 opens indexes 0 and 1, level 5
     * opens all six.
     */
    readonly list = [0, 1, 2, 3, 4, 5].map(index => new PracticeVO(index));
    /** The longest stay: six hours. */
    readonly maxSec = 21_600;

    constructor() {
        once(PracticeProxy);
    }

    startNew(): void {
        for (const place of this.list) place.reset();
    }

    set loadData(section: string | null | undefined) {
        this.startNew();
        for (const [index, heroID, curSec, curExp] of readRecords(section)) {
            const place = this.getVO(index);
            // Skips unknown places, empty ones and a hero whom an earlier record already placed,
            // so that nobody practises twice.
            if (!place || heroID <= 0 || this.hasHero(heroID)) continue;
            place.heroID.setv(heroID);
            place.curSec.setv(curSec);
            place.curExp.setv(curExp);
        }
    }

    get saveData(): string | null {
        const busy = this.list.filter(place => place.hasHero);
        // With nobody practising, the empty text is saved as null.
        return busy.map(({ index, heroID, curSec, curExp }) => `${index.v}&${heroID.v}&${curSec.v}&${curExp.v}`).join("|") || null;
    }

    countOffline(minutes = 1): void {
        const busy = this.list.filter(place => place.hasHero);
        // The filter does the work as well as the selection: each busy place must be practised, so
        // a call that stops at the first match, such as `some`, would leave the others without
        // experience.
        const ended = busy.filter(place => this.practise(place, minutes));
        if (ended.length) EventManager.dispatchEvent(EventName.REFREASH_PRACTICE);
    }

    /** True when the stay has ended. */
    private practise(place: PracticeVO, minutes: number): boolean {
        const hero = place.heroVO;
        // The hero is no longer with the lord, so the place is freed without a notice.
        if (!hero) {
            place.reset();
            return false;
        }
        // Must be worked out before curSec moves, because leftSec depends on it. With 3 minutes
        // left, 10 passed and 40 experience a minute, the hero gets 3 * 40 = 120.
        const leveled = hero.addExp(Math.ceil(Math.min(place.leftSec / 60, minutes) * place.curExp.v));
        place.curSec.add(60 * minutes);
        // A hero at the lord's level or at the maximum ends his stay early, even with time left.
        if (!place.isFinish && !hero.isLordLevel && !hero.isMaxLevel) return false;
        const { name } = hero.roleInfo;
        Notice.trouble(
            leveled ? Lang.load(ModelText.PRACTICE_LEVEL_UP, null, name, hero.level.v) : Lang.load(ModelText.PRACTICE_OVER, null, name),
        );
        place.reset();
        return true;
    }

    get level(): number {
        return Math.min(MAX_LEVEL, MarkProxy.instance.getValue(Counter.PRACTICE_LEVELS) + 1);
    }

    get isMaxLevel(): boolean {
        return this.level >= DefineData.PRACTICE_LEVEL_NEED.length + 1;
    }

    hasHero(heroID: number): boolean {
        return this.list.some(place => place.heroID.v === heroID);
    }

    getVO(index: number): PracticeVO | null {
        return this.list[index] ?? null;
    }
}
