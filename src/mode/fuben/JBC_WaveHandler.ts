/*
 * Sends groups of carts across the field from right to left. Sending a wave also starts the wait
 * for the following one, and whichever comes first, the end of that wait or the death of all
 * enemies, sends it. The owner must call start once and then update regularly, since the timer
 * advances only there.
 */
import { Rectangle } from "pixi.js";
import { ConstRole } from "../../battle/ConstRole";
import { CampManager } from "../../battle/manager/CampManager";
import { BattleVO } from "../../battle/vo/BattleVO";
import { Role } from "../../config/ids/Role";
import { FixTimer } from "../../core/timer/FixTimer";
import { MathUtils } from "../../core/utils/MathUtils";
import type { JBC_WaveData } from "../../model/fuben/JBC_WaveData";
import { LordProxy } from "../../model/lord/LordProxy";
import { Role_Biaoche } from "./Role_Biaoche";

const GAP = 15;
/** Where the carts come in, and where they want to get out. */
const START = new Rectangle(1758, 109, 140, 300);
const EXIT = 30;

/** Sends the carts in waves, the next at once when the last is beaten. */
export class JBC_WaveHandler {
    readonly isPause = false;
    private readonly timer = new FixTimer();
    /**
     * Index of the wave to send next, and therefore also the number of waves already sent.
     */
    private next = 0;

    constructor(private readonly waves: readonly JBC_WaveData[]) {}

    start(): void {
        this.next = 0;
        this.send();
    }

    private send(): void {
        // The list must hold at least one wave, because start sends the first without looking at
        // isFinish.
        const wave = this.waves[this.next++];
        for (let i = 0; i < wave.amount; i++) {
            const cart = new Role_Biaoche(ConstRole.CAMP_ENEMY, newCart(wave));
            cart.setLocation(MathUtils.randRectX(START), MathUtils.randRectY(START));
            // Reads the y just set by setLocation, so the cart drives straight across at its own
            // height.
            cart.setEndP(EXIT, cart.y);
            CampManager.instance.add(cart);
            cart.changeStatus(ConstRole.AI_TD_PATH);
        }
        if (!this.isFinish) this.timer.start(GAP, this.send, this);
    }

    update(): void {
        this.timer.update();
        if (this.isFinish || !CampManager.instance.allEnemyDead) return;
        // Needed before the last wave above all: send starts no new wait then, and the old one
        // would call it again with no wave left.
        this.timer.stop();
        this.send();
    }

    get waveStr(): string {
        return `${this.next}/${this.waves.length}`;
    }
    get curWave(): number {
        return this.next;
    }
    /**
     * True as soon as the last wave is sent, even while its carts are still driving.
     */
    get isFinish(): boolean {
        return this.next >= this.waves.length;
    }
    /** How much of the wait for the next wave is over, in percent. */
    get timePer(): number {
        return Math.floor(100 * this.timer.curPer);
    }

    destroy(): void {
        this.timer.destroy();
    }
}

function newCart({ hp, def, mag, speed }: JBC_WaveData): BattleVO {
    const vo = new BattleVO(Role.CART);
    // Only health grows with the player's level: 100 at level 30 gives 3000. Resistances and speed
    // are used as given.
    vo.setHP(hp * LordProxy.instance.vo.level.v);
    vo.baseRePhy.setv(def);
    vo.baseReMag.setv(mag);
    vo.baseSPD.setv(speed);
    vo.updateAll();
    return vo;
}
