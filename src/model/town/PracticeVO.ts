import { snum } from "../../core/snum";
import type { HeroGameVO } from "../hero/HeroGameVO";
import { LordProxy } from "../lord/LordProxy";
import { PracticeProxy } from "./PracticeProxy";

/** A place on the practice ground. */
export class PracticeVO {
    readonly index: snum;
    /** 0 when nobody practises here. */
    readonly heroID = new snum();
    readonly curSec = new snum();
    /** Experience a minute. */
    readonly curExp = new snum();

    constructor(index: number) {
        this.index = new snum(index);
    }

    /** Sets the hero and his experience a minute, which depends on his current level. */
    setHero(hero: HeroGameVO): void {
        const level = hero.level.v;
        this.heroID.setv(hero.roleInfo.id);
        this.curExp.setv(Math.ceil((level * level * 100) / 360) + 30);
    }

    reset(): void {
        for (const cell of [this.heroID, this.curSec, this.curExp]) cell.setv(0);
    }

    get isOpen(): boolean {
        return PracticeProxy.instance.level >= this.index.v;
    }

    get hasHero(): boolean {
        return this.heroID.v > 0;
    }

    get heroVO(): HeroGameVO | null {
        return LordProxy.instance.vo.hero.getVO(this.heroID.v);
    }

    get isFinish(): boolean {
        return this.leftSec <= 0;
    }

    get leftSec(): number {
        return Math.max(0, PracticeProxy.instance.maxSec - this.curSec.v);
    }
}
