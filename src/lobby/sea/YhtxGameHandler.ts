/*
 * Drives one move of the ship over a sea grid whose edges are joined. start picks a free
 * neighbouring cell at random, update carries the ship there step by step, and handleArrive deals
 * with what lies in the cell. A battle goes on through checkBattle, and everything else through
 * confirmArrive, which may ask the panel for another move. Two flags keep the phases apart:
 * arrived stops the motion, while working covers the event as well.
 */
import { CommonText } from "../../config/CommonText";
import { Lang } from "../../config/Lang";
import { GameCore } from "../../core/GameCore";
import type { IRender } from "../../core/IRender";
import { SoundManager } from "../../core/sound/SoundManager";
import { FixTimer } from "../../core/timer/FixTimer";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { Ink } from "../../engine/inks";
import { endMove } from "../../model/fuben/endMove";
import { SeaEvent } from "../../model/fuben/SeaEvent";
import type { YhtxEventData } from "../../model/fuben/YhtxEventData";
import type { RewardVO } from "../../model/good/RewardVO";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { SIZE } from "./seaClip";
import type { YhtxGameItem } from "./YhtxGameItem";
import type { YhtxGamePanel } from "./YhtxGamePanel";
import type { YhtxGameUI } from "./YhtxGameUI";

const SPEED = 3;
/**
 * The ship advances 3 at a time and rarely hits a cell exactly. A reach of 3.6 is wider than one
 * step, so it cannot jump past its target.
 */
const NEAR = 1.2 * SPEED;
const PAUSE = 1;
/** Positions at which the ship wraps round to the opposite edge. */
const EDGES = { x: [-100, 800], y: [-50, 640] } as const;

/** Moves the ship from cell to cell, and triggers the event there. */
export class YhtxGameHandler implements IRender {
    /** The ship is moving, or its event is not over yet. */
    working = false;
    private arrived = true;
    private target = 0;
    private dirX = 0;
    private dirY = 0;
    private readonly timer = new FixTimer();

    constructor(
        private readonly panel: YhtxGamePanel,
        private readonly ui: YhtxGameUI,
    ) {
        // From here on the render loop calls update, until destroy removes the handler.
        GameCore.render.add(this, true);
    }

    /** Puts the ship where the player's record has it. */
    initilize(): void {
        this.ui.ship.position.copyFrom(this.ui.list[this.ui.vo.curPos.v].position);
        this.ui.setMoveVisible(true);
        this.arrived = true;
    }

    start(): void {
        const from = this.ui.list[this.ui.vo.curPos.v];
        const to = this.ui.list[this.randomTarget(from)];
        this.target = to.index;
        this.dirX = checkDir(from.tx, to.tx);
        this.dirY = checkDir(from.ty, to.ty);
        this.working = true;
        this.arrived = false;
        this.ui.setMoveVisible(false);
    }

    private randomTarget({ tx, ty }: YhtxGameItem): number {
        // Four neighbours, so a move changes one axis. At least one of them must be free, or there
        // is nothing to draw.
        const around = [this.getItem(tx - 1, ty), this.getItem(tx + 1, ty), this.getItem(tx, ty - 1), this.getItem(tx, ty + 1)];
        return ArrayUtils.randomOne(around.filter(({ index }) => !this.ui.vo.blockArr.includes(index))).index;
    }

    private getItem(tx: number, ty: number): YhtxGameItem {
        // The list is stored row by row. Adding SIZE first keeps the remainder from going
        // negative: tx = -1 becomes SIZE - 1, the last column.
        return this.ui.list[((ty + SIZE) % SIZE) * SIZE + ((tx + SIZE) % SIZE)];
    }

    update(): void {
        // Runs even while the ship rests, because the pause before an event depends on this timer.
        this.timer.update();
        if (this.arrived || !this.panel.isOpen) return;
        const { ship, list } = this.ui;
        const axis = this.dirX ? "x" : "y";
        // One of the two directions is 0, so this picks the one in use.
        const direction = this.dirX || this.dirY;
        const [least, most] = EDGES[axis];
        ship[axis] += direction * SPEED;
        // A ship going right from 799 reaches 802, is put at -100 and sails on from there towards
        // its target.
        if (ship[axis] <= least) ship[axis] = most;
        else if (ship[axis] >= most) ship[axis] = least;
        // Mirrors the ship to face its course; vertical moves keep the last facing.
        if (this.dirX) ship.scale.x = direction;
        if (Math.abs(ship[axis] - list[this.target][axis]) <= NEAR) this.handleArrive();
    }

    private handleArrive(): void {
        const { ship, list, vo, groupTile } = this.ui;
        // Set first, so that the next update neither moves the ship nor arrives again.
        this.arrived = true;
        ship.position.copyFrom(list[this.target].position);
        const event = vo.getData(this.target);
        // A battle has not been decided yet, so its move is not ended here, and null marks that
        // case. An empty reward list still counts as a finished move, since an empty array is
        // truthy.
        const rewards = event?.type === SeaEvent.BATTLE ? null : endMove(vo, this.target);
        const goOn = (): void => void (rewards ? this.confirmArrive(event, rewards) : this.checkBattle());
        if (!event) {
            goOn();
            return;
        }
        this.timer.start(PAUSE, goOn);
        EffectManager.addWordText(
            Lang.load(CommonText.SEA_EVENTS).split("&")[event.type - 1],
            ship.x,
            ship.y - 30,
            groupTile,
            Ink.accent,
            20,
            1,
            true,
        );
        SoundManager.audio.play(event.sound);
    }

    /** Saves before showing what a chest has brought, so that reloading the page cannot change it. */
    private async confirmArrive(event: YhtxEventData | null, rewards: RewardVO[]): Promise<void> {
        const { vo } = this.ui;
        if (rewards.length) await StoreProxy.instance.saveAwait();
        // The panel may have closed during the save, and then no event may be shown on it.
        if (!this.panel.isOpen) return;
        this.panel.executeEvent(event, rewards);
        // Wind leaves working set and neither continues the automatic journey nor resets the ship
        // here.
        if (event?.type === SeaEvent.WIND) return;
        // An automatic journey goes on while moves remain, with working still set; otherwise the
        // ship is ready for the player again.
        if (vo.auto && vo.curNum.v > 0) this.panel.confirmMove();
        else {
            this.working = false;
            this.initilize();
        }
    }

    /** Blocks further moves until the battle has loaded. */
    private async checkBattle(): Promise<void> {
        await this.panel.enterBattle(this.target);
        this.working = false;
    }

    destroy(): void {
        GameCore.render.remove(this);
        this.timer.destroy();
    }
}

/** The direction along one axis; from one edge to the opposite one the ship wraps round. */
function checkDir(from: number, to: number): number {
    // The axis does not change, and 0 tells update to use the other one.
    if (from === to) return 0;
    const back = from > to;
    // Neighbours differ by 1 unless the move crosses an edge, and then the direction is reversed.
    // From 2 to 3 gives 1; from the last cell, SIZE - 1, to 0 also gives 1, as the ship sails on
    // over the edge.
    return (Math.abs(from - to) >= SIZE - 1 ? back : !back) ? 1 : -1;
}
