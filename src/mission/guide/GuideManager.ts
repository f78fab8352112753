import type { UnlockInforVO } from "../../config/progress/UnlockInforVO";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { SceneParam } from "../../core/scene/SceneParam";
import { once, single } from "../../engine/single";
import { UnlockProxy } from "../../model/unlock/UnlockProxy";
import { AGuideObj } from "./AGuideObj";
import { GuideFactory } from "./GuideFactory";

/** Runs the tutorials, one at a time. */
export class GuideManager {
    static get instance(): GuideManager {
        return single(GuideManager);
    }

    private guide: AGuideObj | null = null;

    constructor() {
        once(GuideManager, "instance!");
    }

    /** False for a guide that has shown all its steps but is not removed yet. */
    get isLeading(): boolean {
        return !!this.guide && !this.guide.isOver;
    }

    /** Starts a guide, or the one that an unlocked feature brings. */
    create(arg: AGuideObj | UnlockInforVO): void {
        this.clean();
        this.guide = arg instanceof AGuideObj ? arg : GuideFactory.newGuideObj(arg);
        this.guide.initCallback(this.clean, this);
        this.guide.start(arg);
    }

    /** After a victory in the tower: to the town if it unlocked a feature, else to the next floor. */
    checkHell(floor: number): void {
        const row = UnlockProxy.instance.getInfoWithHell(floor);
        if (row) void SceneManager.instance.create(SceneID.HOME, { type: SceneParam.GUIDE, data: row }, true);
        else void SceneManager.instance.create(SceneID.HELL, null, true);
    }

    clean(): void {
        const { guide } = this;
        this.guide = null;
        guide?.destroy();
    }
}
