/*
 * Moves a figure and its shadow from point to point along a path, and lets it stop to talk. The
 * status decides what update does: standing only feeds TalkAction, patrolling moves and animates.
 * Both a touch and chance go through changeStatus, which starts the talk, and TalkAction later
 * sets the patrol status again. Behind the last point the walker only sets kill; removing it is up
 * to its owner. The path is empty until initilize has run, so that must precede update.
 */
import { type PointData, Rectangle } from "pixi.js";
import { ConstRole, type RoleStatus } from "../../battle/ConstRole";
import { HonorGoal } from "../../config/ids/Progress";
import { TipWord } from "../../config/TipWord";
import type { WalkerInforVO } from "../../config/town/WalkerInforVO";
import { MovieClipSeq } from "../../core/clip/MovieClipSeq";
import { AssetDict } from "../../core/load/AssetDict";
import { MathUtils } from "../../core/utils/MathUtils";
import { Image } from "../../engine/Image";
import { Random } from "../../engine/Random";
import { HonorProxy } from "../../model/task/HonorProxy";
import type { HomeUI } from "../HomeUI";
import { TalkAction } from "./TalkAction";

/** Chance to stop and say something, in percent a frame. */
const TALKS = 0.05;
/** Hit area, larger than the figure. */
const REACH = new Rectangle(-24, -68, 48, 76);

/** Somebody who strolls along the streets, and stops to talk when touched. */
export class WalkerObj {
    readonly body = new MovieClipSeq();
    baseInfo!: WalkerInforVO;
    /** Has left the town. */
    kill = false;
    private path: PointData[] = [];
    private index = 0;
    private speed = 0;
    private status: RoleStatus = ConstRole.AI_PATROL;
    private readonly shade = new Image("TOWN_SHADE_png");
    private readonly talk: TalkAction;

    constructor(ui: HomeUI) {
        this.talk = new TalkAction(this, ui);
        this.body.eventMode = "static";
        // One rectangle serves all walkers, so changing it for one would change it for the others.
        this.body.hitArea = REACH;
        this.body.on("pointerdown", this.onTouch, this);
        ui.groupMain.addChild(this.shade, this.body);
    }

    initilize(info: WalkerInforVO, path: PointData[], start: boolean): void {
        this.baseInfo = info;
        this.path = path;
        // Draws below 0.4 all end at the least speed of 0.2, so slow walkers are common.
        this.speed = Math.max(0.2, 0.5 * Random.next());
        this.body.setSquences(AssetDict.getWalkerAni(info.id));
        // A start on the way needs more than two points; with five, the bounds are 1 and 3, so
        // there is still a point ahead. Otherwise the walk begins at the first point.
        this.index = start && path.length > 2 ? MathUtils.randomIntWithMax(1, path.length - 2) : 0;
        // Places the walker on the chosen point and makes the following one his target: from index
        // 2 he heads for 3.
        const { x, y } = path[this.index++];
        this.body.setLocation(x, y);
        this.moveShade();
    }

    update(): void {
        if (this.status === ConstRole.AI_STAND) {
            this.talk.update();
            return;
        }
        // Once kill is set the index lies past the end, and another update would throw here for
        // want of a point.
        this.moveToPoint(this.path[this.index]);
        this.body.update();
        if (MathUtils.checkOdds(TALKS)) this.changeStatus(ConstRole.AI_STAND);
    }

    private moveToPoint({ x, y }: PointData): void {
        const { body, speed } = this;
        const [dx, dy] = [x - body.x, y - body.y];
        const far = Math.hypot(dx, dy);
        // Scales the way to the target down to the speed: 30 across and 40 down at speed 0.5 give
        // steps of 0.3 and 0.4. On the target itself it steps sideways, which avoids dividing by
        // zero.
        const stepX = far ? (speed * dx) / far : speed;
        const stepY = far ? (speed * dy) / far : 0;
        body.x += stepX;
        // Stretches the vertical step by up to half at random. The direction is worked out anew
        // each time, so the drift does not add up.
        body.y += stepY * (1 + 0.5 * Random.next());
        body.scale.x = stepX > 0 ? 1 : -1;
        this.moveShade();
        // The index rises only when the point is less than one step away, because the second
        // condition is not evaluated before; with five points, kill is set as it reaches 5.
        if (Math.hypot(x - body.x, y - body.y) < speed && ++this.index >= this.path.length) this.kill = true;
    }

    /** Its own y sorts the shadow just behind the feet. */
    private moveShade(): void {
        this.shade.position.set(this.body.x - 22, this.body.y - 7);
    }

    onTouch(): void {
        // Touches during a talk are ignored, so each stop counts towards the goal once at most.
        if (this.status === ConstRole.AI_STAND) return;
        this.changeStatus(ConstRole.AI_STAND);
        HonorProxy.instance.addProcess(HonorGoal.WALKER_POKED);
    }

    changeStatus(status: RoleStatus): void {
        // Setting the same status again must not restart a talk that is under way.
        if (status === this.status) return;
        this.status = status;
        if (status !== ConstRole.AI_STAND) return;
        const line = MathUtils.checkOdds(40) ? this.baseInfo.randomWord : TipWord.instance.randomTip;
        // The line starts near the top of the figure: with a height of 60, it is 54 pixels above
        // the body's position.
        this.talk.start(this.body.x, this.body.y - 0.9 * this.body.height, line);
    }

    destroy(): void {
        this.talk.destroy();
        this.body.off("pointerdown", this.onTouch, this);
        this.body.destroy();
        this.shade.destroy();
    }
}
