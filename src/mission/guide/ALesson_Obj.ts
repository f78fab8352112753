import type { Gathered } from "../../battle/gather/Gathered";
import { GatherManager } from "../../battle/gather/GatherManager";
import { GatherObj } from "../../battle/gather/GatherObj";
import { GatherPoint } from "../../config/ids/Material";
import { row } from "../../config/row";
import { EventManager, type GameEvent } from "../../core/EventManager";
import type { AMission } from "../AMission";
import { AGuideObj } from "./AGuideObj";

/** Positions of the tutorial's gather points, by row. */
const POINTS: Record<number, { x: number; y: number }> = {
    [GatherPoint.LESSON_WOOD]: { x: 466, y: 360 },
    [GatherPoint.LESSON_ORE]: { x: 685, y: 360 },
};

type Handler = (event: GameEvent<never>) => void;

/** A guide through a battle, which goes on with what happens there. */
export class ALesson_Obj extends AGuideObj {
    /** Gathered in the current step. */
    protected _sum = 0;
    private readonly _heard: [type: string, handler: Handler][] = [];
    private readonly _points = new Map<GatherPoint, GatherObj>();

    constructor(protected readonly _battle: AMission) {
        super();
        for (const id of Object.values(GatherPoint)) this.fill(id);
    }

    /** Called again when the point's step begins: the player may have emptied it before. */
    protected fill(id: GatherPoint): void {
        const { instance: gather } = GatherManager;
        const old = this._points.get(id);
        if (old && gather.list.includes(old)) {
            old.curNum.setv(old.baseInfo.total);
            return;
        }
        const point = new GatherObj(row("battle_gather", id));
        point.position.copyFrom(POINTS[id]);
        gather.add(point);
        this._points.set(id, point);
    }

    /** Ignored when the tutorial has ended, as the callback of a dialogue may come later. */
    protected listen(type: string, handler: Handler): void {
        if (!this._arrow) return;
        this._heard.push([type, handler]);
        EventManager.addListener(type, handler, this);
    }

    protected unlisten(type: string, handler: Handler): void {
        EventManager.removeListener(type, handler, this);
    }

    /** Whether `amount` of the material has been gathered in this step. */
    protected collects({ isWood, value }: Gathered, wood: boolean, amount: number): boolean {
        if (isWood === wood) this._sum += value;
        return this._sum >= amount;
    }

    override destroy(): void {
        for (const [type, handler] of this._heard) this.unlisten(type, handler);
        super.destroy();
    }
}
