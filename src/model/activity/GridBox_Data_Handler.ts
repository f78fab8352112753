import { HonorGoal } from "../../config/ids/Progress";
import { Drop } from "../../config/ids/Reward";
import { ActiveTimeHandler } from "../../config/pay/ActiveTimeHandler";
import { SaveMark } from "../../core/scene/SaveMark";
import { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { grant } from "../good/grant";
import type { RewardVO } from "../good/RewardVO";
import { readRecords } from "../records";
import { HonorProxy } from "../task/HonorProxy";
import { GridBoxVO } from "./GridBoxVO";

const BOXES = 12;
const SCORE_BOXES = 8;
/** The most points that count for the achievement for bad luck, and the fewest that earn a prize. */
const [LOW, LEAST] = [300, 30];

/** The grid of boxes: the more points are found before the hearts run out, the better the prize. */
export class GridBox_Data_Handler extends ActiveTimeHandler {
    readonly max_heart = new snum(3);
    readonly list = Array.from({ length: BOXES }, () => new GridBoxVO());

    startNew(): void {
        ArrayUtils.randomSort(this.list).forEach((box, i) => {
            const hasScore = i < SCORE_BOXES;
            box.status.setv(0);
            box.score.setv(hasScore ? MathUtils.randomIntWithMax(100, 299) : 0);
            box.heart.setv(hasScore ? 0 : 1);
        });
    }

    dailyRefresh(): void {
        this.startNew();
    }

    get curScore(): number {
        return this.list.reduce((sum, box) => (box.isActive && !box.isHeart ? sum + box.score.v : sum), 0);
    }

    get leftHeart(): number {
        return Math.max(0, this.max_heart.v - this.list.filter(box => box.isActive && box.isHeart).length);
    }

    /** The drop row that the points earn. */
    get dropID(): Drop {
        const score = this.curScore;
        if (score >= 100 && score <= 400) return Drop.GRID_LOW;
        return score > 400 && score <= 1000 ? Drop.GRID_MIDDLE : Drop.GRID_HIGH;
    }

    /** Opens a box. Null while the game continues; the last heart ends it and returns the prize, which is empty with too few points. */
    open(box: GridBoxVO): RewardVO[] | null {
        box.status.setv(1);
        SaveMark.instance.willSave = true;
        if (this.leftHeart > 0) return null;
        if (this.curScore <= LOW) HonorProxy.instance.addProcess(HonorGoal.GRID_LOW_SCORE);
        return this.curScore < LEAST ? [] : grant(this.dropID);
    }

    override get saveData(): string {
        return this.list.map(box => `${box.status.v}&${box.score.v}&${box.heart.v}`).join("|");
    }

    override set loadData(text: string) {
        readRecords(text).forEach(([status, score, heart], i) => {
            const box = this.list[i];
            box?.status.setv(status);
            box?.score.setv(score);
            box?.heart.setv(heart);
        });
    }
}
