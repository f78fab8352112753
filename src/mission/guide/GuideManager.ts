import type { UnlockInforVO } from "../../config/progress/UnlockInforVO";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { SceneParam } from "../../core/scene/SceneParam";
import { once, single } from "../../engine/single";
import { UnlockProxy } from "../../model/unlock/UnlockProxy";
import { AGuideObj } from "./AGuideObj";
import { GuideFactory } from "./GuideFactory";

/** Leads the player; one guide at a time. */
export class GuideManager {
    static get instance(): GuideManager {
        return single(GuideManager);
    }

    private guide: AGuideObj | null = null;

    constructor() {
        once(GuideManager, "instance!");
    }

    /** A guide that has shown everything stays, but says no more. */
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

    /** Where a won hell floor leads: home, to what it opened, or on to the next floor. */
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
